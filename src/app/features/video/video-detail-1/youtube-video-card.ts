/*
 * Draws a film's picture with a play button over it, and starts the film through FuncProvider when
 * the button is pressed. Whether there is a link decides the look: with one there is a button,
 * without one the picture is darkened and a notice takes the button's place. An option of the
 * client decides how the film is opened.
 */
import { Component, inject, input } from '@angular/core';
import { IonCard } from '@ionic/angular/ion-card';
import { FuncProvider } from '@core/actions/func-provider';
import { DataOption } from '@core/client/data-option';
import { AppIcon } from '@ui/app-icon';
import { FallbackPicture } from '@ui/fallback-picture';

/** The picture of a film that plays elsewhere: in the video application, or in a browser. */
@Component({
  selector: 'app-youtube-video-card',
  imports: [AppIcon, FallbackPicture, IonCard],
  template: `
    <ion-card class="zq-card">
      <img [class.dark]="!video_url()" [appPicture]="img()" alt="" />
      @if (video_url()) {
        <button type="button" class="middle zq-button" (click)="openVideo()">
          <app-icon code="play" />
          {{ play_btn_text() }}
        </button>
      } @else {
        <p class="middle">Video link not found</p>
      }
    </ion-card>
  `,
  styles: `
    img {
      min-height: 50vmin;
      max-height: 50vh;
      object-fit: cover;
    }

    .dark {
      filter: brightness(0.25);
    }

    .middle {
      margin: 0;
      font-size: 1.125rem;
      font-weight: 700;
    }

    button.middle {
      display: flex;
      align-items: center;
      gap: 8px;
      padding: 14px 24px;
    }

    @supports (color: color-mix(in srgb, red, red)) {
      button.middle {
        background: color-mix(in srgb, var(--ion-color-primary) 70%, transparent);
      }
    }

    /* The picture behind it is dark in every theme. */
    p {
      color: white;
      opacity: 0.7;
    }
  `,
})
export class YoutubeVideoCardComponent {
  readonly img = input<string>();
  /**
   * Undefined and the empty string are treated alike: both count as no link.
   */
  readonly video_url = input<string>();
  readonly play_btn_text = input('');

  private readonly dataOption = inject(DataOption);
  private readonly funcProvider = inject(FuncProvider);

  /**
   * Only the button calls this, and the button exists only while video_url is truthy, so there is
   * no check for an empty link here.
   */
  protected openVideo(): void {
    const url = this.video_url();
    // The two actions expect the link under different names: open_url takes it as url,
    // youtube_video_play as videoUrl. Swapping the action means changing the key with it.
    this.funcProvider.execFunction(
      this.dataOption.isOn('browser_tab_enabled')
        ? { action: 'open_url', data: { url, hide_url: 'YES' } }
        : { action: 'youtube_video_play', data: { videoUrl: url } },
    );
  }
}
