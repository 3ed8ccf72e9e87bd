/*
 * Asks up to three couriers about an order's parcel and turns what they tell into cards. A request
 * goes out for a courier only if its option is on and the order holds a reference for it. Each
 * answer is merged into one shared signal under the courier's own key, so the answers may arrive
 * in any order. Building the cards is a separate pure function, which puts them in a fixed order
 * whichever courier answered first.
 */
import { inject, Injectable, signal } from '@angular/core';
import { ApiService } from '@core/backend/api-service';
import { DataOption } from '@core/client/data-option';
import { toList } from '@core/data/json';
import { orderMeta, TransactionDetail } from '@core/orders/order';
import { OrderTexts } from './order-texts';

/** A courier may leave out any of it. */
type Told<Key extends string> = Partial<Record<Key, string | null>>;
type ShipTimeEntry = Told<'timestamp' | 'status' | 'location' | 'name'>;
type CanadaPostEntry = Told<`event-${'date' | 'time' | 'time-zone' | 'description'}`>;
type PosIndonesiaEntry = Told<'date' | 'content'>;

interface Tracks {
  shipTime?: { currentStatus?: string; history?: ShipTimeEntry[] };
  canadaPost?: CanadaPostEntry[];
  posIndonesia?: PosIndonesiaEntry[];
}

/** What a courier tells of a parcel. */
export interface TrackingCard {
  title: string;
  /** Where the parcel is now */
  status?: { label: string; value: string };
  heading: string;
  entries: [when: string, what: string][];
}

/** Asks the couriers where the parcel is. What one has told stays until it tells more. */
@Injectable()
export class OrderTracking {
  private readonly options = inject(DataOption);
  private readonly services = inject(ApiService);

  readonly tracks = signal<Tracks>({});

  /**
   * Starts the requests side by side and returns without waiting for them. A second call asks
   * again but does not clear the tracks, so the cards stay up meanwhile.
   */
  follow(order: TransactionDetail): void {
    const shipment = this.referenceOf(order, 'ship_time_enabled', 'ship_time_ship_id');
    const pin = this.referenceOf(order, 'canada_post_enabled', 'canada_post_tracking_pin');
    const parcel = this.referenceOf(order, 'pos_indonesia_enabled', 'pos_indonesia_transref');
    if (shipment) void this.keep(() => this.askShipTime(shipment, orderMeta(order, 'vendor_id') || 0));
    if (pin) void this.keep(() => this.askCanadaPost(pin));
    if (parcel) void this.keep(() => this.askPosIndonesia(order));
  }

  /**
   * Gives an empty string when the option is off, which the caller treats like a missing
   * reference: no request is sent.
   */
  private referenceOf(order: TransactionDetail, option: string, key: string): string {
    return this.options.isOn(option) ? orderMeta(order, key) : '';
  }

  private async keep(ask: () => Promise<Tracks>): Promise<void> {
    // A request that fails has logged it.
    const news = await ask().catch(() => ({}));
    // The spread replaces only the keys in the news. With shipTime held and canadaPost arriving,
    // both remain; a failed or refused request brings an empty object and changes nothing.
    this.tracks.update((tracks) => ({ ...tracks, ...news }));
  }

  private async askShipTime(id: string, vendor_id: string | number): Promise<Tracks> {
    const answer = await this.services.getWithToken<{
      success?: boolean;
      trackingRecord?: Tracks['shipTime'];
    }>('ship_time_tracking', { id, vendor_id });
    return answer.success && answer.trackingRecord ? { shipTime: answer.trackingRecord } : {};
  }

  private async askCanadaPost(id: string): Promise<Tracks> {
    const { result, data } = await this.services.getWithToken<{ result?: string; data?: CanadaPostEntry[] }>(
      'canada_post_tracking',
      { id },
    );
    // Success is enough here, even with no events. An empty array is truthy, so the card then
    // appears with its heading and no entries.
    return result === 'success' ? { canadaPost: toList(data) } : {};
  }

  private async askPosIndonesia({ trans_master }: TransactionDetail): Promise<Tracks> {
    const { result, data } = await this.services.post<{ result?: string; data?: PosIndonesiaEntry[] }>(
      'pos_indonesia_tracking',
      '',
      { transaction_id: trans_master.id },
    );
    const posIndonesia = toList(data);
    // Unlike Canada Post, an empty list is dropped here, so it neither opens a card nor wipes
    // events told earlier.
    return result === 'success' && posIndonesia.length ? { posIndonesia } : {};
  }
}

export function trackingCards({ shipTime, canadaPost, posIndonesia }: Tracks, texts: OrderTexts) {
  const cards: TrackingCard[] = [];
  if (shipTime) {
    cards.push({
      title: texts.subtitle_text_ship_time_tracking,
      status: { label: texts.ui_text_status_ship_time, value: shipTime.currentStatus ?? '' },
      heading: texts.ui_text_history,
      entries: toList(shipTime.history).map(({ timestamp, status, location, name }) => [
        joined(' - ', timestamp, status),
        joined(' - ', location, name),
      ]),
    });
  }
  // Time and zone are joined first, then the date is put before them. Without a time, '9 May' and
  // 'EST' read '9 May , EST'; without both, the inner string is empty and only '9 May' is left.
  if (canadaPost) {
    cards.push({
      title: texts.subtitle_text_canada_post_tracking,
      heading: texts.ui_text_history,
      entries: canadaPost.map((event) => [
        joined(' , ', event['event-date'], joined(' ', event['event-time'], event['event-time-zone'])),
        event['event-description'] ?? '',
      ]),
    });
  }
  if (posIndonesia) {
    cards.push({
      title: texts.subtitle_text_pos_indonesia_tracking,
      heading: texts.pos_indonesia_ui_text_history,
      entries: posIndonesia.map(({ date, content }) => [date ?? '', content ?? '']),
    });
  }
  return cards;
}

/**
 * Drops null, undefined and empty parts before joining, so no separator is left hanging: ' - '
 * with null and 'Bo' gives 'Bo', and no usable part gives an empty string.
 */
function joined(separator: string, ...parts: (string | null | undefined)[]): string {
  return parts.filter(Boolean).join(separator);
}
