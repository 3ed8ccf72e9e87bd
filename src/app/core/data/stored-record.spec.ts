/*
 * Checks that a record survives in storage, that a fresh value beats a slower reading, and that
 * callers get copies.
 */
import { TestBed } from '@angular/core/testing';
import { DevicePlatform } from '@device/device-platform';
import { KeyValueStorage } from '@device/key-value-storage';
import { StoredRecord } from './stored-record';

describe('StoredRecord', () => {
  let storage: KeyValueStorage;
  // Each call starts with nothing known but shares storage and key, which imitates a later run of
  // the application.
  const newRecord = () => new StoredRecord<{ names: string[] }>(storage, 'record');

  beforeEach(() => {
    TestBed.configureTestingModule({
      providers: [{ provide: DevicePlatform, useValue: { isPreview: true } }],
    });
    storage = TestBed.inject(KeyValueStorage);
  });

  it('finds what an earlier run has stored', async () => {
    await newRecord().set({ names: ['Ann'] });
    const record = newRecord();
    expect(record.live()).toBeUndefined();
    expect(await record.get()).toEqual({ names: ['Ann'] });
    expect(record.live()).toEqual({ names: ['Ann'] });
  });

  it('prefers what is set while the first reading is under way', async () => {
    await newRecord().set({ names: ['Ann'] });
    const record = newRecord();
    const reading = record.get();
    // `set` marks the record as known before the pending read continues, so `get` drops the stored
    // Ann and returns Bob.
    void record.set({ names: ['Bob'] });
    expect(await reading).toEqual({ names: ['Bob'] });
  });

  it('changes only when it is set', async () => {
    const record = newRecord();
    const given = { names: ['Ann'] };
    await record.set(given);
    given.names.push('Bob');
    // One push alters the object handed in, the other the one handed out; neither may reach the
    // record.
    (await record.get())?.names.push('Cid');
    expect(record.live()).toEqual({ names: ['Ann'] });
    expect(await record.get()).toEqual({ names: ['Ann'] });
  });
});
