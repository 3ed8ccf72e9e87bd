/*
 * Looks up the template of a function in `apiUrls`, calls it with the values if it is a function
 * itself, takes off its mark and fills its placeholders. `getUrl` then puts the base address
 * before a relative result. `sends` reads the mark of the same template, which is why it needs the
 * values, too.
 */
import { inject, Injectable } from '@angular/core';
import { AppData } from '@core/client/app-data';
import { buildSettings } from '@core/client/build-settings';
import { ApiFunction, apiUrls, MarkedUrl, UrlTemplate, UrlValues, withoutMark } from './api-urls';

/** Turns a named function and its values into the address of the request. */
@Injectable({ providedIn: 'root' })
export class FuncUrl {
  private readonly appData = inject(AppData);

  /** `values` is the record of the call; a plain text is the name of a file (`get_asset`). */
  getUrl(key: ApiFunction, values: UrlValues | string = {}): string {
    const record = typeof values === 'string' ? { filename: values } : values;
    const address = this.fill(withoutMark(this.markedUrl(key, record)), record);
    return /^(\/|\?|$)/.test(address) ? this.appData.apiBaseUrl + address : address;
  }

  /** Whether the call orders, pays, books, or delivers what somebody has written. */
  sends(key: ApiFunction, values: UrlValues): boolean {
    return this.markedUrl(key, values).startsWith('sends ');
  }

  resolveFunctionName(key: string): UrlTemplate | undefined {
    return Object.hasOwn(apiUrls, key) ? apiUrls[key as ApiFunction] : undefined;
  }

  private markedUrl(key: ApiFunction, values: UrlValues): MarkedUrl {
    const template = this.resolveFunctionName(key);
    if (template === undefined) throw new Error(`No address for the function ${key}`);
    return typeof template === 'string' ? template : template(values);
  }

  private fill(template: string, values: UrlValues): string {
    // These go in unencoded: `encodeURIComponent` would turn the slashes of an address into %2F.
    const hosts: Record<string, string> = {
      veltoBase: `${buildSettings.veltoBaseUrl}/v1/velto`,
      monerisUrl: buildSettings.monerisUrl,
      monerisTestUrl: buildSettings.monerisTestUrl,
      placeholderThemeUrl: buildSettings.placeholderThemeUrl,
    };
    const settings: UrlValues = {
      appId: this.appData.appId,
      lang: this.appData.defaultLang,
      env: this.appData.user_env,
      uuid: this.appData.uuid,
    };
    const present = (name: string) => Object.hasOwn(values, name) && Boolean(values[name]);

    // Optional pieces are settled first, while the text holds no value whose own brackets could be
    // taken for theirs. A piece that stays keeps its placeholder for the second pass.
    return template
      .replace(/\[([^\]]*\{(\w+)\}[^\]]*)\]/g, (_, piece: string, name: string) =>
        present(name) ? piece : '',
      )
      .replace(/\{([\w|]+)\}/g, (_, names: string) => {
        if (names in hosts) return hosts[names];
        const [name, otherwise = name] = names.split('|');
        // An empty value gives way to the setting named after the bar, or to the one of its own
        // name. Without such a setting it is written as it is: 0 becomes 0, an absent one nothing.
        const value = present(name) ? values[name] : (settings[otherwise] ?? values[name] ?? '');
        return encodeURIComponent(String(value));
      });
  }
}
