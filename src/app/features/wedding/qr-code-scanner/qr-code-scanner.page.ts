/*
 * Scans a code, reports it to the back-end as attendance and tells the result in a message.
 * Scanning and reporting are separate: a scan ends once its code is read, while its request runs
 * on alone. A counter of open requests drives the progress bar. The button appears only while a
 * reservation admin is signed in.
 */
import { Component, computed, inject, signal } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { ApiService } from '@core/backend/api-service';
import { OneAtATime } from '@core/data/one-at-a-time';
import { askersHere } from '@core/overlays/asker';
import { FuncGeneral } from '@core/overlays/func-general';
import { ReservationAdmin } from '@core/user/reservation-admin';
import { BarcodeScanner } from '@device/barcode-scanner';
import { DevicePlatform } from '@device/device-platform';
import { PageHeader } from '@ui/page-header';
import { AttendReservationResult, readCheckIn } from './check-in';

/** Lets participants in by their codes. */
@Component({
  selector: 'app-qr-code-scanner',
  imports: [IonButton, IonContent, PageHeader],
  template: `
    <app-page-header
      title="QR Code Scanner"
      progressType="indeterminate"
      [showSkeleton]="false"
      [showProgressBar]="showProgressBar()"
    />
    <ion-content class="zq-page">
      <div class="middle">
        <img src="assets/zamrin/scan.svg" alt="" />
        @if (isAdmin()) {
          <ion-button class="zq-button" expand="block" size="large" (click)="scanQrCode()">Scan</ion-button>
        }
      </div>
    </ion-content>
  `,
  styles: `
    .middle {
      width: min(90%, 360px);
    }

    img {
      height: min(60vw, 240px);
      margin-bottom: 24px;
    }
  `,
})
export default class QrCodeScannerPage {
  private readonly barcodeScanner = inject(BarcodeScanner);
  private readonly funcGeneral = inject(FuncGeneral);
  private readonly newAsker = askersHere();
  private readonly platform = inject(DevicePlatform);
  private readonly services = inject(ApiService);

  protected readonly isAdmin = inject(ReservationAdmin).isSignedIn;
  private readonly scanning = new OneAtATime();
  /** The next code can be scanned while the answers to others are still on their way. */
  private readonly underWay = signal(0);
  /**
   * A count is needed because requests can overlap: when the first of two ends, one is left and
   * the bar stays.
   */
  protected readonly showProgressBar = computed(() => this.underWay() > 0);

  protected scanQrCode(): Promise<void> {
    return this.scanning.run(async () => {
      // A preview only tells that the feature is unavailable and never opens the scanner.
      if (this.platform.isPreview) return this.funcGeneral.showUnavailableFeature();
      try {
        const id = await this.barcodeScanner.scan('Place a QR Code inside the scan area');
        // Not awaited, so the run ends here and the button is free for the next code. A scan
        // without a result asks nothing.
        if (id) void this.updateReservation(id);
      } catch (error) {
        // Only the scan can end up here, as a failing request is caught in updateReservation().
        console.warn('Error Scanning: ', error);
      }
    });
  }

  private async updateReservation(id: string): Promise<void> {
    this.underWay.update((count) => count + 1);
    const asker = this.newAsker();
    // A request that fails has logged it.
    const answer = await this.services
      .get<AttendReservationResult>('attend_reservation', { id })
      .catch(() => undefined);
    // Reached after a failure too, since that has become undefined above. Counting down before the
    // message keeps the bar from waiting until somebody has read it.
    this.underWay.update((count) => count - 1);
    await asker.tell(readCheckIn(answer));
  }
}
