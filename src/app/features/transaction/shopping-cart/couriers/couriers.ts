import { Courier } from './courier';
import { domestic } from './domestic';

/** By delivery service */
export const couriers: Record<string, Courier | undefined> = { domestic };
