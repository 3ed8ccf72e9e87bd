/*
 * Works out what the body of a contact shows and answers taps on its links, telephone numbers and
 * e-mail addresses. The computed values all derive from the one contact input, so a new contact
 * refreshes them together. Taps end in FuncProvider, and copying goes through the clipboard first.
 */
import { Component, computed, inject, input } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonItem } from '@ionic/angular/ion-item';
import { FuncProvider } from '@core/actions/func-provider';
import { plainText } from '@core/data/plain-text';
import { Toasts } from '@core/overlays/toasts';
import { Clipboard } from '@device/clipboard';
import { AppIcon } from '@ui/app-icon';
import { FallbackPicture } from '@ui/fallback-picture';
import { FactRows } from '@ui/orders/fact-rows';
import { RichText } from '@ui/rich-text';
import { Contact, ContactLink } from './contact';

/** The kinds of accounts that have a picture. */
const pictured = ['facebook', 'instagram', 'whatsapp', 'twitter', 'skype', 'line'];

/** Where a branch is, when it is open, and how to reach it. */
@Component({
  selector: 'app-contact-body',
  imports: [AppIcon, FactRows, FallbackPicture, IonButton, IonItem, RichText],
  templateUrl: './contact-body.html',
  styleUrl: './contact-body.scss',
})
export class ContactBody {
  readonly contact = input.required<Contact>();
  readonly hasPostalCode = input(true);
  /** Whether links show their addresses below their titles. */
  readonly hasAddresses = input(false);

  private readonly clipboard = inject(Clipboard);
  private readonly funcProvider = inject(FuncProvider);
  private readonly toasts = inject(Toasts);

  protected readonly plainText = plainText;
  /**
   * One known part is enough. The postal code doesn't count, so a contact with nothing but that
   * has no place.
   */
  protected readonly hasPlace = computed(() => {
    const { address, province, country, city } = this.contact();
    return !!(address || province || country || city);
  });
  /**
   * Tests for undefined and not for length: a store whose list of days is empty is still a store.
   */
  protected readonly isStore = computed(() => this.contact().openingDays !== undefined);
  /**
   * "Main Street 1" with the code "10110" reads "Main Street 1 10110". A store, or a page that
   * turns hasPostalCode off, gets the address alone.
   */
  protected readonly street = computed(() => {
    const { address, postalCode } = this.contact();
    return this.hasPostalCode() && !this.isStore() ? `${address} ${postalCode}` : address;
  });
  protected readonly town = computed(() => {
    const { city, province } = this.contact();
    // Dropping empty parts first keeps a lone city from ending in a dash.
    return [city, province].filter(Boolean).join(' - ');
  });

  /**
   * A link without a type, or with one outside the list, gets undefined and not a path to a
   * picture that may not exist.
   */
  protected pictureOf({ type = '' }: ContactLink): string | undefined {
    return pictured.includes(type) ? `assets/zamrin/social-media/social-${type}.svg` : undefined;
  }

  /** A telephone or an e-mail address */
  protected reach(event: Event, href: string): void {
    // Stops the browser from following the link itself, as changeAppPage takes the href from here.
    event.preventDefault();
    this.funcProvider.changeAppPage({ href });
  }

  protected open({ href: url }: ContactLink): void {
    // Links without an href do nothing on a tap; they can still be copied.
    if (url) this.funcProvider.execFunction({ action: 'open_url', data: { url } });
  }

  /** A browser copies only for the page that is in front: the link opens after that. */
  protected async copy(link: ContactLink): Promise<void> {
    try {
      await this.clipboard.write(link.url);
      void this.toasts.show('URL copied', 2000);
    } catch (error) {
      void this.toasts.show((error as Error).message, 2000);
    }
    // Stands after the try block, so the link opens even when copying failed.
    this.open(link);
  }
}
