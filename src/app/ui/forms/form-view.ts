import { booleanAttribute, Component, computed, inject, input, output } from '@angular/core';
import { DescribedForm } from '@core/forms/described-form';
import { Alerts } from '@core/overlays/alerts';
import { FormField } from './form-field';
import { SubmitButton } from './submit-button';

/**
 * A described form. What the tag holds stands between the fields and the button:
 *
 *     <app-form [form]="form" title="Please fill this form" button="Send" (submitted)="submitForm()" />
 */
@Component({
  selector: 'app-form',
  imports: [FormField, SubmitButton],
  template: `
    <form novalidate (submit)="submit($event)" (keydown.enter)="pressed($event)">
      @if (title()) {
        <h2 class="zq-page-listHeader">{{ title() }}</h2>
      }
      <!-- What is on its way can't be changed any more. -->
      <div [inert]="form().submitProgress()">
        <!-- By place: a field keeps its control, and the user's finger in it, when the list is loaded anew. -->
        @for (field of form().shownFields(); track $index) {
          <app-form-field [form]="form()" [field]="field" />
        }
      </div>
      <ng-content />
      @if (button()) {
        <app-submit-button
          [text]="button()"
          [isComplete]="canSubmit()"
          [isSending]="form().submitProgress()"
        />
      }
    </form>
  `,
  styles: `
    [inert] {
      opacity: 0.6;
    }
  `,
})
export class FormView {
  readonly form = input.required<DescribedForm>();
  readonly title = input('');
  /** Left out where the page has a button elsewhere. */
  readonly button = input('');
  /** Whether the return key leaves the form alone: what a client asks may well be half filled then. */
  readonly byButton = input(false, { transform: booleanAttribute });
  /** What the button waits for besides the form itself */
  readonly isReady = input(true);
  readonly submitted = output<void>();

  private readonly alerts = inject(Alerts);

  protected readonly canSubmit = computed(() => this.isReady() && this.form().isComplete());

  protected pressed(event: Event): void {
    if (this.byButton() && event.target instanceof HTMLInputElement) event.preventDefault();
  }

  protected submit(event: Event): void {
    event.preventDefault();
    if (this.alerts.isOpen) return; // the second half of a double tap
    if (this.canSubmit() && !this.form().submitProgress()) this.submitted.emit();
  }
}
