/*
 * Shows a user's name and picture and turns a tap into a choice between taking a photo, browsing
 * for one and viewing the current one. A chosen picture passes from the picture source to
 * uploadProfPic, which sends it to the backend and, once that reports success, writes it into the
 * local user metas. The outcome is then told in a dialog. The whole path, from the tap to the last
 * message, is one run of the changing guard, and the upload also counts in the ProfileProgress
 * shared with the page.
 */
import { Component, computed, inject, input } from '@angular/core';
import { displayName } from '@core/account/sign-in';
import { ApiService } from '@core/backend/api-service';
import { AppData } from '@core/client/app-data';
import { uiTexts } from '@core/client/ui-texts';
import { getPostMeta } from '@core/data/meta';
import { OneAtATime } from '@core/data/one-at-a-time';
import { CompanyUser, Id } from '@core/data/records';
import { ActionSheets } from '@core/overlays/action-sheets';
import { askersHere } from '@core/overlays/asker';
import { FuncGeneral } from '@core/overlays/func-general';
import { Modals } from '@core/overlays/modals';
import { PictureSource } from '@core/overlays/picture-source';
import { UserData } from '@core/user/user-data';
import { DevicePlatform } from '@device/device-platform';
import { ProfileHead } from '../profile/profile-head';
import { ProfileProgress } from './profile-progress';

/** The user's picture and name. A tap on the picture changes it. */
@Component({
  selector: 'app-profile-picture',
  imports: [ProfileHead],
  template: `
    <app-profile-head
      [name]="username()"
      [picture]="profile_pic()"
      [action]="texts().text_upload_image_modal"
      (pressed)="showActionSheet()"
    />
  `,
})
export class ProfilePicture {
  readonly user = input.required<CompanyUser>();

  private readonly actionSheets = inject(ActionSheets);
  private readonly appData = inject(AppData);
  private readonly funcGeneral = inject(FuncGeneral);
  private readonly modals = inject(Modals);
  private readonly newAsker = askersHere();
  private readonly pictureSource = inject(PictureSource);
  private readonly platform = inject(DevicePlatform);
  private readonly services = inject(ApiService);
  private readonly userData = inject(UserData);
  private readonly changing = new OneAtATime();
  /**
   * ProfileProgress is not provided in root, so an ancestor has to provide it, as UserProfilePage
   * does; without one this component cannot be created.
   */
  private readonly progress = inject(ProfileProgress);

  protected readonly texts = uiTexts({
    edit_profile: ['Edit Profile', 'menu'],
    text_upload_image_modal: ['Upload Image', 'ui_texts_upload_image'],
    button_text_take_photo: ['Take Photo', 'ui_texts_upload_image'],
    button_text_view_profile_image: ['View profile image', 'ui_texts_upload_image'],
    button_text_browse: ['Browse Image', 'ui_texts_upload_image'],
    alert_change_picture_success_title: ['Success', 'ui_texts_profile'],
    alert_change_picture_success_content: ['Successfully saved pictured!', 'ui_texts_profile'],
    alert_change_picture_failed_title: ['Failed', 'ui_texts_profile'],
    alert_change_picture_failed_content: [
      'Failed to change picture, please check your internet connection and try again',
      'ui_texts_profile',
    ],
  });
  protected readonly username = computed(() => displayName(this.user()));
  /**
   * Derived from the input, so a new picture appears once the parent passes a user whose metas
   * have changed.
   */
  protected readonly profile_pic = computed(() =>
    getPostMeta(this.user().company_user_meta, 'u_profile_pic'),
  );

  protected showActionSheet(): Promise<void> {
    return this.changing.run(async () => {
      // Read before anything is awaited: the upload belongs to the user shown at the tap, even if
      // the input changes while the sheet is open.
      const { id } = this.user();
      if (this.platform.isPreview) return this.funcGeneral.showUnavailableFeature();
      const texts = this.texts();
      const choice = await this.actionSheets.choose<'camera' | 'view' | 'library'>({
        header: texts.text_upload_image_modal,
        choices: [
          [texts.button_text_take_photo, 'camera'],
          [texts.button_text_view_profile_image, 'view'],
          [texts.button_text_browse, 'library'],
        ],
      });
      if (choice === 'view') return this.modals.open('view-profile-image');
      // With no choice made, picture is just that falsy choice: the source is not opened and
      // nothing is uploaded.
      const picture = choice && (await this.pictureSource.openEntity(choice, 640));
      if (picture) await this.uploadProfPic(id, picture);
    });
  }

  private async uploadProfPic(id: Id, u_profile_pic: string): Promise<void> {
    // The parameter's name doubles as the meta key, here and in changeMetas: a picture 'abc' is
    // sent as the string {"u_profile_pic":"abc"}. Renaming it would change the key that is sent,
    // and profile_pic reads that same key.
    const request = { company_id: this.appData.appId, user_id: id, meta: JSON.stringify({ u_profile_pic }) };
    const asker = this.newAsker();
    // A rejected request comes back from during as undefined, so it ends in the failure message
    // below instead of an exception.
    const answer = await this.progress.during(
      this.services.postWithToken<{ success?: unknown }>('post_edit_profile', request, { type: 'post' }),
    );
    // Local metas change only after the backend has confirmed, so a failed upload leaves the old
    // picture in place.
    if (answer?.success) await this.userData.changeMetas(id, { u_profile_pic });
    const texts = this.texts();
    const [subHeader, message] = answer?.success
      ? [texts.alert_change_picture_success_title, texts.alert_change_picture_success_content]
      : [texts.alert_change_picture_failed_title, texts.alert_change_picture_failed_content];
    await asker.tell({ header: texts.edit_profile, subHeader, message });
  }
}
