import { inject, Injectable } from '@angular/core';
import { firstValueFrom } from 'rxjs';
import { Network } from '@device/network';

@Injectable({ providedIn: 'root' })
export class ConnectivityProvider {
  /** Delivers the current state to each new subscriber, then every change; true comes again with each return. */
  readonly appIsOnline = inject(Network).isOnline;

  isOnline(): Promise<boolean> {
    return firstValueFrom(this.appIsOnline);
  }
}
