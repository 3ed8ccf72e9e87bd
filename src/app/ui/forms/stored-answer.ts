import { booleanAttribute, Component, computed, input } from '@angular/core';
import { FieldType } from '@core/forms/field';
import { showAnswer } from '@core/forms/field-values';
import { FallbackPicture } from '../fallback-picture';
import { Stars } from '../stars';
import { ViewerPicture } from '../viewer-picture';

/** What a user has answered to a field, shown as what it is. */
@Component({
  selector: 'app-stored-answer',
  imports: [FallbackPicture, Stars, ViewerPicture],
  template: `
    @if (text() && type() === 'image') {
      @if (still()) {
        <img [appPicture]="text()" [fallback]="noPicture" alt="" />
      } @else {
        <app-viewer-picture [pictures]="[text()]" [fallback]="noPicture" />
      }
    } @else if (text() && type() === 'rating') {
      <app-stars class="large" readonly [value]="+text()" />
    } @else {
      {{ text() }}
    }
  `,
  styles: `
    :host {
      overflow-wrap: anywhere;
      white-space: pre-line;
      --picture-height: 20vh;
      --picture-fit: contain;
    }

    img {
      display: block;
      height: 20vh;
      max-width: 100%;
    }
  `,
})
export class StoredAnswer {
  readonly type = input.required<FieldType>();
  readonly answer = input.required<unknown>();
  /** Where a tap on a picture has another meaning than opening it. */
  readonly still = input(false, { transform: booleanAttribute });

  protected readonly text = computed(() => showAnswer(this.type(), this.answer()));
  protected readonly noPicture = 'assets/zamrin/placeholder-upload-image.png';
}
