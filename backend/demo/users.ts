/*
 * Holds the demo's customer groups and user records as plain data. A user names a group by
 * `group_id`, where null means no group, and one of its own addresses by `default_address_id`.
 * Where `refused` is set, the login handler turns the user away and sends that value back as the
 * status code.
 */
import type { GroupRecord, UserRecord } from '../client-record';
import { sannasAddresses } from './addresses';

/**
 * The ids are what `group_id` refers to. Crew has a `money_per_point` of 0, so a sum that divides
 * by this field must deal with zero first.
 */
export const groups: GroupRecord[] = [
  { id: 1, name: 'Friend of the house', discount: 5, points: 10, money_per_point: 10_000 },
  { id: 2, name: 'Islander', discount: 8, points: 15, money_per_point: 8_000 },
  { id: 3, name: 'Crew', discount: 25, points: 0, money_per_point: 0 },
];

/** Everybody's password is "kopi123". */
export const users: UserRecord[] = [
  {
    id: 501,
    username: 'Sanna Ekberg',
    email: 'sanna@kelombari.example',
    password: 'kopi123',
    points: 1250,
    group_id: 1,
    device_id: '',
    meta: { u_profile_pic: '/pictures/sanna.svg', membership_member_code: 'KLB1250SANNA001' },
    purchases: [332],
    subscriptions: [{ post_id: 312, type: 'monthly', qty: 6 }],
    addresses: sannasAddresses,
    default_address_id: 901,
  },
  {
    id: 502,
    username: 'Yusra Denalo',
    email: 'yusra@kelombari.example',
    password: 'kopi123',
    phone: '81200004420',
    points: 320,
    group_id: 3,
    device_id: '',
    meta: { u_profile_pic: '/pictures/yusra.svg', dana_balance: 185_000 },
  },
  {
    id: 503,
    username: 'Tomas Quillery',
    email: 'tomas@kelombari.example',
    password: 'kopi123',
    points: 0,
    group_id: null,
    device_id: '',
    meta: {},
    refused: 'unapproved',
  },
  {
    id: 500,
    username: 'Guest',
    email: '',
    password: '',
    points: 0,
    group_id: null,
    device_id: '',
    meta: {},
    isGuest: true,
    refused: 'unapproved',
  },
];
