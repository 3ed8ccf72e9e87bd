/*
 * Shows one complaint as a card with its code, date and status, a list of facts, and a button that
 * leads to its discussion. The answer to ask passes through the base page into told, complaint
 * takes the record out of it, and rows turns that record into labelled lines. Because told keeps
 * the last successful answer, a later request that is refused leaves the shown complaint as it
 * was. Until a complaint has come, the template leaves the cards out.
 */
import { Component, computed } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { uiTexts } from '@core/client/ui-texts';
import { toText } from '@core/data/json';
import { Described, localized } from '@core/data/localized';
import { FactRow, FactRows } from '@ui/orders/fact-rows';
import { FlatCard } from '@ui/orders/flat-card';
import { StatusBadge } from '@ui/orders/status-badge';
import { PageFrame } from '@ui/page-frame';
import { Complaint, complaintColors, ComplaintPage } from '../complaint-page';

interface ComplaintAnswer {
  result?: string;
  complain?: Complaint & {
    acceptance?: string;
    rejection_reason?: string;
    complain_problem?: Described;
    complain_solution?: Described;
    complain_message?: string;
    /** The picture's address; "-" or nothing where there is none */
    image_evidence?: string;
  };
}

/**
 * The row's value is text here, so anything toText finds no text for becomes an empty string and
 * the row keeps its label.
 */
const row = (label: string, value: unknown): FactRow => ({ label, value: toText(value) ?? '' });

/** A complaint: what was wrong, what the buyer asks for, and what has become of it. */
@Component({
  selector: 'app-complaint-detail',
  imports: [FactRows, FlatCard, IonButton, PageFrame, StatusBadge],
  template: `
    <app-page-frame [page]="this">
      <ng-template #content>
        @if (complaint(); as complaint) {
          <app-flat-card class="ion-text-center">
            <h2 class="zq-price title-big">{{ complaint.code }}</h2>
            <p class="zq-subtitle">{{ complaint.created_at }}</p>
            <app-status-badge [status]="complaint.status" [colors]="colors" />
          </app-flat-card>
          <app-flat-card><app-fact-rows [rows]="rows()" /></app-flat-card>
          <app-flat-card>
            <ion-button expand="block" color="primary" (click)="openDiscussion()">
              {{ texts().text_button_complaint_discussion }}
            </ion-button>
          </app-flat-card>
        }
      </ng-template>
    </app-page-frame>
  `,
  styles: `
    h2,
    p {
      margin: 0 0 4px;
    }
  `,
})
export default class ComplaintDetailPage extends ComplaintPage<ComplaintAnswer> {
  /**
   * The base page's request calls this and fills in a missing result with '', which told then
   * treats as a refusal. Being a function, it reads id at each call and not once when the page is
   * built.
   */
  protected readonly ask = () =>
    this.services.getWithToken<ComplaintAnswer>('get_complaint_detail', { complaint_id: this.id });
  protected readonly colors = complaintColors;

  protected readonly texts = uiTexts({
    title_complaint_detail: ['Complaint Detail', 'ui_texts_transactions'],
    ui_text_complaint_acceptance: ['Acceptance', 'ui_texts_transactions'],
    ui_text_rejection_reason: ['Rejection Reason', 'ui_texts_transactions'],
    ui_text_complaint_problem: ['Problem', 'ui_texts_transactions'],
    ui_text_complaint_solution: ['Solution', 'ui_texts_transactions'],
    ui_text_complaint_message: ['Message', 'ui_texts_transactions'],
    ui_text_complaint_image_evidence: ['Image Evidence', 'ui_texts_transactions'],
    text_button_complaint_discussion: ['See Discussion', 'ui_texts_transactions'],
  });
  readonly title = computed(() => this.texts().title_complaint_detail);
  protected readonly complaint = computed(() => this.told()?.complain);

  /**
   * Without a complaint there are no rows. With one there are five, or six when acceptance is
   * exactly 'Rejected', as the reason for a rejection has its place only then.
   */
  protected readonly rows = computed((): FactRow[] => {
    const complaint = this.complaint();
    if (!complaint) return [];
    const texts = this.texts();
    const language = this.languageProvider.default_language();
    // Built ahead of the list because its value decides its kind: '-' stays a plain row of text,
    // while a value such as 'a.jpg' goes into a copy of the row that has the type 'image'.
    const evidence = row(texts.ui_text_complaint_image_evidence, complaint.image_evidence);
    return [
      row(texts.ui_text_complaint_acceptance, complaint.acceptance),
      ...(complaint.acceptance === 'Rejected'
        ? [row(texts.ui_text_rejection_reason, complaint.rejection_reason)]
        : []),
      row(texts.ui_text_complaint_problem, localized(complaint.complain_problem, language)),
      row(texts.ui_text_complaint_solution, localized(complaint.complain_solution, language)),
      row(texts.ui_text_complaint_message, complaint.complain_message),
      evidence.value === '-' ? evidence : { ...evidence, type: 'image' },
    ];
  });

  /**
   * Hands on the id this page was opened with; the discussion page uses it both to ask for the
   * thread and to send to it.
   */
  protected openDiscussion(): void {
    this.execFunction({ action: 'push_page', data: { url: 'complaint-discussion', id: this.id } });
  }
}
