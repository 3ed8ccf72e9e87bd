/*
 * Draws a fixed notice from three constants and a frame for the film, all from the app's own
 * assets. There is no request, no state and no input, so the header's skeleton is switched off for
 * good.
 */
import { Component } from '@angular/core';
import { IonCard } from '@ionic/angular/ion-card';
import { IonContent } from '@ionic/angular/ion-content';
import { FallbackPicture } from '@ui/fallback-picture';
import { PageHeader } from '@ui/page-header';

/** A sample that shows how a notice with a picture and a film looks. It asks the back-end for nothing. */
@Component({
  selector: 'app-notification-detail-1',
  imports: [FallbackPicture, IonCard, IonContent, PageHeader],
  template: `
    <app-page-header [title]="title" [showSkeleton]="false" />
    <ion-content class="zq-page">
      <ion-card class="zq-page">
        <img [appPicture]="image" alt="" />
        <div class="ion-padding">
          <h1 class="zq-title title-big">{{ title }}</h1>
          <p class="zq-subtitle subtitle">{{ subtitle }}</p>
          <div class="WYSIWYG-content">
            Guarda il video
            <iframe
              title="Video"
              width="620"
              height="349"
              src="assets/zamrin/sample-film.svg"
              allowfullscreen
            ></iframe>
          </div>
        </div>
      </ion-card>
    </ion-content>
  `,
  styles: `
    img {
      width: 100%;
    }

    h1,
    p {
      margin: 0 0 8px;
    }
  `,
  host: { class: 'ion-page' },
})
export default class Notificationdetail1Page {
  /**
   * Used twice, in the page header and as the heading on the card, so a change shows in both
   * places.
   */
  protected readonly title = 'Notification Detail';
  /**
   * A path relative to the app's base address, like that of the film in the template.
   */
  protected readonly image = 'assets/zamrin/sample-picture.svg';
  protected readonly subtitle = 'label bawah';
}
