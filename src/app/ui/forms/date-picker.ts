import { Component, computed, ElementRef, inject, input, viewChild, ViewEncapsulation } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonButtons } from '@ionic/angular/ion-buttons';
import { IonDatetime } from '@ionic/angular/ion-datetime';
import { AppData } from '@core/client/app-data';
import { dayLocale, readDay } from '@core/forms/field-values';
import { windowCloser } from '@core/overlays/window-closer';

/** The wheels of a day or a time, in a small window. It hands back what was picked. */
@Component({
  selector: 'app-date-picker',
  imports: [IonButton, IonButtons, IonDatetime],
  template: `
    <ion-datetime
      #wheels
      class="zq-datetime"
      preferWheel
      hourCycle="h23"
      [locale]="locale"
      [presentation]="presentation()"
      [max]="max"
      [hourValues]="hours()"
      [minuteValues]="minutes()"
      [value]="start()"
    >
      <ion-buttons slot="buttons">
        <ion-button (click)="close()">{{ appData.alert_button_cancel() }}</ion-button>
        <ion-button (click)="done()">{{ appData.alert_button_ok() }}</ion-button>
      </ion-buttons>
    </ion-datetime>
  `,
  // The window is the modal's own element, outside of this one.
  styles: `
    ion-modal.date-picker {
      --width: fit-content;
      --height: fit-content;
      --border-radius: 16px;
    }

    app-date-picker ion-datetime {
      --wheel-fade-background-rgb: var(--ion-background-color-rgb);
    }

    /* The wheels of a day. Narrow phones have no room for the kit's own width. */
    app-date-picker ion-datetime.datetime-prefer-wheel {
      min-width: min(350px, 100vw);
    }
  `,
  encapsulation: ViewEncapsulation.None,
})
export default class DatePicker {
  readonly presentation = input<'date' | 'time'>('date');
  readonly value = input('');
  readonly hours = input<number[]>();
  readonly minutes = input<number[]>();

  private readonly wheels = viewChild.required<unknown, ElementRef<HTMLIonDatetimeElement>>('wheels', {
    read: ElementRef,
  });
  protected readonly appData = inject(AppData);
  protected readonly close = windowCloser();
  protected readonly locale = dayLocale;
  protected readonly max = String(new Date().getFullYear() + 20);
  protected readonly start = computed(() => this.read(this.value()));

  protected async done(): Promise<void> {
    const wheels = this.wheels().nativeElement;
    await wheels.confirm();
    await this.close(this.read(String(wheels.value)));
  }

  /** The day or the time in a text, which may hold both, or neither. */
  private read(text: string): string | undefined {
    return this.presentation() === 'date' ? readDay(text) : /\d\d:\d\d/.exec(text)?.[0];
  }
}
