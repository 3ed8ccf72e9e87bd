import { inject, Injectable } from '@angular/core';
import { AppData } from '@core/client/app-data';
import { buildSettings } from '@core/client/build-settings';
import { FuncGeneral } from '@core/overlays/func-general';
import { OutsideApps } from '@device/outside-apps';
import { Sharing } from '@device/sharing';

type Text = string | null;

/** What to share, and through which application. A field that is left out takes a default, an empty one stays empty. */
export interface SharingRecord {
  message?: Text;
  subject?: Text;
  /** Addresses of pictures or files. */
  file?: Text | Text[];
  url?: Text;
  chooserTitle?: Text;
  /** "email", "whatsapp", "sms", "facebook" or "twitter"; the share sheet offers all the others. */
  appName?: Text;
  to?: Text | string[];
  cc?: Text | string[];
  bcc?: Text | string[];
  /** A telephone number in WhatsApp. */
  receiver?: Text;
  /** Who gets the SMS. */
  phoneNumber?: Text;
}

/** Shares texts, links and pictures through the phone's other applications. How it ended is only logged. */
@Injectable({ providedIn: 'root' })
export class FuncSocialShare {
  private readonly appData = inject(AppData);
  private readonly funcGeneral = inject(FuncGeneral);
  private readonly outsideApps = inject(OutsideApps);
  private readonly sharing = inject(Sharing);

  textSummary(text: string, length = this.appData.defaultShareLength): string {
    return length ? [...text].slice(0, length).join('') : text;
  }

  shareArticle(record: SharingRecord): Promise<void> {
    return this.shareContent(record, 'Share Article', 'Share this article using');
  }

  shareProduct(record: SharingRecord): Promise<void> {
    return this.shareContent(record, 'Share Product', 'Share this product using');
  }

  private shareContent(record: SharingRecord, subject: string, chooserTitle: string): Promise<void> {
    return this.shareSocial({
      ...record,
      subject: record.subject || subject,
      message: record.message || '',
      chooserTitle,
    });
  }

  async shareSocial(record: SharingRecord): Promise<void> {
    const message = record.message === undefined ? 'Use this app: ' : this.textSummary(record.message ?? '');
    const share = this.withDefaults({ ...record, message });
    const target = share.appName ?? '';
    if (!Object.hasOwn(targets, target)) return this.shareSocialPrompt(share);
    const address = targets[target](share);
    if (address) await this.outsideApps.open(address);
  }

  /** Shares the message alone, at its full length. */
  async shareReferralCode(record: SharingRecord): Promise<void> {
    const message = record.message === undefined ? 'Download the app at ' : record.message;
    await this.shareSocialPrompt(this.withDefaults({ ...record, message, url: '', file: [] }));
  }

  /** Shares a picture without any words. */
  sharePicture(file: string): Promise<void> {
    return this.shareSocialPrompt({ file, chooserTitle: 'Share this image using' });
  }

  /** Opens a chat with the number; without one, WhatsApp asks whom to write to. */
  async shareToWhatsapp({ phone_no, message }: { phone_no?: Text; message?: Text }): Promise<void> {
    await this.outsideApps.open(chatAddress(phone_no, message ?? ''));
  }

  private withDefaults(record: SharingRecord): SharingRecord {
    return {
      ...record,
      subject: record.subject === undefined ? `Share App ${this.appData.appName}` : record.subject,
      url: record.url === undefined ? this.appData.appAndroidUrl : record.url,
      chooserTitle: record.chooserTitle === undefined ? 'Complete action using' : record.chooserTitle,
    };
  }

  /** Text and files go one after the other: many applications take only one of them at a time. */
  private async shareSocialPrompt(share: SharingRecord): Promise<void> {
    if (!this.sharing.isAvailable) return this.funcGeneral.showUnavailableFeature();
    const look = { subject: share.subject ?? '', chooserTitle: share.chooserTitle ?? '' };
    const text = `${share.message ?? ''}${share.url ?? ''}`;
    // They come while the user shares the text. Whoever shares it with nobody doesn't hear how that went.
    const copies = this.sharing.copies(filesOf(share));
    copies.catch(() => undefined);
    try {
      if (text) await this.sharing.share({ ...look, text });
      const files = await copies;
      if (files.length) await this.sharing.share({ ...look, files });
      console.info('Share Function with Option Success');
    } catch (error) {
      console.warn('Share Function with Option Failed', error);
    }
  }
}

/** Applications that take what is shared by an address. Files travel as links: an address carries no attachment. */
const targets: Record<string, (share: SharingRecord) => string | undefined> = {
  email: (share) =>
    withQuery(`mailto:${listOf(share.to)}`, {
      cc: listOf(share.cc),
      bcc: listOf(share.bcc),
      subject: share.subject,
      body: [share.message, ...filesOf(share)].filter(Boolean).join('\n'),
    }),
  whatsapp: (share) => chatAddress(share.receiver, words(share.message, share.url, ...filesOf(share))),
  // The first of the two signs is for Android, the second for the iPhone.
  sms: ({ phoneNumber, message, url }) =>
    phoneNumber ? `sms:${phoneNumber}?&body=${encodeURIComponent(words(message, url))}` : undefined,
  facebook: ({ message, url }) =>
    withQuery('https://www.facebook.com/sharer/sharer.php', { u: url, quote: message }),
  twitter: ({ message, url }) => withQuery('https://twitter.com/intent/tweet', { text: message, url }),
};

/** WhatsApp wants the digits of the number alone. */
function chatAddress(number: Text | undefined, text: string): string {
  return withQuery(buildSettings.whatsappChatUrl + (number ?? '').replace(/\D/g, ''), { text });
}

/** Leaves out what is empty. Mail applications would show a plus sign for a blank, so blanks are encoded. */
function withQuery(address: string, values: Record<string, Text | undefined>): string {
  const query = Object.entries(values).flatMap(([name, value]) =>
    value ? [`${name}=${encodeURIComponent(value)}`] : [],
  );
  return query.length ? `${address}${address.includes('?') ? '&' : '?'}${query.join('&')}` : address;
}

function words(...texts: (Text | undefined)[]): string {
  return texts.filter(Boolean).join(' ');
}

function listOf(recipients: SharingRecord['to']): string {
  return [recipients ?? []].flat().join();
}

function filesOf({ file }: SharingRecord): string[] {
  return [file ?? []].flat().filter((address) => !!address) as string[];
}
