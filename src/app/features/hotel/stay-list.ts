import { Component, computed, input } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonToolbar } from '@ionic/angular/ion-toolbar';
import { StayPost } from '@core/shop/stay';
import { AppIcon } from '@ui/app-icon';
import { EmptyState } from '@ui/empty-state';
import { PageFrame } from '@ui/page-frame';
import { PageHeader } from '@ui/page-header';
import { Bar, Skeleton } from '@ui/skeleton';
import { StayCard } from './stay-card';
import { StayListPage } from './stay-list-page';

/** A whole page of stays, below the search that they were found by. */
@Component({
  selector: 'app-stay-list',
  imports: [AppIcon, EmptyState, IonButton, IonToolbar, PageFrame, PageHeader, Skeleton, StayCard],
  template: `
    <app-page-frame [page]="page()">
      <app-page-header
        [title]="page().title()"
        [showSkeleton]="page().showSkeleton()"
        [showBackButton]="page().showBackButton()"
        [showMenuButton]="page().showMenuButton()"
        [hasCart]="false"
      >
        <ion-button
          class="zq-headerTxt"
          [attr.aria-label]="page().texts().title_hotel_input"
          (click)="page().openHotelInput()"
        >
          <app-icon slot="icon-only" code="search" />
        </ion-button>
        <ion-toolbar class="zq-headerBg">
          <button type="button" aria-haspopup="dialog" (click)="page().openHotelInput()">
            @for (wish of wishes(); track wish.icon) {
              <span>
                <app-icon [code]="wish.icon" />
                <span class="name">{{ wish.name }}</span>
                {{ wish.value }}
              </span>
            }
          </button>
        </ion-toolbar>
      </app-page-header>
      <ng-template #skeleton>
        <app-skeleton [bars]="bars" />
        <app-skeleton [bars]="bars" />
      </ng-template>
      <ng-template #content>
        <div class="reading">
          @for (stay of page().details(); track stay.id) {
            @if (isLet(stay)) {
              <app-stay-card [stay]="stay" [link]="page().linkTo(stay)" />
            }
          } @empty {
            <app-empty-state />
          }
        </div>
      </ng-template>
    </app-page-frame>
  `,
  styles: `
    button {
      display: flex;
      flex-wrap: wrap;
      justify-content: space-between;
      gap: 4px 12px;
      width: 100%;
      min-height: 44px;
      padding: 0 16px;
      background: none;
      color: inherit;
      font: inherit;
      font-weight: 700;
    }

    span {
      display: flex;
      align-items: center;
      gap: 8px;
    }

    .name {
      position: absolute;
      width: 1px;
      height: 1px;
      overflow: hidden;
      clip-path: inset(50%);
      white-space: nowrap;
    }
  `,
})
export class StayList {
  readonly page = input.required<StayListPage>();

  protected readonly bars: Bar[] = [
    ['100%', '50vmin'],
    'gap',
    ['90%', '22px'],
    ['55%', '22px'],
    ['40%', '22px'],
    'gap',
    ['100%', '15px'],
    ['100%', '15px'],
    ['75%', '15px'],
  ];
  protected readonly wishes = computed(() => {
    const { texts, search } = this.page();
    const { text_checkin_date, label_night, label_room, label_guest } = texts();
    const { hotel_room_date, night_of_stay, room_qty, guest_count } = search();
    return [
      { icon: 'calendar', name: text_checkin_date, value: hotel_room_date },
      { icon: 'moon', name: label_night, value: night_of_stay },
      { icon: 'bed', name: label_room, value: room_qty },
      { icon: 'man', name: label_guest, value: guest_count },
    ];
  });

  protected isLet({ hotel_room_master }: StayPost): boolean {
    return Boolean(hotel_room_master?.available);
  }
}
