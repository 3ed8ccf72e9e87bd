import { Component, input } from '@angular/core';
import { RouterLink } from '@angular/router';
import { IonCard } from '@ionic/angular/ion-card';
import { IonItem } from '@ionic/angular/ion-item';
import { IonRouterLink } from '@ionic/angular/ion-router-link';
import { FallbackPicture } from './fallback-picture';

/**
 * An entry of a list: its picture, and beside it what is put inside. What is marked `corner` lies in the
 * picture's upper corner. A page may set `--picture-width`, `--picture-height` and `--picture-fit`; with the
 * class `bare`, the picture has no card around it.
 */
@Component({
  selector: 'app-picture-row',
  imports: [FallbackPicture, IonCard, IonItem, IonRouterLink, RouterLink],
  template: `
    <ion-item class="zq-page-item" [button]="button()" [detail]="false" [routerLink]="link()">
      <ion-card class="zq-card">
        <ng-content select="[corner]" />
        <img [appPicture]="picture()" alt="" loading="lazy" decoding="async" />
      </ion-card>
      <div>
        @if (title()) {
          <h2 class="zq-page-title title two-lines">{{ title() }}</h2>
        }
        <ng-content />
      </div>
    </ion-item>
  `,
  styles: `
    :host {
      display: block;
    }

    ion-card {
      flex: none;
      width: var(--picture-width, 33%);
      margin: 12px 16px 12px 0;
    }

    @container app (width < 12rem) {
      ion-card {
        width: 28%;
        margin-inline-end: 8px;
      }

      ::ng-deep [corner] {
        font-size: 18px;
      }
    }

    img {
      height: var(--picture-height, 15vmax);
      object-fit: var(--picture-fit, cover);
    }

    ::ng-deep [corner] {
      position: absolute;
      z-index: 1;
      top: 6px;
      inset-inline-start: 6px;
    }

    div {
      flex: 1;
      min-width: 0;
      padding-block: 12px;
      overflow-wrap: anywhere;
    }

    h2 {
      margin: 0 0 4px;
    }

    :host(.bare) ion-card {
      border-radius: 0;
      background: none;
      box-shadow: none;
    }
  `,
})
export class PictureRow {
  readonly picture = input<string | null>();
  /** Without one, the page itself opens what was tapped. */
  readonly link = input<unknown[]>();
  /** Whether a tap opens anything */
  readonly button = input(true);
  /** In two lines at most. */
  readonly title = input<string>();
}
