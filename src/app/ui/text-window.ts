import { Component, input } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import { RichText } from './rich-text';
import { WindowHeader } from './window-header';

/** A modal with a text of the client's to read: its title closes it. What is put inside stands below the text. */
@Component({
  selector: 'app-text-window',
  imports: [IonContent, RichText, WindowHeader],
  template: `
    <app-window-header [title]="title()" />
    <ion-content class="zq-page ion-padding">
      @if (heading()) {
        <h1 class="zq-title title-big">{{ heading() }}</h1>
      }
      <app-rich-text [html]="html()" />
      <ng-content />
    </ion-content>
  `,
  styles: `
    h1 {
      margin: 0 0 12px;
    }

    app-rich-text {
      hyphens: auto;
      text-align: justify;
    }
  `,
  host: { class: 'ion-page' },
})
export class TextWindow {
  readonly title = input('');
  readonly heading = input('');
  readonly html = input<string>();
}
