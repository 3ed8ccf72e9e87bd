/*
 * Reserves in two requests, one after the other: the form's answers are stored as a post of the
 * user, then the contact and the participants are sent for the same user and event. Both answers
 * have the same shape, so the caller handles a refusal of either alike. A request that rejects is
 * left to the caller.
 */
import { inject, Injectable } from '@angular/core';
import { ApiService } from '@core/backend/api-service';
import { Id } from '@core/data/records';
import { UserPosts } from '@core/forms/user-posts';
import { ReservationRsvp } from '../rsvp';
import { Party } from './party';

export interface ReservationAnswer {
  success?: unknown;
  message?: string;
  reservation?: { id: Id };
}

/** Places at an event without tickets. */
@Injectable({ providedIn: 'root' })
export class FreePlaces {
  private readonly services = inject(ApiService);
  private readonly userPosts = inject(UserPosts);

  /** The answers to the event's form are stored first. Where that is refused, nothing is reserved. */
  async reserve(
    post_id: Id,
    user_id: Id,
    rsvps: ReservationRsvp | undefined,
    { persons, ...contact }: Party,
  ): Promise<ReservationAnswer> {
    const stored: ReservationAnswer = await this.userPosts.send(({ company_id }) => ({
      post_id,
      user_id,
      company_id,
      meta: JSON.stringify(rsvps),
      content: '',
    }));
    if (!stored.success) return stored;
    // The contact's entries stay separate values, while the list of persons travels as one JSON
    // text.
    const reservation = { ...contact, persons: JSON.stringify(persons) };
    return this.services.post('post_reservation', reservation, { user_id, post_id });
  }
}
