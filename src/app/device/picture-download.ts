import { Injectable } from '@angular/core';
import { CapacitorHttp } from '@capacitor/core';
import { defer, firstValueFrom, timeout } from 'rxjs';
import { addressForPhone, readUrl, webAddress } from './external-address';

/** Milliseconds */
const LIMIT = 5000;

/** Pictures to keep. The phone itself fetches them: few servers let a web page read theirs. */
@Injectable({ providedIn: 'root' })
export class PictureDownload {
  /** The picture as a `data:` text. Whatever else comes, such as the login page of a Wi-Fi, is a failure. */
  async get(address: string): Promise<string> {
    const picture = webAddress(readUrl(address, document.baseURI)?.href);
    if (!picture) throw new Error('The picture has no address on the web');
    const url = addressForPhone(picture);
    const limits = { connectTimeout: LIMIT, readTimeout: LIMIT };
    const request = defer(() => CapacitorHttp.get({ url, responseType: 'blob', ...limits }));
    const { status, headers, data } = await firstValueFrom(request.pipe(timeout(LIMIT)));
    const type = Object.entries(headers).find(([name]) => name.toLowerCase() === 'content-type')?.[1];
    if (status !== 200 || !type?.startsWith('image/')) throw new Error('The address leads to no picture');
    return `data:${type};base64,${data}`;
  }
}
