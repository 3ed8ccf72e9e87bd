import { inject, Injectable } from '@angular/core';
import type { PushNotificationSchema } from '@capacitor/push-notifications';
import { distinctUntilChanged, Observable, Subject } from 'rxjs';
import { DevicePlatform } from './device-platform';
import { harmless } from './harmless';
import { KeyValueStorage } from './key-value-storage';

export interface PushNotice {
  id: string;
  title: string;
  body: string;
  /** What the back-end sent along. */
  data: Record<string, unknown>;
}

/** Android may report any of these taps again at a later start. */
const REMEMBERED = 20;

/** Notices that the back-end sends to this phone. Subscribe first, then start. */
@Injectable({ providedIn: 'root' })
export class PushNotices {
  private readonly platform = inject(DevicePlatform);
  private readonly storage = inject(KeyValueStorage);
  private readonly registrationIds = new Subject<string>();
  private readonly receivedNotices = new Subject<PushNotice>();
  private readonly tappedNotices = new Subject<PushNotice>();
  private listening?: Promise<unknown>;
  /** The ids of the notices that were tapped last, in earlier runs too */
  private tappedIds?: Promise<string[]>;

  /** The phone's push address, after each start and whenever it changes. */
  readonly registrations: Observable<string> = this.registrationIds;
  /** Notices that arrive while the application is open. */
  readonly received: Observable<PushNotice> = this.receivedNotices;
  /**
   * Notices that the user has tapped, the one that started the application included. Phones may report a
   * tap twice; a notice can't be tapped again.
   */
  readonly tapped: Observable<PushNotice> = this.tappedNotices.pipe(
    distinctUntilChanged((one, next) => one.id !== '' && JSON.stringify(one) === JSON.stringify(next)),
  );

  /** Asks for permission when the user has not decided yet. Does nothing in a preview or when refused. */
  async start(): Promise<void> {
    if (this.platform.isPreview) return;
    const { PushNotifications } = await import('@capacitor/push-notifications');
    await (this.listening ??= this.listen());
    let { receive } = await PushNotifications.checkPermissions();
    if (receive === 'prompt') ({ receive } = await PushNotifications.requestPermissions());
    if (receive === 'granted') await PushNotifications.register();
  }

  private async listen(): Promise<void> {
    const { PushNotifications } = await import('@capacitor/push-notifications');
    await Promise.all([
      PushNotifications.addListener('registration', ({ value }) => this.registrationIds.next(value)),
      PushNotifications.addListener('registrationError', ({ error }) =>
        console.error('Error with Push plugin', error),
      ),
      PushNotifications.addListener('pushNotificationReceived', (notice) =>
        this.receivedNotices.next(readNotice(notice)),
      ),
      PushNotifications.addListener('pushNotificationActionPerformed', ({ notification }) =>
        this.reportTap(readNotice(notification)),
      ),
    ]);
  }

  /** An application that a notice has started gets the same tap again when Android has ended it meanwhile. */
  private async reportTap(notice: PushNotice): Promise<void> {
    if (this.platform.isAndroid && notice.id) {
      this.tappedIds ??= this.storage.get<string[]>('tapped_notices').then((ids) => ids ?? []);
      const ids = await this.tappedIds;
      if (ids.includes(notice.id)) return;
      ids.push(notice.id);
      void harmless('Remembering a notice', () => this.storage.set('tapped_notices', ids.slice(-REMEMBERED)));
    }
    this.tappedNotices.next(notice);
  }
}

function readNotice({ id, title, body, data }: PushNotificationSchema): PushNotice {
  return { id: id ?? '', title: title ?? '', body: body ?? '', data: data ?? {} };
}
