import { computed, inject, Injectable, signal } from '@angular/core';
import { ApiService } from '@core/backend/api-service';
import { ConnectivityProvider } from '@core/backend/connectivity-provider';
import { SavedAnswers } from '@core/backend/saved-answers';
import { DataOption } from '@core/client/data-option';
import { toList } from '@core/data/json';
import { OneAtATime } from '@core/data/one-at-a-time';
import { Choice, choiceOf } from './field';

export interface PhoneCode {
  /** The digits, such as "62" */
  value: string;
  /** What the user chooses by, such as "Indonesia(+62)" */
  phone_code: string;
}

interface PhoneCodeAnswer {
  success?: boolean;
  phone_codes?: PhoneCode[];
}

/** The countries' dialling codes. */
@Injectable({ providedIn: 'root' })
export class PhoneCodes {
  private readonly dataOption = inject(DataOption);
  private readonly savedAnswers = inject(SavedAnswers);
  private readonly services = inject(ApiService);

  readonly list = signal<Choice[]>([]);
  /** The countries by their names, since some share the digits. */
  readonly names = computed(() => this.list().map(({ label }) => choiceOf(label)));
  private isMissing = false;
  private readonly loading = new OneAtATime();
  readonly isLoading = this.loading.isBusy;

  constructor() {
    inject(ConnectivityProvider).appIsOnline.subscribe((isOnline) => {
      if (isOnline && this.isMissing) void this.load();
    });
  }

  /** Every phone number of a form asks for them; one request serves all. */
  load(): Promise<void> {
    return this.loading.run(() => this.fetch());
  }

  /** The entry of that name, as the back-end has listed it. */
  find(name: string): PhoneCode | undefined {
    const code = this.list().find(({ label }) => label === name);
    return code && { value: code.value, phone_code: code.label };
  }

  /** Whose dialling code it is: of the countries that share it, the one that was chosen, or else the first. */
  nameOf(code: string, chosen: string): string {
    const names = this.list().flatMap(({ value, label }) => (value === code ? [label] : []));
    return names.find((name) => name === chosen) ?? names.at(0) ?? code;
  }

  private async fetch(): Promise<void> {
    const answer = await this.savedAnswers.get({
      about: ['phone_codes'],
      copyKey: 'phone-codes',
      isForAll: true,
      request: () => this.request(),
    });
    this.isMissing = answer === undefined;
    if (answer) {
      this.list.set(
        toList(answer.phone_codes).map(({ value, phone_code }) => ({
          value: String(value),
          label: phone_code,
        })),
      );
    }
  }

  private async request(): Promise<PhoneCodeAnswer> {
    const app_origin = this.dataOption.getOption('app_origin');
    const answer = await this.services.get<PhoneCodeAnswer>('get_phone_code', { app_origin });
    if (answer.success === false) throw new Error('No phone codes');
    return answer;
  }
}
