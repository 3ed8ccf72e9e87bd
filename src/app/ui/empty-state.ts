import { Component, inject, input } from '@angular/core';
import { IonList } from '@ionic/angular/ion-list';
import { AppData } from '@core/client/app-data';
import { FallbackPicture } from './fallback-picture';

/** What stands in the place of a list without entries. */
@Component({
  selector: 'app-empty-state',
  imports: [FallbackPicture],
  template: `
    <div class="middle">
      <img [appPicture]="picture()" alt="" />
      <br />
      <span class="zq-title bold">{{ text() ?? appData.ui_text_empty_text() }}</span>
    </div>
  `,
  // A list that holds no item is none.
  host: { '[attr.role]': 'list && "listitem"' },
  styles: `
    img {
      width: min(60vw, 280px);
    }
  `,
})
export class EmptyState {
  readonly picture = input('assets/zamrin/empty.svg');
  readonly text = input<string>();

  protected readonly list = inject(IonList, { optional: true });
  protected readonly appData = inject(AppData);
}
