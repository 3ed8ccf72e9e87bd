import { ActivatedRouteSnapshot } from '@angular/router';
import { Id } from '@core/data/records';

export interface PageRequest {
  /** The path of a route, without its leading slash. */
  url: string;
  id?: Id;
}

export function pathOf({ url, id }: PageRequest): string {
  return `/${url}${id ? `/${id}` : ''}`;
}

/** The page that a route stands for. */
export function pageOf({ routeConfig, paramMap }: ActivatedRouteSnapshot) {
  return { url: routeConfig?.path?.split('/')[0] ?? '', id: paramMap.get('id') ?? '' };
}
