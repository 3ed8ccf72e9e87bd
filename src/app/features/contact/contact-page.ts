import { computed, Directive } from '@angular/core';
import { PostPage } from '@core/pages/post-page';
import { isEmptyContact, readContact } from './contact';

/** What distinguishes the pages of a contact. */
export interface ContactLayout {
  hasMap: boolean;
  /** Where the picture stands. Pages with one have the larger marker, and show the addresses of links. */
  picture?: 'beside-map' | 'beside-name' | 'above-name';
  /** Whether the client words the button that shows the way. */
  hasOwnButtonText: boolean;
}

export const plainLayout: ContactLayout = { hasMap: true, hasOwnButtonText: true };

/** A branch, an office, a shop. */
@Directive()
export abstract class ContactPage extends PostPage {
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
