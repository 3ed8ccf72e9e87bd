/*
 * Shows a reservation's state as a small coloured label. One required boolean picks both the
 * colour and the wording, so the two can't disagree: true gives 'success' with the approved text,
 * false gives 'warning' with the other.
 */
import { Component, input } from '@angular/core';
import { IonBadge } from '@ionic/angular/ion-badge';
import { uiTexts } from '@core/client/ui-texts';

/** Whether the client has confirmed a reservation. */
@Component({
  selector: 'app-approval-badge',
  imports: [IonBadge],
  template: `
    <ion-badge mode="ios" class="badge-status" [color]="isApproved() ? 'success' : 'warning'">
      {{ isApproved() ? texts().text_approved : texts().text_not_approved }}
    </ion-badge>
  `,
})
export class ApprovalBadge {
  readonly isApproved = input.required<boolean>();

  protected readonly texts = uiTexts({
    text_approved: ['APPROVED', 'ui_texts_online_reservation'],
    text_not_approved: ['NOT APPROVED', 'ui_texts_online_reservation'],
  });
}
