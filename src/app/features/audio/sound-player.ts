import { Component, ElementRef, inject, input, signal, viewChild } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { IonButton } from '@ionic/angular/ion-button';
import { filter, skip } from 'rxjs';
import { ConnectivityProvider } from '@core/backend/connectivity-provider';
import { AppIcon } from '@ui/app-icon';
import { loadLostSound } from '@ui/load-lost-sound';

/** Plays a sound on the page. It shows where the sound is and how long, and the user may jump in it. */
@Component({
  selector: 'app-sound-player',
  imports: [AppIcon, IonButton],
  template: `
    <audio
      #sound
      preload="metadata"
      [src]="address()"
      (play)="isPlaying.set(true)"
      (pause)="isPlaying.set(false)"
      (durationchange)="measure()"
      (timeupdate)="position.set(sound.currentTime)"
    ></audio>
    <ion-button class="zq-button" [attr.aria-label]="isPlaying() ? 'Pause' : 'Play'" (click)="toggle()">
      <app-icon slot="icon-only" [code]="isPlaying() ? 'pause' : 'play'" />
    </ion-button>
    <input
      #slider
      type="range"
      aria-label="Position"
      step="any"
      [max]="length()"
      [value]="position()"
      [attr.aria-valuetext]="clock(position())"
      (input)="sound.currentTime = +slider.value"
    />
    <span class="zq-subtitle">{{ clock(position()) }}{{ length() ? ' / ' + clock(length()) : '' }}</span>
  `,
  styles: `
    :host {
      display: flex;
      align-items: center;
      gap: 12px;
    }

    ion-button {
      --border-radius: 50%;
      --padding-start: 0;
      --padding-end: 0;

      flex: none;
      min-width: 44px;
      aspect-ratio: 1;
    }

    input {
      flex: 1;
      min-width: 0;
      accent-color: var(--zq-primary);
    }

    span {
      font-size: 0.8125rem;
      font-variant-numeric: tabular-nums;
    }
  `,
})
export class SoundPlayer {
  readonly address = input.required<string>();

  protected readonly isPlaying = signal(false);
  /** In seconds */
  protected readonly position = signal(0);
  protected readonly length = signal(0);
  private readonly sound = viewChild.required<ElementRef<HTMLAudioElement>>('sound');

  constructor() {
    inject(ConnectivityProvider)
      .appIsOnline.pipe(skip(1), filter(Boolean), takeUntilDestroyed())
      .subscribe(() => loadLostSound(this.audio));
  }

  protected toggle(): void {
    if (!this.audio.paused) return this.audio.pause();
    loadLostSound(this.audio);
    // Without a network there is nothing to hear, and the button shows it.
    this.audio.play().catch(() => this.audio.pause());
  }

  /** A live sound has no end. */
  protected measure(): void {
    const { duration } = this.audio;
    this.length.set(Number.isFinite(duration) ? duration : 0);
  }

  protected clock(seconds: number): string {
    const rest = String(Math.floor(seconds % 60)).padStart(2, '0');
    return `${Math.floor(seconds / 60)}:${rest}`;
  }

  private get audio(): HTMLAudioElement {
    return this.sound().nativeElement;
  }
}
