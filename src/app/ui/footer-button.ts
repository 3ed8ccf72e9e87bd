import { booleanAttribute, Component, input, output } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonSkeletonText } from '@ionic/angular/ion-skeleton-text';
import { IonSpinner } from '@ionic/angular/ion-spinner';
import { AppIcon } from './app-icon';

/** The one button of a page's foot, across all of it. A bar stands in its place while the page loads. */
@Component({
  selector: 'app-footer-button',
  imports: [AppIcon, IonButton, IonSkeletonText, IonSpinner],
  template: `
    @if (waiting()) {
      <ion-skeleton-text class="zq-skeleton" animated />
    } @else {
      <ion-button
        class="zq-footerBg"
        expand="full"
        fill="clear"
        [disabled]="disabled() || busy()"
        (click)="pressed.emit()"
      >
        @if (busy()) {
          <ion-spinner class="zq-footerTxt" aria-label="Loading" />
        } @else {
          <app-icon slot="start" class="zq-footerTxt" [code]="icon()" />
          <span class="zq-footerTxt">{{ text() }}</span>
        }
      </ion-button>
    }
  `,
  styles: `
    ion-skeleton-text {
      height: 36px;
      margin: 4px 0;
    }
  `,
})
export class FooterButton {
  readonly text = input.required<string>();
  readonly icon = input<string>();
  readonly disabled = input(false);
  readonly busy = input(false);
  readonly waiting = input(false, { transform: booleanAttribute });
  readonly pressed = output<void>();
}
