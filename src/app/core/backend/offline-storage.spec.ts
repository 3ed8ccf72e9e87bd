import { TestBed } from '@angular/core/testing';
import { UserData } from '@core/user/user-data';
import { DevicePlatform } from '@device/device-platform';
import { everybody, OfflineStorage } from './offline-storage';

describe.each([
  ['a preview', true],
  ['a phone', false],
])('OfflineStorage on %s', (_, isPreview) => {
  let offlineStorage: OfflineStorage;
  let userData: UserData;

  beforeEach(() => {
    localStorage.clear();
    TestBed.configureTestingModule({ providers: [{ provide: DevicePlatform, useValue: { isPreview } }] });
    offlineStorage = TestBed.inject(OfflineStorage);
    userData = TestBed.inject(UserData);
  });

  it('keeps the answer as it was, whatever becomes of it later', async () => {
    const answer = { term: { title: 'News' } };
    const saving = offlineStorage.saveCurrentState('page', answer, everybody);
    answer.term.title = 'Old news';
    await saving;
    (await offlineStorage.getCurrentStateFor<typeof answer>('page', everybody))!.term.title = 'No news';
    expect(await offlineStorage.getCurrentStateFor('page', everybody)).toEqual({ term: { title: 'News' } });
  });

  it("gives a person's own copy to that person only", async () => {
    await userData.setUser({ id: 1 });
    await offlineStorage.saveCurrentState('orders', ['order of 1'], 1);
    expect(await offlineStorage.getCurrentStateFor('orders', 1)).toEqual(['order of 1']);

    await userData.setUser({ id: 2 });
    for (const owner of [2, everybody] as const) {
      expect(await offlineStorage.getCurrentStateFor('orders', owner)).toBeUndefined();
    }
    // An answer that arrives after its owner has left.
    await offlineStorage.saveCurrentState('orders', ['late order of 1'], 1);
    await userData.setUser({ id: 1 });
    expect(await offlineStorage.getCurrentStateFor('orders', 1)).toEqual(['order of 1']);
  });

  it('forgets personal copies at sign-out, and nothing else', async () => {
    await userData.setUser({ id: 1 });
    await offlineStorage.saveCurrentState('orders', ['order of 1'], 1);
    await offlineStorage.saveCurrentState('news', ['for everybody'], everybody);
    await userData.removeUser();
    await userData.setUser({ id: 1 });
    expect(await offlineStorage.getCurrentStateFor('orders', 1)).toBeUndefined();
    expect(await offlineStorage.getCurrentStateFor('news', everybody)).toEqual(['for everybody']);
  });
});

it('lets the pages read longest ago make way on a full phone, and nothing else', async () => {
  TestBed.configureTestingModule({
    providers: [{ provide: DevicePlatform, useValue: { isPreview: false } }],
  });
  localStorage.clear();
  const { setItem } = Storage.prototype;
  const refusal = vi.spyOn(Storage.prototype, 'setItem').mockImplementation(function (
    this: Storage,
    key,
    text,
  ) {
    const others = Object.keys(this).filter((other) => other !== key);
    const taken = others.reduce((sum, other) => sum + this.getItem(other)!.length, 0);
    if (taken + text.length > 4000) throw new DOMException('Full', 'QuotaExceededError');
    setItem.call(this, key, text);
  });
  const warning = vi.spyOn(console, 'warn').mockReturnValue();
  const offlineStorage = TestBed.inject(OfflineStorage);
  const page = 'x'.repeat(900);
  const stored = async (...keys: string[]) => {
    const copies = await Promise.all(keys.map((key) => offlineStorage.getCurrentStateFor(key, everybody)));
    return keys.filter((_, index) => copies[index]);
  };

  await offlineStorage.saveCurrentState('definition', page, everybody, true);
  for (const key of ['one', 'two', 'three']) await offlineStorage.saveCurrentState(key, page, everybody);
  await offlineStorage.getCurrentStateFor('one', everybody);
  await offlineStorage.saveCurrentState('four', page, everybody);
  expect(await stored('definition', 'one', 'two', 'three', 'four')).toEqual([
    'definition',
    'one',
    'three',
    'four',
  ]);

  // One that would not fit in their place either takes none of them away.
  await offlineStorage.saveCurrentState('huge', 'x'.repeat(5000), everybody);
  expect(await stored('definition', 'one', 'three', 'four', 'huge')).toHaveLength(4);
  expect(warning).toHaveBeenCalledOnce();
  refusal.mockRestore();
  warning.mockRestore();
});

it('takes a copy that became unreadable for an absent one', async () => {
  TestBed.configureTestingModule({
    providers: [{ provide: DevicePlatform, useValue: { isPreview: false } }],
  });
  const offlineStorage = TestBed.inject(OfflineStorage);
  await offlineStorage.saveCurrentState('page', { title: 'News' }, everybody);
  expect(Object.keys(localStorage)).not.toHaveLength(0);
  for (const key of Object.keys(localStorage)) localStorage.setItem(key, '{"title":');
  expect(await offlineStorage.getCurrentStateFor('page', everybody)).toBeUndefined();
});
