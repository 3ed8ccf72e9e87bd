import { Routes } from '@angular/router';
import { PageRequest } from '@core/page-nav-provider';

/**
 * Every page, by the name that the back-end gives it. A page's code is loaded when it is first opened,
 * and not before.
 */
// prettier-ignore
export const routes: Routes = [
  { path: '', pathMatch: 'full', redirectTo: 'home-default' },

  // The shell's own pages
  { path: 'maintenance', loadComponent: () => import('@features/maintenance/maintenance/maintenance.page') },
  { path: 'setting', loadComponent: () => import('@features/setting/setting/setting.page') },
  { path: 'theming', loadComponent: () => import('@features/configuration/theming/theming.page') },

  // Home layouts
  { path: 'home-1/:id', loadComponent: () => import('@features/home/home-1/home-1.page') },
  { path: 'home-default', loadComponent: () => import('@features/home/home-default/home-default.page') },

  // Articles and comments
  { path: 'article-detail-1/:id', loadComponent: () => import('@features/article/article-detail-1/article-detail-1.page') },
  { path: 'article-list-2/:id', loadComponent: () => import('@features/article/article-list-2/article-list-2.page') },

  // Media
  { path: 'image-only/:id', loadComponent: () => import('@features/gallery/image-only/image-only.page') },
];

/** Whether some page answers to this address. */
export function hasPage({ url, id }: PageRequest): boolean {
  const address = [url, id].filter(Boolean).join('/').split('/');
  return routes.some(({ path, loadComponent }) => {
    const parts = path?.split('/') ?? [];
    return (
      loadComponent !== undefined &&
      parts.length === address.length &&
      parts.every((part, index) => part.startsWith(':') || part === address[index])
    );
  });
}
