import { Component, computed, effect, inject, input, untracked } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { filter, skip } from 'rxjs';
import { LevelRow, levelsIn } from '@core/account/region-levels';
import { RegionLists } from '@core/account/region-lists';
import { ConnectivityProvider } from '@core/backend/connectivity-provider';
import { AddressOrigin } from '@core/client/address-origin';
import { Id } from '@core/data/records';
import { FieldFrame } from '@ui/forms/field-frame';
import { SearchSelect } from '@ui/forms/search-select';
import { AddressFormTexts } from './address-texts';
import { SideForm } from './side-form';

/** Where an address is, from the country down. Each choice brings the list for the next one. */
@Component({
  selector: 'app-region-pickers',
  imports: [FieldFrame, SearchSelect],
  template: `
    @for (picker of pickers(); track picker.row.level) {
      <app-field-frame required [name]="picker.title">
        <app-search-select
          [title]="picker.title"
          [placeholder]="picker.title"
          [choices]="picker.choices"
          [waiting]="picker.isLoading"
          [disabled]="inOrder() && !picker.isReady"
          [value]="picker.id"
          (valueChange)="choose(picker, $event)"
          (click)="load(picker)"
        />
      </app-field-frame>
    }
  `,
})
export class RegionPickers {
  readonly side = input.required<SideForm>();
  readonly texts = input.required<AddressFormTexts>();
  /** Whether a level can't be opened before the one above it is chosen. */
  readonly inOrder = input(false);

  private readonly origin = inject(AddressOrigin);
  private readonly regionLists = inject(RegionLists);

  private readonly rows = computed(() => {
    const regions = this.side().regions();
    const rows = levelsIn(this.origin.scheme(), regions.country);
    return rows.map((row, index) => ({
      row,
      region: regions[row.level],
      parent: index ? regions[rows[index - 1].level]?.id : undefined,
      isReady: index === 0 || !!regions[rows[index - 1].level]?.id,
    }));
  });
  protected readonly pickers = computed(() =>
    this.rows().map(({ row, region, parent, isReady }) => {
      const list = isReady ? this.regionLists.list(row, parent) : [];
      // What an address brings with it has a name before its list is there.
      const isListed = !region || list.some(({ id }) => id === region.id);
      const regions = isListed ? list : [region, ...list];
      return {
        row,
        regions,
        parent,
        isReady,
        isLoading: isReady && this.regionLists.isLoading(row, parent),
        title: this.texts()[`text_${row.level}`],
        id: region ? String(region.id) : '',
        choices: regions.map(({ id, name }) => ({ value: String(id), label: name })),
      };
    }),
  );

  constructor() {
    // What a form begins with may hang on a list: a failed one would be asked for without end.
    effect(() => {
      for (const row of this.rows()) {
        untracked(() => this.regionLists.isAsked(row.row, row.parent) || this.load(row));
      }
    });
    // What was lost with the network is asked for when it returns.
    inject(ConnectivityProvider)
      .appIsOnline.pipe(skip(1), filter(Boolean), takeUntilDestroyed())
      .subscribe(() => this.rows().forEach((row) => this.load(row)));
  }

  /** A list that didn't come is asked for again when it is opened. */
  protected load({ row, parent, isReady }: { row: LevelRow; parent?: Id; isReady: boolean }): void {
    if (isReady) void this.regionLists.load(row, parent);
  }

  protected choose({ row, regions }: ReturnType<typeof this.pickers>[number], chosen: string): void {
    const region = regions.find(({ id }) => String(id) === chosen);
    if (region) this.side().choose(row.level, region);
  }
}
