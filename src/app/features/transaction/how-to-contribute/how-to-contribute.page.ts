/*
 * Shows instructions for buying an item from somebody else's wishlist in a text window, taking
 * them from the options or else from the text below.
 */
import { Component, computed, inject } from '@angular/core';
import { AppData } from '@core/client/app-data';
import { DataOption } from '@core/client/data-option';
import { TextWindow } from '@ui/text-window';

const instruction = `
<p>1. Please buy the item according the wishlist.</p>
<p>2. Send it to the owner.</p>
<p>* Please note that invalid transaction receipt will be ignored.</p>`;

/** What to do for somebody else's wish. */
@Component({
  selector: 'app-how-to-contribute',
  imports: [TextWindow],
  template: `
    <app-text-window heading="How to Contribute" [title]="appData.alert_button_cancel()" [html]="content()" />
  `,
})
export default class HowToContributePage {
  private readonly options = inject(DataOption);
  protected readonly appData = inject(AppData);
  /**
   * The || lets an empty option fall back too, so the window isn't left blank when the instruction
   * is set to ''.
   */
  protected readonly content = computed(
    () => this.options.getOption('how_to_contribute_instruction') || instruction,
  );
}
