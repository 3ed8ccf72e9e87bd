import { inject, Injectable, signal } from '@angular/core';
import { ApiService } from '@core/backend/api-service';
import { isRefused, Outcome } from '@core/backend/refused';
import { AddressOrigin } from '@core/client/address-origin';
import { toList } from '@core/data/json';
import { AddressRegion, Id } from '@core/data/records';
import { LevelRow } from './region-levels';

interface RegionListAnswer extends Outcome {
  data?: AddressRegion[];
}

/**
 * The regions to choose from. Each list is kept under the region that it belongs to, so a late one never
 * stands below another, and both sides of an address share them.
 */
@Injectable()
export class RegionLists {
  private readonly origin = inject(AddressOrigin);
  private readonly services = inject(ApiService);
  /** Absent while they are on their way. */
  private readonly lists = signal<Record<string, AddressRegion[] | undefined>>({});
  private readonly asked = new Set<string>();

  list(row: LevelRow, parent?: Id): AddressRegion[] {
    return this.lists()[keyOf(row, parent)] ?? [];
  }

  isLoading(row: LevelRow, parent?: Id): boolean {
    return !this.lists()[keyOf(row, parent)];
  }

  /** Whether the list has been asked for, be it in vain. */
  isAsked(row: LevelRow, parent?: Id): boolean {
    return keyOf(row, parent) in this.lists();
  }

  /** Asks for a list once, and again when that has failed. */
  async load(row: LevelRow, parent?: Id): Promise<void> {
    const key = keyOf(row, parent);
    if (this.asked.has(key)) return;
    this.asked.add(key);
    this.keep(key, undefined);
    try {
      const params = { app_origin: this.origin.app_origin(), ...(row.within && { [row.within]: parent }) };
      const answer = await this.services.get<RegionListAnswer>(row.request, params);
      if (isRefused(answer)) throw new Error(`${row.request} was refused`);
      this.keep(key, toList(answer.data));
    } catch {
      this.asked.delete(key);
      this.keep(key, []);
    }
  }

  private keep(key: string, list: AddressRegion[] | undefined): void {
    this.lists.update((lists) => ({ ...lists, [key]: list }));
  }
}

function keyOf({ level, within }: LevelRow, parent: Id | undefined): string {
  return within ? `${level} ${parent}` : level;
}
