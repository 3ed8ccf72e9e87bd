import { Component } from '@angular/core';
import { uiTexts } from '@core/client/ui-texts';

/** Stands in the place of what a section doesn't hold yet. */
@Component({
  selector: 'app-empty-note',
  template: `
    {{ texts().text_empty }}
  `,
  host: { class: 'zq-subtitle' },
  styles: `
    :host {
      display: grid;
      place-content: center;
      min-height: min(45vw, 200px);
      padding: 16px;
      text-align: center;
    }
  `,
})
export class EmptyNote {
  protected readonly texts = uiTexts({
    text_empty: ['This section is currently empty or being filled.', 'ui_texts_home'],
  });
}
