import '@angular/compiler';
import { provideHttpClient } from '@angular/common/http';
import { createApplication } from '@angular/platform-browser';
import type { ActionRequest } from '../../src/app/core/actions/actions';
import { FuncProvider } from '../../src/app/core/actions/func-provider';
import { modalPages } from '../../src/app/core/overlays/modals';

declare global {
  interface Window {
    /** Runs an action; gives what it came to. */
    act(request: ActionRequest): Promise<unknown>;
  }
}

/** The application without its pages: for actions whose pages ask for them in many ways, or not yet. */
createApplication({ providers: [provideHttpClient(), { provide: modalPages, useValue: {} }] }).then(
  ({ injector }) => {
    const actions = injector.get(FuncProvider);
    window.act = async ({ action, data }) =>
      (actions.resolveFunctionName(action) as (data: unknown) => unknown)(data);
  },
);
