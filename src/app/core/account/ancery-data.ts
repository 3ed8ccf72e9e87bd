import { HttpClient, HttpErrorResponse } from '@angular/common/http';
import { inject, Injectable } from '@angular/core';
import { firstValueFrom } from 'rxjs';
import { ApiError } from '@core/backend/api-service';
import { AppEvents } from '@core/client/app-events';
import { buildSettings } from '@core/client/build-settings';
import { DataOption } from '@core/client/data-option';
import { LastingStorage } from '@device/lasting-storage';

interface TokenAnswer {
  access_token?: string;
  refresh_token?: string;
  /** Its mere presence is a refusal. */
  error?: unknown;
}

/** Long enough for a slow network; the next step has to come to its turn. */
const TIMEOUT = 20_000;

/**
 * The commission service: a server of its own with a sign-in of its own, for the clients that use it.
 * Whatever goes wrong there is logged, and leaves the user signed in to the application.
 */
@Injectable({ providedIn: 'root' })
export class AnceryData {
  private readonly dataOption = inject(DataOption);
  private readonly http = inject(HttpClient);
  private readonly storage = inject(LastingStorage);
  /** The tokens change one step after the other, and are read when the last change is through. */
  private lastChange: Promise<unknown> = Promise.resolve();

  readonly mainUrl = buildSettings.ancery;

  constructor() {
    inject(AppEvents)
      .on('user_logout')
      .subscribe(() => void this.authLogout());
  }

  authLogin(username: string, password: string, companyId: string): Promise<void> {
    return this.quietly('authLogin', async () => {
      // Should this fail, nobody sees what belongs to the user before.
      await this.keepTokens('', '');
      await this.fetchTokens('login', { username, password, company_id: companyId });
    });
  }

  authRefresh(): Promise<void> {
    return this.quietly('authRefresh', () => this.renewTokens());
  }

  private authLogout(): Promise<void> {
    return this.quietly('authLogout', async () => {
      const token = await this.getToken();
      await this.keepTokens('', '');
      await this.request('GET', '/api/auth/logout', { token });
    });
  }

  /** The user's own records. When the token has expired, it is renewed once and the request repeated. */
  async get<T>(path: string, params: Record<string, string | number>): Promise<T> {
    await this.lastChange;
    try {
      return await this.request<T>('GET', path, { params, token: await this.getToken() });
    } catch (error) {
      if (!isRefusal(error)) throw error;
    }
    await this.inTurn(() => this.renewTokens());
    return this.request<T>('GET', path, { params, token: await this.getToken() });
  }

  private async renewTokens(): Promise<void> {
    await this.fetchTokens('refresh-token', { refresh_token: (await this.getRefreshToken()) ?? null });
  }

  private async fetchTokens(step: 'login' | 'refresh-token', body: object): Promise<void> {
    const path = `/api/auth/${step}`;
    const answer = (await this.request<TokenAnswer | null>('POST', path, { body }).catch(readRefusal)) ?? {};
    if ('error' in answer) throw new ApiError(path, 401, undefined);
    const { access_token, refresh_token } = answer;
    if (!access_token || !refresh_token) throw new ApiError(path, 200, undefined);
    await this.keepTokens(access_token, refresh_token);
  }

  private async keepTokens(access: string, refresh: string): Promise<void> {
    await Promise.all([this.setToken(access), this.setRefreshToken(refresh)]);
  }

  private getToken(): Promise<string | undefined> {
    return this.storage.get('ancery_token');
  }

  private setToken(token: string): Promise<void> {
    return this.storage.set('ancery_token', token);
  }

  private getRefreshToken(): Promise<string | undefined> {
    return this.storage.get('ancery_refresh_token');
  }

  private setRefreshToken(token: string): Promise<void> {
    return this.storage.set('ancery_refresh_token', token);
  }

  private async request<T>(
    method: 'GET' | 'POST',
    path: string,
    { token, ...options }: { token?: string; body?: object; params?: Record<string, string | number> },
  ): Promise<T> {
    const headers: Record<string, string> = token ? { Authorization: `Bearer ${token}` } : {};
    try {
      return await firstValueFrom(
        this.http.request<T>(method, this.mainUrl + path, { ...options, headers, timeout: TIMEOUT }),
      );
    } catch (error) {
      throw new ApiError(path, error instanceof HttpErrorResponse ? error.status : 0, undefined);
    }
  }

  private inTurn(change: () => Promise<void>): Promise<void> {
    const turn = this.lastChange.then(change);
    this.lastChange = turn.catch(() => undefined);
    return turn;
  }

  private async quietly(what: string, change: () => Promise<void>): Promise<void> {
    if (!this.dataOption.isOn('ancery_enabled')) return;
    await this.inTurn(change).catch((error: Error) =>
      console.warn(`Ancery ${what}() Error: ${error.message}`),
    );
  }
}

/** A refusal may also come as an error status. */
function readRefusal(failure: ApiError): TokenAnswer {
  if (failure.status < 400 || failure.status >= 500) throw failure;
  return { error: failure.status };
}

/** Whether the service no longer accepts the user's sign-in. */
export function isRefusal(error: unknown): boolean {
  return error instanceof ApiError && error.status === 401;
}
