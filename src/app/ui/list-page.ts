import { NgTemplateOutlet } from '@angular/common';
import { Component, contentChild, Directive, inject, input, TemplateRef } from '@angular/core';
import { IonList } from '@ionic/angular/ion-list';
import { Id } from '@core/data/records';
import { EmptyState } from './empty-state';
import { Gradually } from './gradually';
import { FramedPage, PageFrame } from './page-frame';
import { Bar, Skeleton } from './skeleton';

interface EntryContext<Entry> {
  $implicit: Entry;
  index: number;
}

/** How one entry of a list is drawn: `<ng-template [appEntry]="details()" let-post>`. */
@Directive({ selector: 'ng-template[appEntry]' })
export class EntryTemplate<Entry> {
  readonly appEntry = input.required<Entry[]>();
  readonly template = inject<TemplateRef<EntryContext<Entry>>>(TemplateRef);

  static ngTemplateContextGuard<Entry>(
    _directive: EntryTemplate<Entry>,
    _context: unknown,
  ): _context is EntryContext<Entry> {
    return true;
  }
}

/** A whole page of entries, one row below the other, or the word that there are none. */
@Component({
  selector: 'app-list-page',
  imports: [EmptyState, Gradually, IonList, NgTemplateOutlet, PageFrame, Skeleton],
  template: `
    <app-page-frame [page]="page()">
      <ng-template #skeleton>
        <app-skeleton [class]="skeletonClass()" [bars]="bars()" />
        <app-skeleton [class]="skeletonClass()" [bars]="bars()" />
      </ng-template>
      <ng-template #content>
        @if (entries().appEntry().length) {
          <ion-list class="zq-page-list" lines="full">
            <ng-container #rows="gradually" [appGradually]="entries().appEntry()">
              @for (entry of rows.shown(); track entry.id ?? $index) {
                <ng-container
                  [ngTemplateOutlet]="entries().template"
                  [ngTemplateOutletContext]="{ $implicit: entry, index: $index }"
                />
              }
            </ng-container>
          </ion-list>
        } @else if (hasEmptyState()) {
          <app-empty-state />
        }
      </ng-template>
    </app-page-frame>
  `,
})
export class ListPage {
  readonly page = input.required<FramedPage>();
  /** What stands in the place of an entry while the list loads. */
  readonly bars = input<Bar[]>([]);
  readonly skeletonClass = input('');
  /** Whether it is said that there are no entries. */
  readonly hasEmptyState = input(true);

  protected readonly entries = contentChild.required<EntryTemplate<{ id?: Id }>>(EntryTemplate);
}
