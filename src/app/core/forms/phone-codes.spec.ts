import { TestBed } from '@angular/core/testing';
import { BehaviorSubject, firstValueFrom } from 'rxjs';
import { ApiService } from '@core/backend/api-service';
import { ConnectivityProvider } from '@core/backend/connectivity-provider';
import { DevicePlatform } from '@device/device-platform';
import { PhoneCodes } from './phone-codes';

it('Phone codes that could not be had are asked for again when the network returns', async () => {
  const appIsOnline = new BehaviorSubject(true);
  const phone_codes = [{ value: 62, phone_code: 'Indonesia(+62)' }];
  const answers = [{ success: false }, { success: true, phone_codes }];
  const get = vi.fn(async () => answers.shift());
  TestBed.configureTestingModule({
    providers: [
      { provide: ApiService, useValue: { get } },
      {
        provide: ConnectivityProvider,
        useValue: { appIsOnline, isOnline: () => firstValueFrom(appIsOnline) },
      },
      { provide: DevicePlatform, useValue: { isPreview: true } },
    ],
  });
  const phoneCodes = TestBed.inject(PhoneCodes);
  await Promise.all([phoneCodes.load(), phoneCodes.load()]);
  expect(phoneCodes.list()).toEqual([]);
  expect(get).toHaveBeenCalledTimes(1);

  appIsOnline.next(false);
  appIsOnline.next(true);
  await vi.waitFor(() => expect(phoneCodes.list()).toEqual([{ value: '62', label: 'Indonesia(+62)' }]));
  appIsOnline.next(true);
  expect(get).toHaveBeenCalledTimes(2);
});
