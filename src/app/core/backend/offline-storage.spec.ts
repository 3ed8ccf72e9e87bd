/*
 * Checks which copies `OfflineStorage` keeps, gives back and removes, with the real storage behind
 * it and `DevicePlatform` replaced. The first group runs for a preview and for a phone, and looks
 * at owners and sign-out. The second fills a phone with pages of nearly a quarter of the budget
 * and then looks in `localStorage` for the keys that are left. Both clear `localStorage` before
 * each test, as copies left there would count towards the budget.
 */
import { TestBed } from '@angular/core/testing';
import { AppData } from '@core/client/app-data';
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
    // Not awaited yet, so the answer changes while it is being saved: its text has to be made
    // before the first `await` in `saveCurrentState`.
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
    // At the late save the user was 2 and the owner 1, so it ended before it wrote; the older copy
    // has to be there still.
    await userData.setUser({ id: 1 });
    expect(await offlineStorage.getCurrentStateFor('orders', 1)).toEqual(['order of 1']);
  });

  it('forgets personal copies at sign-out, and nothing else', async () => {
    await userData.setUser({ id: 1 });
    await offlineStorage.saveCurrentState('orders', ['order of 1'], 1);
    await offlineStorage.saveCurrentState('news', ['for everybody'], everybody);
    await userData.removeUser();
    // The same user has the same keys again, so a missing copy has been deleted and is not just
    // hidden from somebody else.
    await userData.setUser({ id: 1 });
    expect(await offlineStorage.getCurrentStateFor('orders', 1)).toBeUndefined();
    expect(await offlineStorage.getCurrentStateFor('news', everybody)).toEqual(['for everybody']);
  });
});

describe('The copies on a phone', () => {
  // With its quotes as JSON, a page has 240,002 characters. Four make 960,008 and fit in the
  // budget of 1,000,000; a fifth makes 1,200,010, so one has to go.
  const page = 'x'.repeat(240_000);
  const save = (key: string, text = page, isLasting = false) =>
    TestBed.inject(OfflineStorage).saveCurrentState(key, text, everybody, { isLasting });
  const read = (key: string) => TestBed.inject(OfflineStorage).getCurrentStateFor(key, everybody);
  // Looks past the service, where a read would count as a use and change the order in which copies
  // go.
  const stored = (...keys: string[]) => keys.filter((key) => localStorage.getItem(`CapacitorStorage.${key}`));

  beforeEach(() => {
    localStorage.clear();
    TestBed.configureTestingModule({
      providers: [{ provide: DevicePlatform, useValue: { isPreview: false } }],
    });
  });

  it('make way for newer ones, the one used longest ago first', async () => {
    await save('definition', page, true);
    for (const key of ['one', 'two', 'three']) await save(key);
    // This puts `one` behind `three`, so `two` is the first that may go.
    await read('one');
    await save('four');
    expect(stored('definition', 'one', 'two', 'three', 'four')).toEqual([
      'definition',
      'one',
      'three',
      'four',
    ]);

    // One that would not fit in their place either takes none of them away.
    const warning = vi.spyOn(console, 'warn').mockReturnValue();
    // Even without the three pages that may go, `definition` and this one would make 1,140,004, so
    // the save is given up before anything is removed.
    await save('huge', 'x'.repeat(900_000));
    expect(stored('definition', 'one', 'three', 'four', 'huge')).toHaveLength(4);
    expect(warning).toHaveBeenCalledOnce();
    warning.mockRestore();
  });

  it('all make way for what the application can’t start without, if need be', async () => {
    const warning = vi.spyOn(console, 'warn').mockReturnValue();
    await save('one');
    // Both together make 1,440,004, so `one` goes. The 1,200,002 that remain are within the
    // 1,500,000 for lasting copies.
    await save('definition', 'x'.repeat(1_200_000), true);
    expect(stored('one', 'definition')).toEqual(['definition']);
    // The user and the cart have to have room, too.
    await save('other', 'x'.repeat(400_000), true);
    // `definition` alone is beyond the 1,000,000 that an ordinary page must keep to. Before this,
    // `other` would have brought the lasting copies to 1,600,004.
    await save('one');
    expect(stored('one', 'other', 'definition')).toEqual(['definition']);
    warning.mockRestore();
  });

  it('make way after all others if they are a user’s own, the one used longest ago first', async () => {
    await TestBed.inject(UserData).setUser({ id: 1 });
    const saveOwn = (key: string, text = page) =>
      TestBed.inject(OfflineStorage).saveCurrentState(key, text, 1, { isOwn: true });
    await saveOwn('ticket');
    await saveOwn('voucher');
    for (const key of ['one', 'two', 'three']) await save(key);
    const own = ['personal:1:ticket', 'personal:1:voucher'];
    expect(stored(...own, 'one', 'two', 'three')).toEqual([...own, 'two', 'three']);
    // Makes 1,560,010 in all. Without `two` and `three` it is still 1,080,006, so `ticket`, the
    // older of the user's own, has to follow.
    await saveOwn('orders', 'x'.repeat(600_000));
    expect(stored(...own, 'personal:1:orders', 'two', 'three')).toEqual([own[1], 'personal:1:orders']);
  });

  it('stay while they are of the home page', async () => {
    const appData = TestBed.inject(AppData);
    Object.assign(appData, { homeTemplate: 'home-1', homeId: '7' });
    for (const key of ['home-1_7', 'one', 'two', 'three', 'four']) await save(key);
    expect(stored('home-1_7', 'one', 'two', 'three', 'four')).toEqual(['home-1_7', 'two', 'three', 'four']);

    await TestBed.inject(UserData).setUser({ id: 1 });
    await TestBed.inject(OfflineStorage).saveCurrentState('home-1_7', page, 1);
    // Now that the user has a copy of their own, everybody's home page is a copy like the others,
    // and the first to go when `five` comes.
    for (const key of ['five', 'six', 'seven']) await save(key);
    const own = 'personal:1:home-1_7';
    expect(stored('home-1_7', own, 'five', 'six', 'seven')).toEqual([own, 'five', 'six', 'seven']);
    appData.homeTemplate = 'home-2';
    await save('eight');
    expect(stored(own, 'five', 'six', 'seven', 'eight')).toEqual(['five', 'six', 'seven', 'eight']);
  });

  it('take the place of others for a user only where everybody’s would not do', async () => {
    const warning = vi.spyOn(console, 'warn').mockReturnValue();
    await TestBed.inject(UserData).setUser({ id: 1 });
    const saveOwn = (text: string) =>
      TestBed.inject(OfflineStorage).saveCurrentState('definition', text, 1, { isLasting: true });
    const long = 'x'.repeat(600_000);
    await save('definition', long, true);
    await save('one');
    // Everybody's `definition` is longer than half of this one and can stand in for it, so the
    // ordinary limit holds. Even without `one` there would be 1,200,004, so nothing is removed.
    await saveOwn(long);
    expect(stored('definition', 'personal:1:definition', 'one')).toEqual(['definition', 'one']);

    await save('definition', 'Nothing for guests', true);
    // The 20 characters for guests are far less than half of this text and can't stand in for it.
    // Without `one` there are 1,200,022, within the higher limit.
    await saveOwn(long + long);
    expect(stored('definition', 'personal:1:definition', 'one')).toEqual([
      'definition',
      'personal:1:definition',
    ]);
    warning.mockRestore();
  });

  it('are all counted when several are stored at once', async () => {
    // Each save has to see the entries of those before it. If one list overwrote another, the
    // total would be too low and `five` would push nothing out.
    await Promise.all(['one', 'two', 'three', 'four'].map((key) => save(key)));
    await save('five');
    expect(stored('one', 'two', 'three', 'four', 'five')).toEqual(['two', 'three', 'four', 'five']);
  });

  it('count when an earlier version has left them', async () => {
    const leave = (key: string, record: unknown) =>
      localStorage.setItem(`CapacitorStorage.${key}`, JSON.stringify(record));
    for (const key of ['get_app', 'one', 'two', 'three', 'four']) leave(key, page);
    leave('page_copies', ['one', 'two', 'three', 'four']);
    // The first use takes over the old copies: five make 1,200,010, so `one` goes. The read
    // doesn't wait for that, hence the `waitFor`.
    await read('two');
    await vi.waitFor(() => expect(stored('one', 'page_copies')).toEqual([]));
    // `two` was used last, so `three` goes. `get_app` is not among the `page_copies` and counts as
    // lasting.
    await save('five');
    expect(stored('get_app', 'two', 'three', 'four', 'five')).toEqual(['get_app', 'two', 'four', 'five']);
  });
});

it('takes a copy that became unreadable for an absent one', async () => {
  TestBed.configureTestingModule({
    providers: [{ provide: DevicePlatform, useValue: { isPreview: false } }],
  });
  const offlineStorage = TestBed.inject(OfflineStorage);
  await offlineStorage.saveCurrentState('page', { title: 'News' }, everybody);
  // With nothing stored, the loop would spoil nothing, and the last check would prove nothing.
  expect(Object.keys(localStorage)).not.toHaveLength(0);
  for (const key of Object.keys(localStorage)) localStorage.setItem(key, '{"title":');
  expect(await offlineStorage.getCurrentStateFor('page', everybody)).toBeUndefined();
});
