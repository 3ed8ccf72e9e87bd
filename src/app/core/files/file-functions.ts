import { HttpClient, HttpErrorResponse, HttpEvent, HttpEventType, HttpRequest } from '@angular/common/http';
import { inject, Injectable } from '@angular/core';
import { BehaviorSubject, lastValueFrom, tap, timeout } from 'rxjs';
import { ApiService, sendingSilence } from '@core/backend/api-service';
import { isRefused, Outcome } from '@core/backend/refused';
import { AppData } from '@core/client/app-data';
import { buildSettings } from '@core/client/build-settings';
import { Id } from '@core/data/records';
import { Camera } from '@device/camera';
import { readUrl, webAddress } from '@device/external-address';
import { fileName, fileNameIn } from '@device/file-name';
import { FileOpener } from '@device/file-opener';
import { FileSystem } from '@device/file-system';
import { shortMark } from '@device/short-mark';

export interface FileRequest {
  file_url?: string;
  /** A folder for the file, inside the application's own. */
  pathToFile?: string;
  /** By default the name that the address carries. */
  filename?: string;
  fileMimeType?: string;
}

/** "stored": the file is on the phone, but no application there can show it. */
export type FileResult = 'opened' | 'stored' | 'failed';

export interface UploadRequest {
  uploadId?: Id;
  /** An order's receipt, or that of a digital product's order. */
  uploadType?: 'transaction' | 'transaction-ppob';
  uploadField?: string;
  uploadSource?: 'camera' | 'photolibrary';
}

export type UploadResult = 'accepted' | 'cancelled' | 'failed';

const uploadPaths = {
  transaction: '/v1/update-transaction/',
  'transaction-ppob': '/v1/rajabiller/upload-transfer-receipt/',
};

/** All bytes are there, but the work is not done: pages take 1 for the end. */
const ALMOST = 0.99;

/**
 * Files from the back-end, and pictures for it. Each call tells by its result how it ended; the streams
 * show how far it is, and are back at rest afterwards.
 */
@Injectable({ providedIn: 'root' })
export class FileFunctions {
  private readonly appData = inject(AppData);
  private readonly camera = inject(Camera);
  private readonly fileOpener = inject(FileOpener);
  private readonly fileSystem = inject(FileSystem);
  private readonly http = inject(HttpClient);
  private readonly services = inject(ApiService);

  readonly downloadProgress = new BehaviorSubject(0);
  readonly uploadProgress = new BehaviorSubject(0);
  /** False while a file that is to be opened has to be downloaded first. */
  readonly isFileExist = new BehaviorSubject(true);
  /** True from the moment a picture is taken until its upload has ended. */
  readonly imageSelected = new BehaviorSubject(false);

  private readonly downloads = new Map<string, Promise<void>>();

  /** Whether the file is on the phone already. */
  async isStored(request: FileRequest): Promise<boolean> {
    const file = storedFile(request);
    return file !== undefined && (await this.fileSystem.has(file.path));
  }

  /** Opens a file, and downloads it before when it is not on the phone yet. */
  openFile(request: FileRequest): Promise<FileResult> {
    return this.show(request, async (file) => {
      if (await this.fileSystem.has(file.path)) return;
      this.isFileExist.next(false);
      await this.download(file);
    });
  }

  /** Downloads a file, in place of an earlier copy, and opens it. */
  downloadFile(request: FileRequest): Promise<FileResult> {
    return this.show(request, (file) => this.download(file));
  }

  private async show(request: FileRequest, fetch: (file: StoredFile) => Promise<void>): Promise<FileResult> {
    const file = storedFile(request);
    try {
      if (!file) throw new Error('The request names no file');
      await fetch(file);
    } catch (error) {
      console.error('Fetching the file failed', reason(error));
      return 'failed';
    }
    try {
      await this.fileOpener.open(await this.fileSystem.uri(file.path), file.mimeType);
      return 'opened';
    } catch (error) {
      console.warn('Opening the file failed', reason(error));
      return 'stored';
    }
  }

  private async download({ address, path }: StoredFile): Promise<void> {
    const onProgress = (fraction: number) => this.downloadProgress.next(Math.min(fraction, ALMOST));
    // Two downloads of one file at the same time would write into each other.
    const download =
      this.downloads.get(path) ??
      this.fileSystem.download(address, path, onProgress).finally(() => this.downloads.delete(path));
    this.downloads.set(path, download);
    try {
      await download;
      this.downloadProgress.next(1);
    } finally {
      if (!this.downloads.size) {
        this.downloadProgress.next(0);
        this.isFileExist.next(true);
      }
    }
  }

  /** Takes or picks a picture and sends it as a payment receipt. */
  async uploadFile(request: UploadRequest): Promise<UploadResult> {
    const { uploadId = '', uploadType = '', uploadField = 'file', uploadSource } = request;
    const source = uploadSource === 'photolibrary' ? 'library' : 'camera';
    try {
      const picture = await this.camera.takePicture({ source, maxWidth: 640, maxHeight: 640 });
      if (!picture) return 'cancelled';
      this.imageSelected.next(true);
      const form = new FormData();
      form.append(uploadField, picture);
      await this.uploadImage(form, uploadId, uploadType);
      this.uploadProgress.next(1);
      return 'accepted';
    } catch (error) {
      console.error('Upload File Error', reason(error));
      return 'failed';
    } finally {
      this.imageSelected.next(false);
      this.uploadProgress.next(0);
    }
  }

  /** Sends a form with a picture. Rejects unless the back-end accepts it. */
  async uploadImage(form: FormData, id: Id, type: string): Promise<unknown> {
    if (!isUploadType(type)) throw new Error(`Pictures of the type "${type}" have no place to go`);
    if (type === 'transaction-ppob') form.append('token', await this.services.getToken());
    const address = this.appData.apiBaseUrl + uploadPaths[type] + encodeURIComponent(id);
    const request = new HttpRequest('POST', address, form, { reportProgress: true });
    const end = await lastValueFrom(
      this.http.request(request).pipe(
        timeout({ each: sendingSilence }),
        tap((event) => this.follow(event)),
      ),
    );
    const answer = end.type === HttpEventType.Response ? end.body : undefined;
    if (isRefused(answer as Outcome | null | undefined)) throw new Error('The back-end refused the picture');
    return answer;
  }

  private follow(event: HttpEvent<unknown>): void {
    if (event.type !== HttpEventType.UploadProgress || !event.total) return;
    this.uploadProgress.next(Math.min(event.loaded / event.total, ALMOST));
  }

  /** Puts the streams at rest. */
  resetProgress(): void {
    this.downloadProgress.next(0);
    this.uploadProgress.next(0);
    this.isFileExist.next(true);
    this.imageSelected.next(false);
  }
}

/** What the log may tell: an error of a request would add the address, and with it whose file it is. */
function reason(error: unknown): string {
  if (error instanceof HttpErrorResponse) return `status ${error.status}`;
  return error instanceof Error ? error.message : 'unknown';
}

interface StoredFile {
  address: string;
  /** Where the file lies, inside the application's own folder. */
  path: string;
  mimeType: string;
}

/** Nothing when the request names no file, or one outside the application's folder. */
export function storedFile(request: FileRequest): StoredFile | undefined {
  const { file_url = buildSettings.sampleFileUrl, pathToFile = '', fileMimeType = 'image/png' } = request;
  const address = file_url && webAddress(readUrl(file_url, document.baseURI)?.href);
  if (!address) return undefined;

  const name = request.filename === undefined ? fileNameIn(address) : fileName(request.filename);
  const folders = pathToFile.split(/[/\\]/).filter((folder) => folder && folder !== '.');
  if (!name || folders.includes('..')) return undefined;
  return { address, path: [...folders, shortMark(address), name].join('/'), mimeType: fileMimeType };
}

function isUploadType(type: string): type is keyof typeof uploadPaths {
  return Object.hasOwn(uploadPaths, type);
}
