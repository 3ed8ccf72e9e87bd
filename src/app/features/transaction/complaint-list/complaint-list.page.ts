/*
 * Lists the complaints about one order, each linked to its detail page, with a button above for
 * adding another. The page's id is that of the order, not of a complaint, and ask sends it as
 * trans_id. Answers reach the list through told, so a refused request leaves the earlier list
 * standing. The button goes by way of the shared hand-over, which must not carry over what was
 * gathered for a different order.
 */
import { Component, computed } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonList } from '@ionic/angular/ion-list';
import { uiTexts } from '@core/client/ui-texts';
import { toList } from '@core/data/json';
import { noComplainedOrder } from '@core/navigation/hand-over';
import { AppIcon } from '@ui/app-icon';
import { RecordRow } from '@ui/orders/record-row';
import { StatusBadge } from '@ui/orders/status-badge';
import { PageFrame } from '@ui/page-frame';
import { Complaint, complaintColors, ComplaintPage } from '../complaint-page';

/**
 * Rows need no more than the fields of Complaint; the detail page asks for the rest by the
 * complaint's id.
 */
interface ComplaintsAnswer {
  result?: string;
  complain_list?: Complaint[];
}

/** The complaints about an order, and the way to a new one. */
@Component({
  selector: 'app-complaint-list',
  imports: [AppIcon, IonButton, IonList, PageFrame, RecordRow, StatusBadge],
  template: `
    <app-page-frame [page]="this" [refresh]="false">
      <ng-template #content>
        <ion-button expand="block" color="primary" [disabled]="showSkeleton()" (click)="addComplaint()">
          <app-icon slot="start" code="add" />
          {{ texts().ui_text_add_complain }}
        </ion-button>
        <ion-list class="zq-page-list">
          @for (complaint of complaints(); track complaint.id) {
            <app-record-row
              [link]="['/complaint-detail', complaint.id]"
              [date]="complaint.created_at"
              [code]="complaint.code"
            >
              <p>
                <span class="zq-content">{{ texts().ui_text_complaint_status }}</span>
                <app-status-badge [status]="complaint.status" [colors]="colors" />
              </p>
            </app-record-row>
          }
        </ion-list>
      </ng-template>
    </app-page-frame>
  `,
  styles: `
    ion-button {
      margin: 16px;
    }

    p {
      display: flex;
      align-items: center;
      justify-content: space-between;
      margin: 0;
    }
  `,
})
export default class ComplaintListPage extends ComplaintPage<ComplaintsAnswer> {
  protected readonly ask = () =>
    this.services.getWithToken<ComplaintsAnswer>('get_complaint_list', { trans_id: this.id });
  protected readonly colors = complaintColors;

  protected readonly texts = uiTexts({
    title: ['Complaint List', 'ui_texts_complain_problem', 'title_complaint_list'],
    ui_text_complaint_status: ['Status', 'ui_texts_transactions'],
    ui_text_add_complain: ['Add New Complaint', 'ui_texts_transactions'],
  });
  readonly title = computed(() => this.texts().title);
  /**
   * The button for a new complaint is disabled by the same signal, so it can't be used until the
   * waiting is over.
   */
  override readonly showSkeleton = this.isWaiting;
  protected readonly complaints = computed(() => toList(this.told()?.complain_list));

  /** Another order may have been looked at since. */
  protected addComplaint(): void {
    // The hand-over is shared between pages, so what it holds may belong to an order other than
    // the one listed here.
    const { transId } = this.handOver.transComplainedData();
    // With id 15 on this page and 12 in the hand-over, the data is reset; with 15 in both, it is
    // kept and the user can go on with it. The reset has to come before the next page is pushed,
    // so that page starts from the right state.
    if (transId !== this.id) this.handOver.transComplainedData.set(noComplainedOrder);
    this.execFunction({ action: 'push_page', data: { url: 'complained-list' } });
  }
}
