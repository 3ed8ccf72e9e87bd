/*
 * Lists the couriers with their rates, which of them are selected, and the branches. The keys of
 * selectedCouriers are the courier names in small letters with an underscore, so "Tern Post" is
 * tern_post. Our own boat has neither a kind nor a key there.
 */
import type { BranchRecord, RateRecord } from '../../client/delivery';

/** Who carries our parcels. */
export const rates: RateRecord[] = [
  {
    id: 71,
    courier: 'Our own boat',
    service: 'Thursday boat',
    base: 6000,
    per_kilo: 2000,
    min_day: 1,
    max_day: 7,
  },
  {
    id: 72,
    courier: 'Tern Post',
    service: 'Tern Post',
    kind: 'regular',
    base: 12_000,
    per_kilo: 7000,
    min_day: 3,
    max_day: 5,
  },
  {
    id: 73,
    courier: 'Selat Kilat',
    service: 'Overnight',
    kind: 'express',
    base: 28_000,
    per_kilo: 15_000,
    min_day: 1,
    max_day: 1,
  },
  {
    id: 74,
    courier: 'Big Barge',
    service: 'Pallet',
    kind: 'trucking',
    base: 150_000,
    per_kilo: 1500,
    min_day: 10,
    max_day: 14,
  },
];

/** A barge is too much for coffee. */
export const selectedCouriers = { tern_post: true, selat_kilat: true, big_barge: false };

/**
 * The ids stay clear of those of the rates, 71 to 74.
 */
export const branches: BranchRecord[] = [
  { id: 81, branch_name: 'The roastery', address: 'Jalan Dermaga 1, Kelombari' },
  { id: 82, branch_name: 'The kiosk at the jetty', address: 'Dermaga Lama, Kelombari' },
  { id: 83, branch_name: 'Warung Sudut', address: 'Jalan Raya Ubud 40, Gianyar' },
];
