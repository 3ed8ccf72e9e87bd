import { Component, input } from '@angular/core';
import { RouterLink } from '@angular/router';
import { IonRouterLinkWithHref } from '@ionic/angular/ion-router-link';
import { uiTexts } from '@core/client/ui-texts';
import { Link } from './links';

/** Leads to the page with everything that a section holds. */
@Component({
  selector: 'app-more-link',
  imports: [IonRouterLinkWithHref, RouterLink],
  template: `
    <a class="zq-subtitle" [routerLink]="link()">{{ texts().text_show_more }}</a>
  `,
  styleUrl: './more-link.scss',
})
export class MoreLink {
  readonly link = input.required<Link>();

  protected readonly texts = uiTexts({ text_show_more: ['Show More', 'ui_texts_home'] });
}
