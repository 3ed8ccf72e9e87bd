import { Directive, inject, signal } from '@angular/core';
import { uiTexts } from '@core/client/ui-texts';
import { today } from '@core/data/days';
import { HandOver, HotelSearch } from '@core/navigation/hand-over';
import { Modals } from '@core/overlays/modals';
import { TermListPage } from '@core/pages/term-list-page';
import { fromToday, isSameSearch } from './hotel-search';
import { stayKind } from './stay-kind';
import type { StayChoice } from './stay-window';

/** What can be had on some day, for so long, in so many rooms and with so many guests. */
@Directive()
export abstract class StayListPage extends TermListPage {
  protected override readonly pageType = 'term';
  protected override readonly hasTemplate = false;
  protected override readonly isOfToday = true;

  private readonly handOver = inject(HandOver);
  private readonly kind = inject(stayKind);
  private readonly modals = inject(Modals);

  readonly texts = uiTexts(this.kind.texts);
  readonly search = signal(opening());

  /** A list opened since may have left a search of its own. */
  override ionViewWillEnter(): void {
    this.handOver[this.kind.handOver].set(this.search());
    super.ionViewWillEnter();
  }

  async openHotelInput(): Promise<void> {
    const { hotel_room_date, night_of_stay, room_qty, guest_count } = fromToday(this.search());
    const choice = await this.modals.open<StayChoice>(this.kind.window, {
      dateProps: hotel_room_date,
      nightProps: night_of_stay,
      roomProps: room_qty,
      guestProps: guest_count,
    });
    if (!choice) return;
    this.search.set({
      hotel_room_date: choice.dateParam,
      night_of_stay: choice.nightParam,
      room_qty: choice.roomParam,
      guest_count: choice.guestParam,
    });
    this.handOver[this.kind.handOver].set(this.search());
    void this.goToTop();
    this.answer.set(undefined);
    await this.load();
  }

  /** A date that is over moves up to today. */
  protected override async load(): Promise<void> {
    this.search.update(fromToday);
    await super.load();
  }

  /** What was found for a date that is over makes way at once. */
  protected override async renew(): Promise<void> {
    if (fromToday(this.search()) === this.search()) return super.renew();
    this.answer.set(undefined);
    await this.load();
  }

  protected override params() {
    return this.search();
  }

  /** What was found at the opening can't answer another search. */
  protected override copyKey(): string | undefined {
    return isSameSearch(this.search(), opening()) ? super.copyKey() : undefined;
  }
}

/** What a list begins with */
function opening(): HotelSearch {
  return { hotel_room_date: today(), night_of_stay: 1, room_qty: 1, guest_count: 1 };
}
