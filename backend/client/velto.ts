/*
 * Declares shapes only, so none of it exists at run time. One VeltoRecord holds the whole set:
 * categories as a tree, items that name their category by id_category, and accounts that carry
 * their own pets and purchases. Items and stores may have further fields, which are typed unknown
 * and must be narrowed before use.
 */
import type { Breed, Pet } from '../../src/app/core/velto/breeds';

export interface VeltoCategoryRecord {
  id_category: number;
  label_fr: string;
  label_en: string;
  /**
   * Required at every level, so a category without children has an empty list.
   */
  childs: VeltoCategoryRecord[];
}

export interface VeltoItemRecord {
  id_item: number;
  id_category: number;
  name_en: string;
  name_fr: string;
  brand?: string | null;
  [more: string]: unknown;
}

export interface VeltoRecord {
  categories: VeltoCategoryRecord[];
  items: VeltoItemRecord[];
  groomers: { id_groom: number; groom_first_name: string; groom_last_name: string; id_store: number }[];
  /** As they were asked for */
  appointments: Record<string, unknown>[];
  accounts: VeltoAccountRecord[];
  /** By their numbers */
  stores: Record<number, { id_store: number; name: string; [more: string]: unknown }>;
  breeds: Breed[];
}

export interface VeltoAccountRecord {
  id: number;
  password: string;
  /** Missing once the session has ended */
  session_id?: string;
  /** As the application receives them */
  fields: Record<string, unknown> & { first_name: string; email: string };
  pets: Pet[];
  /** The newest first */
  purchases: VeltoPurchase[];
}

export interface VeltoPurchase {
  date: string;
  id_invoice: string;
  name_store: string;
  label_item: string;
  total: number | string;
}
