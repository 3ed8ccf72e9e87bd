import type { VeltoRecord } from '../../client/velto';

/** The store that opens next month has none yet. */
export const groomers: VeltoRecord['groomers'] = [
  { id_groom: 1, groom_first_name: 'Odile', groom_last_name: 'Marchetti', id_store: 7 },
  { id_groom: 2, groom_first_name: 'Bastien', groom_last_name: 'Roy', id_store: 7 },
  { id_groom: 3, groom_first_name: 'Noor', groom_last_name: 'Lavigne', id_store: 12 },
];
