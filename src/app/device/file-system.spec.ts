import { Injector } from '@angular/core';
import { DevicePlatform } from './device-platform';
import { FileSystem } from './file-system';

interface Place {
  path: string;
  directory: string;
}

/** A phone's files by directory and path. The download writes half a file before the test decides how it goes on. */
const phone = vi.hoisted(() => ({
  files: new Map<string, string>(),
  download: async () => undefined as unknown,
  listeners: new Set<(progress: object) => void>(),
}));

vi.mock('@capacitor/filesystem', () => {
  const at = ({ directory, path }: Place) => `${directory}/${path}`;
  const move = (from: string, to: string) => {
    phone.files.set(to, phone.files.get(from)!);
    phone.files.delete(from);
  };
  return {
    Directory: { Cache: 'cache', External: 'external', LibraryNoCloud: 'library' },
    Filesystem: {
      mkdir: async () => undefined,
      deleteFile: async (place: Place) => phone.files.delete(at(place)),
      rename: async ({ from, to, directory, toDirectory }: Record<string, string>) =>
        move(`${directory}/${from}`, `${toDirectory}/${to}`),
      downloadFile: async (place: Place) => {
        phone.files.set(at(place), 'half');
        await phone.download();
        phone.files.set(at(place), 'whole');
      },
      addListener: async (_: string, listener: (progress: object) => void) => {
        phone.listeners.add(listener);
        return { remove: async () => phone.listeners.delete(listener) };
      },
    },
  };
});

describe.each([
  ['an Android phone', false, 'external'],
  ['an iPhone', true, 'library'],
])('FileSystem on %s', (_, isIos, directory) => {
  const address = 'https://a.example/menu.pdf';
  const stored = `${directory}/a/menu.pdf`;
  let fileSystem: FileSystem;

  beforeEach(() => {
    phone.files = new Map([[stored, 'earlier']]);
    const platform = { provide: DevicePlatform, useValue: { isPreview: false, isIos } };
    const injector = Injector.create({ providers: [platform, { provide: FileSystem, deps: [] }] });
    fileSystem = injector.get(FileSystem);
  });

  afterEach(() => vi.unstubAllGlobals());

  it('stores a whole file, and tells how far it is', async () => {
    const seen: number[] = [];
    phone.download = async () => {
      const report = (progress: object) => phone.listeners.forEach((listener) => listener(progress));
      report({ url: address, bytes: 1, contentLength: 4 });
      report({ url: address, bytes: 2, contentLength: -1 });
      report({ url: 'https://a.example/other.pdf', bytes: 3, contentLength: 4 });
    };
    // An installed application is no page of http, and fetches none.
    vi.stubGlobal('location', new URL('https://localhost'));
    await fileSystem.download('http://a.example/menu.pdf', 'a/menu.pdf', (fraction) => seen.push(fraction));
    expect([...phone.files]).toEqual([[stored, 'whole']]);
    expect(seen).toEqual([0.25]);
    expect(phone.listeners.size).toBe(0);
  });

  it('keeps the earlier file, and no half one, when a download breaks off', async () => {
    phone.download = () => Promise.reject(new Error('no space left'));
    await expect(fileSystem.download(address, 'a/menu.pdf', () => undefined)).rejects.toThrow(
      'no space left',
    );
    expect([...phone.files]).toEqual([[stored, 'earlier']]);
    expect(phone.listeners.size).toBe(0);
  });

  it('gives a download up that has stalled, and none that goes on', async () => {
    vi.useFakeTimers();
    phone.download = () => new Promise(() => undefined);
    const ended = vi.fn();
    fileSystem.download(address, 'a/menu.pdf', () => undefined).catch(ended);
    for (const bytes of [1, 2, 3]) {
      await vi.advanceTimersByTimeAsync(20_000);
      phone.listeners.forEach((listener) => listener({ url: address, bytes, contentLength: -1 }));
    }
    expect(ended).not.toHaveBeenCalled();
    await vi.advanceTimersByTimeAsync(30_000);
    expect(ended).toHaveBeenCalled();
    expect([...phone.files]).toEqual([[stored, 'earlier']]);
    vi.useRealTimers();
  });
});
