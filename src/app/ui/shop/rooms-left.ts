import { Component, computed, input } from '@angular/core';
import { amount } from '@core/shop/product';
import { RoomMaster } from '@core/shop/stay';

/** How many rooms are left, as a warning when they are few. Nothing where nobody counts them. */
@Component({
  selector: 'app-rooms-left',
  template: `
    @if (count() !== undefined) {
      <span class="subtitle" [class.zq-card-danger]="isNearlyFull()">{{ count() }} {{ text() }}</span>
    }
  `,
  styles: `
    span {
      display: block;
    }
  `,
})
export class RoomsLeft {
  readonly room = input.required<RoomMaster | null | undefined>();
  readonly text = input.required<string>();

  protected readonly count = computed(() => amount(this.room()?.available_room_count));
  protected readonly isNearlyFull = computed(() => Number(this.count()) < 10);
}
