import { inject, Injectable } from '@angular/core';
import type { Directory, DownloadFileOptions, FilesystemPlugin, ProgressStatus } from '@capacitor/filesystem';
import { defer, firstValueFrom, ignoreElements, merge, Observable, tap, timeout } from 'rxjs';
import { DevicePlatform } from './device-platform';
import { addressForPhone } from './external-address';
import { fileNameIn } from './file-name';
import { longestSilence } from './network';
import { shortMark } from './short-mark';

/** The files that the application keeps on the phone. A preview has none: every call rejects there. */
@Injectable({ providedIn: 'root' })
export class FileSystem {
  private readonly platform = inject(DevicePlatform);

  async has(path: string): Promise<boolean> {
    const { Filesystem, directory } = await this.open();
    return Filesystem.stat({ path, directory }).then(
      ({ type }) => type === 'file',
      () => false,
    );
  }

  /** The address that other applications read the file by. */
  async uri(path: string): Promise<string> {
    const { Filesystem, directory } = await this.open();
    return (await Filesystem.getUri({ path, directory })).uri;
  }

  /**
   * Stores what the address leads to, in place of an earlier file of that name: whole, or not at all.
   * Tells the fraction received whenever the size is known.
   */
  async download(address: string, path: string, onProgress: (fraction: number) => void): Promise<void> {
    const { Filesystem, directory, downloads } = await this.open();
    const unfinished = { path: `${path}.part`, directory: downloads };

    // Refused when the folder stands already; if it really is missing, the download fails.
    const folder = path.slice(0, path.lastIndexOf('/'));
    await Filesystem.mkdir({ path: folder, directory, recursive: true }).catch(() => undefined);
    try {
      await fetchFile(Filesystem, { url: address, ...unfinished, recursive: true }, onProgress);
      await Filesystem.rename({
        from: unfinished.path,
        directory: unfinished.directory,
        to: path,
        toDirectory: directory,
      });
    } catch (error) {
      await Filesystem.deleteFile(unfinished).catch(() => undefined);
      throw error;
    }
  }

  /** A copy that the phone may clear away, for handing to another application. */
  async temporaryCopy(address: string): Promise<string> {
    const { Filesystem, cache: directory } = await this.open();
    const url = new URL(address, document.baseURI).href;
    const path = `${shortMark(url)}-${fileNameIn(url) ?? 'file'}`;
    await fetchFile(Filesystem, { url, path, directory });
    return (await Filesystem.getUri({ path, directory })).uri;
  }

  private async open() {
    if (this.platform.isPreview) throw new Error('Only the installed application keeps files');
    const { Directory, Filesystem } = await import('@capacitor/filesystem');
    const cache: Directory = Directory.Cache;
    const directory = this.platform.isIos ? Directory.LibraryNoCloud : Directory.External;
    // An iPhone downloads into few of its folders; an Android phone moves a file only within one.
    return { Filesystem, cache, directory, downloads: this.platform.isIos ? cache : directory };
  }
}

/** Fails when nothing has moved for too long, whether the phone notices or not. */
async function fetchFile(
  filesystem: FilesystemPlugin,
  file: DownloadFileOptions,
  onProgress: (fraction: number) => void = () => undefined,
): Promise<void> {
  const url = addressForPhone(file.url);
  const moves = new Observable<ProgressStatus>((subscriber) => {
    const listener = filesystem.addListener('progress', (move) => move.url === url && subscriber.next(move));
    return () => void listener.then((handle) => handle.remove());
  });
  const movement = moves.pipe(
    timeout({ each: longestSilence }),
    tap(({ bytes, contentLength }) => contentLength > 0 && onProgress(bytes / contentLength)),
    ignoreElements(),
  );
  const limits = { connectTimeout: longestSilence, readTimeout: longestSilence };
  const download = defer(() => filesystem.downloadFile({ ...file, url, ...limits, progress: true }));
  await firstValueFrom(merge(movement, download));
}
