/*
 * Holds the state of a stay search, from the values it opens with to the StayChoice it closes
 * with. Inputs seed writable signals, the form changes those, and findRoom gathers their current
 * values for the closer. The check-out day is derived, so nothing sets it directly.
 */
import { computed, Directive, inject, input, linkedSignal, signal } from '@angular/core';
import { uiTexts } from '@core/client/ui-texts';
import { daysAfter, today } from '@core/data/days';
import { Choice } from '@core/forms/field';
import { Modals } from '@core/overlays/modals';
import { windowCloser } from '@core/overlays/window-closer';
import { stayKind } from './stay-kind';

/** What the window hands back. */
export interface StayChoice {
  dateParam: string;
  nightParam: number;
  roomParam: number;
  guestParam: number;
}

/** Asks for when, how long, how many rooms and how many guests. */
@Directive()
export abstract class StayWindow {
  readonly dateProps = input(today());
  readonly nightProps = input(1);
  readonly roomProps = input(1);
  readonly guestProps = input(1);

  private readonly close = windowCloser();
  private readonly firstDay = today();
  private readonly modals = inject(Modals);
  readonly kind = inject(stayKind);
  readonly texts = uiTexts(this.kind.texts);

  /**
   * Starts from the input and can then be overwritten by a pick; a later change of the input
   * replaces that pick.
   */
  readonly selectedDate = linkedSignal(this.dateProps);
  readonly night = linkedSignal(this.nightProps);
  readonly room = linkedSignal(this.roomProps);
  readonly guest = linkedSignal(this.guestProps);
  readonly viewCheckoutDate = computed(() => daysAfter(this.selectedDate(), this.night()));

  readonly arrNights = numbers(1, 10);
  readonly arrRooms = numbers(1, 8);
  readonly arrGuests = signal(numbers(1, 32));

  /** No room stays empty. */
  changeRoomGuest(room: number): void {
    this.room.set(room);
    // Drops any guest count picked before: 3 rooms give 3 guests, with choices from 3 to 32.
    this.guest.set(room);
    this.arrGuests.set(numbers(room, 32));
  }

  async openCalendar(): Promise<void> {
    const day = await this.modals.open<string>('calendar', {
      value: this.selectedDate(),
      first: this.firstDay,
      texts: this.texts(),
    });
    // Without an answer from the calendar, the earlier day stays.
    if (day) this.selectedDate.set(day);
  }

  findRoom(): Promise<boolean> {
    const choice: StayChoice = {
      dateParam: this.selectedDate(),
      nightParam: this.night(),
      roomParam: this.room(),
      guestParam: this.guest(),
    };
    return this.close(choice);
  }
}

/**
 * Both ends are included: numbers(1, 10) has length 10 - 1 + 1 = 10, "1" to "10".
 */
function numbers(from: number, to: number): Choice[] {
  return Array.from({ length: to - from + 1 }, (_, index) => String(from + index)).map((value) => ({
    value,
    label: value,
  }));
}
