import { Component, input } from '@angular/core';
import { RouterLink } from '@angular/router';
import { IonRouterLinkWithHref } from '@ionic/angular/ion-router-link';
import { Link } from './links';
import { MoreLink } from './more-link';

/** The title of a section, and beside it the way to the rest. */
@Component({
  selector: 'app-section-title',
  imports: [IonRouterLinkWithHref, MoreLink, RouterLink],
  template: `
    <h2 class="zq-title title-big">
      @if (link()) {
        <a [routerLink]="link()">{{ title() }}</a>
      } @else {
        {{ title() }}
      }
    </h2>
    @if (more()) {
      <app-more-link [link]="more()" />
    }
  `,
  host: { class: 'slide-title-row' },
  styles: `
    :host {
      display: flex;
      flex-wrap: wrap;
      column-gap: 16px;
      min-height: 44px;
      padding-inline: 8px;
    }

    h2 {
      flex: 1 1 min-content;
      min-width: 0;
      margin: 8px 0;
      overflow-wrap: break-word;
    }

    a {
      color: inherit;
      text-decoration: none;
    }
  `,
})
export class SectionTitle {
  readonly title = input.required<string>();
  /** Where the title itself leads. */
  readonly link = input<Link>();
  readonly more = input<Link>();
}
