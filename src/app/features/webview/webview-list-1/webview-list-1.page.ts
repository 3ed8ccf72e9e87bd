/*
 * Lists the titles of a term's posts and opens the web address of the tapped one directly, without
 * a detail page in between. TermListPage supplies the entries and the action runner, and ListPage
 * draws the frame around them.
 */
import { Component } from '@angular/core';
import { IonItem } from '@ionic/angular/ion-item';
import { IonLabel } from '@ionic/angular/ion-label';
import { getPostMeta } from '@core/data/meta';
import { ContentPost } from '@core/data/records';
import { TermListPage } from '@core/pages/term-list-page';
import { EntryTemplate, ListPage } from '@ui/list-page';
import { Bar } from '@ui/skeleton';

/** The titles of web pages elsewhere, which open on top of the application. */
@Component({
  selector: 'app-webview-list-1',
  imports: [EntryTemplate, IonItem, IonLabel, ListPage],
  template: `
    <app-list-page [page]="this" [bars]="bars">
      <ng-template [appEntry]="details()" let-post>
        <ion-item class="zq-page-item" button (click)="open(post)">
          <ion-label class="zq-page-title title ion-text-wrap">{{ post.title }}</ion-label>
        </ion-item>
      </ng-template>
    </app-list-page>
  `,
})
export default class Webviewlist1Page extends TermListPage {
  protected readonly bars: Bar[] = [['100%', '24px'], 'gap', ['100%', '24px']];

  /**
   * The address comes from the url meta of the tapped post. A post without that meta still runs
   * the action, with an empty string as its url.
   */
  protected open({ post_meta }: ContentPost): void {
    const url = getPostMeta(post_meta, 'url') ?? '';
    this.execFunction({ action: 'open_url', data: { url, hide_url: 'YES' } });
  }
}
