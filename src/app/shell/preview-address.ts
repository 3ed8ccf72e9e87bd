import { PathLocationStrategy } from '@angular/common';
import { Injectable } from '@angular/core';

/** `uuid` and `user_env` say which client app a preview shows. */
const isAboutClient = (value: string) => /^(uuid|user_env)=/.test(value);

/** Pages come and go in the address of a preview, its client app stays there. The pages themselves never see it. */
@Injectable()
export class PreviewAddress extends PathLocationStrategy {
  private readonly client = location.search.slice(1).split('&').filter(isAboutClient);

  override path(includeHash?: boolean): string {
    return withQuery(super.path(includeHash), (values) => values.filter((value) => !isAboutClient(value)));
  }

  override prepareExternalUrl(internal: string): string {
    return withQuery(super.prepareExternalUrl(internal), (values) => [...values, ...this.client]);
  }
}

function withQuery(address: string, change: (values: string[]) => string[]): string {
  return address.replace(/^([^?#]*)\??([^#]*)/, (_, path: string, query: string) => {
    const values = change(query.split('&').filter(Boolean));
    return path + (values.length ? `?${values.join('&')}` : '');
  });
}
