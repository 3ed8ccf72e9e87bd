import { Component, computed, signal } from '@angular/core';
import { IonItem } from '@ionic/angular/ion-item';
import { IonListHeader } from '@ionic/angular/ion-list-header';
import { IonRadio } from '@ionic/angular/ion-radio';
import { patience } from '@core/backend/saved-answers';
import { uiTexts } from '@core/client/ui-texts';
import { toList } from '@core/data/json';
import { Described, localized } from '@core/data/localized';
import { OneAtATime } from '@core/data/one-at-a-time';
import { Id } from '@core/data/records';
import { formTexts } from '@core/forms/form-texts';
import { noComplainedOrder } from '@core/navigation/hand-over';
import { FieldFrame } from '@ui/forms/field-frame';
import { PictureField } from '@ui/forms/picture-field';
import { RadioGroup } from '@ui/forms/radio-group';
import { SubmitButton } from '@ui/forms/submit-button';
import { TextField } from '@ui/forms/text-field';
import { PageFrame } from '@ui/page-frame';
import { ComplaintPage } from '../complaint-page';

interface SolutionsAnswer {
  result?: string;
  solution_list?: (Described & { id: Id })[];
}

/** The form of a complaint: what would help, what has happened, and a picture of it. */
@Component({
  selector: 'app-complained-solution',
  imports: [
    FieldFrame,
    IonItem,
    IonListHeader,
    IonRadio,
    PageFrame,
    PictureField,
    RadioGroup,
    SubmitButton,
    TextField,
  ],
  templateUrl: './complained-solution.page.html',
  styleUrl: './complained-solution.page.scss',
})
export default class ComplainedSolutionPage extends ComplaintPage<SolutionsAnswer> {
  protected readonly ask = () =>
    this.services.getWithToken<SolutionsAnswer>('get_complain_solution', { id: this.id });
  protected readonly localized = localized;

  protected readonly texts = uiTexts({
    ...formTexts,
    title_complained_reason: ['Complained Reason', 'ui_texts_complain_problem'],
    ui_text_choose_solution: [
      'Choose one of the reason below and input your problem in the message box',
      'ui_texts_transactions',
    ],
    ui_text_complaint_message: ['Message', 'ui_texts_transactions'],
    ui_text_image_complain: ['Image', 'ui_texts_transactions'],
    ui_text_submit_complain_button: ['Submit Complaint', 'ui_texts_transactions'],
    ui_text_title_submit_complain: ['Complaint Submission', 'ui_texts_transactions'],
    ui_text_message_submit_complain_success: [
      'Your complaint has been successfully submitted.',
      'ui_texts_transactions',
    ],
    ui_text_message_submit_complain_failed: [
      'Your complaint has failed to be submitted. Please try again.',
      'ui_texts_transactions',
    ],
    ui_text_message_submit_complain_unfinished: [
      'Cannot submit this complaint. You still have unresolved complaint submission.',
      'ui_texts_transactions',
    ],
  });
  readonly title = computed(() => this.texts().title_complained_reason);
  protected readonly solutions = computed(() => toList(this.told()?.solution_list));
  /** Whether the solutions are there, or nobody should wait for them any longer. What is below them comes then. */
  protected readonly hasLoaded = signal(false);
  readonly isWorking = computed(() => !this.hasLoaded());

  /** The complaint stays with the order that it was begun for. */
  private readonly order = this.handOver.transComplainedData();
  protected readonly selectedSolution = signal<Id | undefined>(undefined);
  protected readonly message = signal('');
  protected readonly imageData = signal('');
  protected readonly isComplete = computed(
    () => this.selectedSolution() !== undefined && this.message() !== '',
  );
  protected readonly sending = new OneAtATime();

  protected override async load(): Promise<void> {
    await Promise.race([super.load(), patience()]);
    this.hasLoaded.set(true);
  }

  protected async submit(event: Event): Promise<void> {
    event.preventDefault();
    if (!this.isComplete()) return;
    await this.sending.run(async () => {
      const asker = this.newAsker();
      const outcome = await this.send();
      const texts = this.texts();
      const goesOn = await asker.tell({
        header: texts.ui_text_title_submit_complain,
        message: texts[`ui_text_message_submit_complain_${outcome}`],
      });
      if (goesOn && outcome !== 'failed') await this.returnToOrder();
    });
  }

  private async send(): Promise<'success' | 'failed' | 'unfinished'> {
    const body = {
      order_id: this.order.orderId,
      company_user_id: (await this.userData.getUser())?.id ?? '',
      product_id: this.order.producId,
      solution_id: this.selectedSolution(),
      complain_message: this.message(),
      image_evidence: this.imageData(),
    };
    const answer = await this.services
      .postWithToken<{ result?: string } | null>('submit_transaction_complain', body)
      .catch(() => undefined);
    if (answer?.result === 'not_finished') return 'unfinished';
    return answer?.result && answer.result !== 'error' ? 'success' : 'failed';
  }

  private async returnToOrder(): Promise<void> {
    const { transId } = this.order;
    this.handOver.transComplainedData.set(noComplainedOrder);
    const page = transId ? { url: 'transaction-detail', id: transId } : { url: 'transaction-list' };
    await this.pageNavProvider.returnTo(page);
  }
}
