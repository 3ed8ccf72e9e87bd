import { Component, input } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import { RichText } from '@ui/rich-text';
import { WindowHeader } from '@ui/window-header';

/** A modal with a text of the client's to read: its title closes it. */
@Component({
  selector: 'app-text-window',
  imports: [IonContent, RichText, WindowHeader],
  template: `
    <app-window-header [title]="title()" />
    <ion-content class="zq-page ion-padding"><app-rich-text [html]="html()" /></ion-content>
  `,
  styles: `
    app-rich-text {
      hyphens: auto;
      text-align: justify;
    }
  `,
  host: { class: 'ion-page' },
})
export class TextWindow {
  readonly title = input('');
  readonly html = input<string>();
}
