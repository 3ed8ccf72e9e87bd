/*
 * Shows a list of posts in full, each with its title and its content as rich text. Loading and
 * paging are left to the inherited page, and this class adds just the template and the placeholder
 * bars. The rows have no link or click handler.
 */
import { Component } from '@angular/core';
import { IonItem } from '@ionic/angular/ion-item';
import { TermListPage } from '@core/pages/term-list-page';
import { EntryTemplate, ListPage } from '@ui/list-page';
import { RichText } from '@ui/rich-text';
import { textBars } from '@ui/skeleton';

/** Posts to read where they stand: none has a page of its own. */
@Component({
  selector: 'app-no-click',
  imports: [EntryTemplate, IonItem, ListPage, RichText],
  template: `
    <app-list-page [page]="this" [bars]="bars" skeletonClass="reading">
      <ng-template [appEntry]="details()" let-post>
        <ion-item class="zq-page-item">
          <article class="reading">
            <h2 class="zq-page-title title">{{ post.title }}</h2>
            <app-rich-text [html]="post.content" />
          </article>
        </ion-item>
      </ng-template>
    </app-list-page>
  `,
  styles: `
    article {
      width: 100%;
      padding-block: 16px;
    }

    h2 {
      margin: 0 0 8px;
      overflow-wrap: anywhere;
    }
  `,
})
export default class NoClickPage extends TermListPage {
  /**
   * The imported constant becomes a field because the template can't see imports.
   */
  protected readonly bars = textBars;
}
