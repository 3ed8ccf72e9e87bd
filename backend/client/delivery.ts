import type { Id } from '../../src/app/core/data/records';

/** A service of a courier's, with its price for the nearest place. */
export interface RateRecord {
  id: number;
  courier: string;
  service: string;
  /** Left out, the client carries the goods itself. */
  kind?: 'regular' | 'express' | 'trucking';
  base: number;
  per_kilo: number;
  min_day: number;
  max_day: number;
}

export interface BranchRecord {
  id: number;
  branch_name: string;
  address: string;
  /** Left out, the client's own. */
  vendor_id?: Id;
}
