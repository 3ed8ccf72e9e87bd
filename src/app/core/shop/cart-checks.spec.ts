/*
 * Checks that a failure at either of two successive requests reaches whoever asked for the vendor
 * ids, and which SKUs count as school products. The requests are answered by hand through
 * Angular's HTTP testing controller.
 */
import { provideHttpClient } from '@angular/common/http';
import { HttpTestingController, provideHttpClientTesting } from '@angular/common/http/testing';
import { TestBed } from '@angular/core/testing';
import { DevicePlatform } from '@device/device-platform';
import { CartChecks, checkSchoolSKU } from './cart-checks';

// The token comes first, and the product request only after it, so the second case must answer the
// token before it can fail.
it.each(['generate-token', 'get-products-vendor-id'])('a check ends when %s fails', async (failing) => {
  TestBed.configureTestingModule({
    providers: [
      provideHttpClient(),
      provideHttpClientTesting(),
      { provide: DevicePlatform, useValue: { isPreview: true } },
    ],
  });
  vi.spyOn(console, 'error').mockReturnValue();
  const http = TestBed.inject(HttpTestingController);
  const check = TestBed.inject(CartChecks).getProductsVendorId([]);
  // A request goes out some time after the call, and expectOne throws until then, so it is tried
  // repeatedly.
  const next = (path: string) => vi.waitFor(() => http.expectOne(({ url }) => url.endsWith(path)));

  if (failing !== 'generate-token') (await next('generate-token')).flush({ token: 'fresh' });
  (await next(failing)).flush(null, { status: 500, statusText: 'Error' });
  await expect(check).rejects.toMatchObject({ status: 500 });
});

// Upper and lower case differ, and an empty or absent SKU is simply no school product.
it.each([
  ['12-ZAMSCH-3', true],
  ['12-zamsch-3', false],
  ['', false],
  [undefined, false],
])('tells whether the SKU %j is a school product', (sku, isSchool) => {
  expect(checkSchoolSKU(sku)).toBe(isSchool);
});
