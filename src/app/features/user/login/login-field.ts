import { Component, computed, input, model } from '@angular/core';
import { IonInput } from '@ionic/angular/ion-input';
import { IonInputPasswordToggle } from '@ionic/angular/ion-input-password-toggle';
import { AppIcon } from '@ui/app-icon';

/** The keyboard that each kind of field brings up, and what the phone may fill in by itself. */
const kinds = {
  email: { icon: 'person', type: 'email', autocomplete: 'username' },
  username: { icon: 'person', type: 'text', autocomplete: 'username' },
  phone: { icon: 'call', type: 'tel', autocomplete: 'tel-national' },
  password: { icon: 'key', type: 'password', autocomplete: 'current-password' },
} as const;

/** A field of the forms by which users sign in: `<app-login-field kind="email" label="Email" [(text)]="email" />` */
@Component({
  selector: 'app-login-field',
  imports: [AppIcon, IonInput, IonInputPasswordToggle],
  template: `
    <ion-input
      class="zq-card-input"
      enterkeyhint="go"
      clearInput
      [name]="kind()"
      [type]="settings().type"
      [autocomplete]="settings().autocomplete"
      [labelPlacement]="placeholder() ? 'stacked' : 'floating'"
      [placeholder]="placeholder()"
      [disabled]="disabled()"
      [value]="text()"
      (ionInput)="text.set($event.detail.value ?? '')"
      (change)="takeFilledIn($event)"
    >
      <div slot="label">{{ label() }}</div>
      <app-icon slot="start" [code]="settings().icon" />
      @if (kind() === 'password') {
        <ion-input-password-toggle slot="end" />
      }
    </ion-input>
  `,
  styleUrl: './login-field.scss',
})
export class LoginField {
  readonly kind = input.required<keyof typeof kinds>();
  readonly label = input('');
  readonly placeholder = input('');
  readonly disabled = input(false);
  readonly text = model('');

  protected readonly settings = computed(() => kinds[this.kind()]);

  /** Some browsers report what they fill in by themselves in this way only. */
  protected takeFilledIn({ target }: Event): void {
    if (target instanceof HTMLInputElement) this.text.set(target.value);
  }
}
