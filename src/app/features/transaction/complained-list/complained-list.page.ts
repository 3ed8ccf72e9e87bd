import { Component, computed } from '@angular/core';
import { RouterLink } from '@angular/router';
import { IonItem } from '@ionic/angular/ion-item';
import { IonList } from '@ionic/angular/ion-list';
import { IonListHeader } from '@ionic/angular/ion-list-header';
import { IonRouterLink } from '@ionic/angular/ion-router-link';
import { uiTexts } from '@core/client/ui-texts';
import { toList } from '@core/data/json';
import { Described, localized } from '@core/data/localized';
import { Id } from '@core/data/records';
import { PageFrame } from '@ui/page-frame';
import { ComplaintPage } from '../complaint-page';

interface ProblemsAnswer {
  result?: string;
  problem_list?: (Described & { id: Id })[];
}

/** What can be wrong with an order. Each problem leads to the form of a complaint. */
@Component({
  selector: 'app-complained-list',
  imports: [IonItem, IonList, IonListHeader, IonRouterLink, PageFrame, RouterLink],
  template: `
    <app-page-frame [page]="this" [refresh]="false">
      <ng-template #content>
        <ion-list class="zq-page-list" lines="full">
          <ion-list-header>{{ texts().ui_text_choose_one_problem_list }}</ion-list-header>
          @for (problem of problems(); track problem.id) {
            <ion-item class="zq-page-item" button detail [routerLink]="['/complained-solution', problem.id]">
              <p>{{ localized(problem, languageProvider.default_language()) }}</p>
            </ion-item>
          }
        </ion-list>
      </ng-template>
    </app-page-frame>
  `,
})
export default class ComplainedListPage extends ComplaintPage<ProblemsAnswer> {
  protected readonly ask = () => this.services.getWithToken<ProblemsAnswer>('get_complain_problem');
  protected readonly localized = localized;

  protected readonly texts = uiTexts({
    title: ['Problem List', 'ui_texts_complain_problem', 'title_problem_list'],
    ui_text_choose_one_problem_list: ['Choose one problem from the list below', 'ui_texts_complain_problem'],
  });
  readonly title = computed(() => this.texts().title);
  protected readonly problems = computed(() => toList(this.told()?.problem_list));
}
