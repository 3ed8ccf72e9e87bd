import { TestBed } from '@angular/core/testing';
import { of } from 'rxjs';
import { ApiService } from '@core/backend/api-service';
import { ConnectivityProvider } from '@core/backend/connectivity-provider';
import { SavedAnswers } from '@core/backend/saved-answers';
import { PageNavProvider } from '@core/navigation/page-nav-provider';
import VendorCategoryListPage from './vendor-category-list.page';

it.each([
  ['2', { category: 2, name: 'Gifts' }],
  [2, { category: 2, name: 'Gifts' }],
  [9, { category: '9' }],
  [undefined, {}],
])('hands back the category that was chosen before: %s', async (selectedCategory, result) => {
  const dismiss = vi.fn();
  const categories = [
    { id: 1, name: 'Coffee' },
    { id: 2, name: 'Gifts' },
  ];
  TestBed.configureTestingModule({
    providers: [
      { provide: ApiService, useValue: {} },
      { provide: ConnectivityProvider, useValue: { appIsOnline: of(true) } },
      { provide: SavedAnswers, useValue: { get: async () => ({ categories }) } },
      { provide: PageNavProvider, useValue: {} },
    ],
  }).overrideComponent(VendorCategoryListPage, {
    set: { imports: [], template: '<button (click)="confirmCategory()"></button>' },
  });
  const fixture = TestBed.createComponent(VendorCategoryListPage);
  fixture.componentRef.setInput('selectedCategory', selectedCategory);
  const modal = document.body.appendChild(Object.assign(document.createElement('ion-modal'), { dismiss }));
  modal.append(fixture.nativeElement as Node);
  await fixture.whenStable();
  modal.querySelector('button')!.click();
  expect(dismiss).toHaveBeenCalledWith(result);
  modal.remove();
});
