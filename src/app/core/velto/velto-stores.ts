import { inject, Injectable } from '@angular/core';
import { ApiService } from '@core/backend/api-service';
import { Id } from '@core/data/records';

/** A store of the pet owners' edition, as its server tells it. */
export interface VeltoStore {
  id_store: Id;
  name: string;
  lat?: number | string;
  lng?: number | string;
  address?: string;
  city?: string;
  province?: string;
  postal_code?: string;
  email?: string;
  phone?: string;
  website?: string;
  open_monday?: string;
  open_tuesday?: string;
  open_wednesday?: string;
  open_thursday?: string;
  open_friday?: string;
  open_saturday?: string;
  open_sunday?: string;
}

@Injectable({ providedIn: 'root' })
export class VeltoStores {
  private readonly services = inject(ApiService);

  /** By their numbers. */
  async getStores(): Promise<VeltoStore[]> {
    const table = await this.services.get<Record<string, VeltoStore | null> | null>('get_store_list_velto');
    return Object.values(table ?? {}).filter((store): store is VeltoStore => Boolean(store));
  }
}
