/*
 * Shows the client's terms of registration, taken from the option `register_tnc`, as HTML in a
 * text window under a translatable title.
 */
import { Component, computed, inject } from '@angular/core';
import { DataOption } from '@core/client/data-option';
import { uiTexts } from '@core/client/ui-texts';
import { TextWindow } from '@ui/text-window';

/** The terms that users accept by registering. */
@Component({
  selector: 'app-registration-tnc',
  imports: [TextWindow],
  template: `
    <app-text-window [title]="texts().text_registration_tnc_title" [html]="content()" />
  `,
})
export default class RegistrationTncPage {
  private readonly dataOption = inject(DataOption);

  /**
   * The same key and default also stand in registerTexts, so a new wording has to be entered in
   * both.
   */
  protected readonly texts = uiTexts({
    text_registration_tnc_title: ['Terms and Conditions', 'ui_texts_register'],
  });
  protected readonly content = computed(() => this.dataOption.getOption('register_tnc'));
}
