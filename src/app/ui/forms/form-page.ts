import { Component, input } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import { PageHeader } from '../page-header';

/** A page that is there to be filled in: it leads back, and mostly says its title in large letters once more. */
@Component({
  selector: 'app-form-page',
  imports: [IonContent, PageHeader],
  template: `
    <app-page-header
      [title]="title()"
      [showSkeleton]="false"
      [showBackButton]="true"
      [showMenuButton]="false"
      [hasCart]="false"
    />
    <ion-content class="zq-page ion-padding">
      <div class="reading">
        @if (heading() ?? title(); as heading) {
          <h1 class="zq-page-title">{{ heading }}</h1>
        }
        @if (subtitle()) {
          <p class="zq-page-subtitle">{{ subtitle() }}</p>
        }
        <div class="form"><ng-content /></div>
      </div>
    </ion-content>
  `,
  host: { class: 'ion-page' },
  styles: `
    h1,
    p {
      text-align: center;
    }

    .form {
      margin-top: 24px;
    }
  `,
})
export class FormPage {
  readonly title = input.required<string>();
  /** The large letters, where they aren't the title's; an empty text leaves them out. */
  readonly heading = input<string>();
  readonly subtitle = input('');
}
