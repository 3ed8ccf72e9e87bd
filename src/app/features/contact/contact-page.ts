import { computed, Directive, Signal } from '@angular/core';
import { ActionRequest } from '@core/actions/actions';
import { PostPage } from '@core/pages/post-page';
import type { FramedPage } from '@ui/page-frame';
import { Contact, isEmptyContact, readContact } from './contact';

/** What distinguishes the pages of a contact. */
export interface ContactLayout {
  hasMap: boolean;
  /** Where the picture stands. Pages with one have the larger marker, and show the addresses of links. */
  picture?: 'beside-map' | 'beside-name' | 'above-name';
  /** Whether the client words the button that shows the way. */
  hasOwnButtonText: boolean;
}

export const plainLayout: ContactLayout = { hasMap: true, hasOwnButtonText: true };

/** What the screen reads and calls of its page. */
export interface ContactScreenPage extends FramedPage {
  readonly layout: ContactLayout;
  readonly contact: Signal<Contact | undefined>;
  readonly isEmpty: Signal<boolean>;
  execFunction(request: ActionRequest): void;
}

/** A branch, an office, a shop. */
@Directive()
export abstract class ContactPage extends PostPage implements ContactScreenPage {
  readonly layout: ContactLayout = plainLayout;

  readonly contact = computed(() => {
    const post = this.post();
    return post && readContact(post);
  });
  readonly isEmpty = computed(() => {
    const contact = this.contact();
    return contact !== undefined && isEmptyContact(contact, this.layout.hasMap);
  });
}
