import { Component, inject } from '@angular/core';
import { AppData } from '@core/client/app-data';

/** What stands in the place of a list without entries. */
@Component({
  selector: 'app-empty-state',
  template: `
    <div class="middle">
      <img src="assets/zamrin/empty.svg" alt="" />
      <br />
      <span class="zq-title bold">{{ appData.ui_text_empty_text() }}</span>
    </div>
  `,
  styles: `
    img {
      width: min(60vw, 280px);
    }
  `,
})
export class EmptyState {
  protected readonly appData = inject(AppData);
}
