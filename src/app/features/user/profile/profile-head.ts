/*
 * Draws the same picture twice, once as a plain image and once inside a button, above the name as
 * a first-level heading. The parent decides with a single text whether the button works, and hears
 * of presses through an output.
 */
import { Component, input, output } from '@angular/core';
import { IonCard } from '@ionic/angular/ion-card';
import { FallbackPicture } from '@ui/fallback-picture';

/** Who the profile is about. The picture can be pressed where it is said what for. */
@Component({
  selector: 'app-profile-head',
  imports: [FallbackPicture, IonCard],
  template: `
    <ion-card class="zq-card">
      <div class="frame">
        <img class="background" [appPicture]="picture()" [fallback]="placeholder" alt="" />
        <button
          type="button"
          [disabled]="!action()"
          [attr.aria-label]="action()"
          [attr.aria-hidden]="!action() || null"
          (click)="pressed.emit()"
        >
          <img [appPicture]="picture()" [fallback]="placeholder" alt="" />
        </button>
      </div>
      <h1 class="zq-card-title">{{ name() }}</h1>
    </ion-card>
  `,
  styleUrl: './profile-head.scss',
})
export class ProfileHead {
  readonly name = input.required<string>();
  readonly picture = input<string>();
  /**
   * Both label and switch: while it is missing or empty, the button is disabled and hidden from
   * screen readers, so pressed does not fire.
   */
  readonly action = input<string>();
  readonly pressed = output<void>();

  protected readonly placeholder = 'assets/zamrin/placeholder-user.png';
}
