import { Component, input, model, output } from '@angular/core';
import { IonSearchbar } from '@ionic/angular/ion-searchbar';

/** A search bar that asks when the user is done: with the search key of the keyboard. */
@Component({
  selector: 'app-search-field',
  imports: [IonSearchbar],
  template: `
    <ion-searchbar
      class="zq-input"
      mode="ios"
      animated
      inputmode="search"
      enterkeyhint="search"
      [placeholder]="placeholder()"
      [value]="text()"
      (ionInput)="text.set($event.detail.value ?? '')"
      (keydown.enter)="searched.emit()"
    />
  `,
})
export class SearchField {
  readonly placeholder = input('');
  readonly text = model<string>();
  readonly searched = output<void>();
}
