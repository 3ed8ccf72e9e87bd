import { Directive, inject, linkedSignal, signal, Signal } from '@angular/core';
import { ApiService } from '@core/backend/api-service';
import { Id } from '@core/data/records';
import { HandOver } from '@core/navigation/hand-over';
import { ContentPage } from '@core/pages/content-page';

/** What a buyer has told about an order, as far as the list shows it. */
export interface Complaint {
  id: Id;
  code: string;
  created_at: string;
  status: string;
}

export const complaintColors = { Open: 'warning', Closed: 'success' };

/** A page on the road of a complaint. What the back-end refuses to tell changes nothing. */
@Directive()
export abstract class ComplaintPage<Answer extends { result?: string }> extends ContentPage<Answer> {
  protected readonly handOver = inject(HandOver);
  protected readonly services = inject(ApiService);

  protected override readonly keepsCopy = false;
  protected override readonly about = ['result'] as const;
  override readonly showBackButton = signal(true).asReadonly();
  override readonly showSkeleton: Signal<boolean> = signal(false);

  /** Guests come from an order of their own. */
  protected override needsUser(): boolean {
    return !this.handOver.transComplainedData().transId;
  }

  protected abstract readonly ask: () => Promise<Answer>;

  /** The newest answer that has told something. */
  protected readonly told = linkedSignal<Answer | undefined, Answer | undefined>({
    source: this.answer,
    computation: (answer, before) => (answer && answer.result !== 'success' ? before?.value : answer),
  });

  /** Whatever comes is an answer, and ends the waiting. */
  protected override async request(): Promise<Answer> {
    const answer = await this.ask();
    return { ...answer, result: answer?.result ?? '' };
  }
}
