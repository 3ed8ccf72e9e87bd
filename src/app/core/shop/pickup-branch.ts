import { Id } from '@core/data/records';

/** A place where an order can be fetched. */
export interface PickupBranch {
  id: Id;
  branch_name: string;
  address: string;
}
