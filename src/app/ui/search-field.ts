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
      (keydown.enter)="search($event)"
    />
  `,
  // The kit places its icon for smaller letters.
  styles: `
    @container app (width < 19rem) {
      ion-searchbar ::ng-deep .searchbar-input-container .searchbar-input {
        padding-inline-start: 40px !important;
        font-size: 22px;
      }

      ion-searchbar ::ng-deep .searchbar-input-container .searchbar-search-icon {
        width: 26px;
        margin-inline-start: 0 !important;
      }
    }
  `,
})
export class SearchField {
  readonly placeholder = input('');
  readonly text = model<string>();
  readonly searched = output<void>();

  /**
   * The keyboard makes way for the results, unless the key has only pressed the cross, or ended a composed word: then
   * it has the code 229. `isComposing` doesn't tell, since Android's keyboards compose every word.
   */
  protected search(event: Event): void {
    const { target, keyCode } = event as KeyboardEvent;
    if (target instanceof HTMLInputElement && keyCode !== 229) target.blur();
    this.searched.emit();
  }
}
