import type { ClientRecord } from '../client/client-record';
import { demo } from './demo';

/** The demo's shop with every courier there is, at `?uuid=demo-couriers`, and with states in its addresses. */
export const couriers: ClientRecord = {
  ...demo,
  uuid: 'demo-couriers',
  app: { ...demo.app, company_id: 1600, app_name: 'Kelombari Parcels' },
  options: {
    ...demo.options,
    app_origin: 'my',
    pos_malaysia_enabled: true,
    ship_time_enabled: true,
    postmen_delivery_enabled: true,
    canada_post_enabled: true,
  },
  shipper_accounts: [
    { shipper_id: 'green-van', description: 'The green van' },
    { shipper_id: 'two-wheels', description: 'Two Wheels' },
  ],
};
