/*
 * Shows the signed-in user's picture across the whole page under a header for going back. It takes
 * no input: the user comes straight from UserData, and the picture from that user's metas.
 */
import { Component, computed, inject } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import { uiTexts } from '@core/client/ui-texts';
import { getPostMeta } from '@core/data/meta';
import { UserData } from '@core/user/user-data';
import { FallbackPicture } from '@ui/fallback-picture';
import { WindowHeader } from '@ui/window-header';

/** The picture of whoever is signed in, on its own. */
@Component({
  selector: 'app-view-profile-image',
  imports: [FallbackPicture, IonContent, WindowHeader],
  template: `
    <app-window-header [title]="texts().header_text_back" />
    <ion-content class="zq-page" [scrollY]="false">
      @if (user(); as user) {
        <img
          fallback="assets/zamrin/placeholder-user.png"
          [alt]="user.username"
          [appPicture]="profile_pic()"
        />
      }
    </ion-content>
  `,
  styles: `
    img {
      width: 100%;
      height: 100%;
      object-fit: contain;
    }
  `,
  host: { class: 'ion-page' },
})
export default class ViewProfileImagePage {
  protected readonly texts = uiTexts({ header_text_back: ['Back', 'ui_texts_general'] });
  /**
   * This is the signal itself and not a copy of its value, so a picture changed elsewhere shows up
   * here too. While it holds no user, the template draws no image.
   */
  protected readonly user = inject(UserData).user;
  protected readonly profile_pic = computed(() =>
    getPostMeta(this.user()?.company_user_meta, 'u_profile_pic'),
  );
}
