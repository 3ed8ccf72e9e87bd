import {
  booleanAttribute,
  Component,
  effect,
  ElementRef,
  inject,
  input,
  OnInit,
  output,
  signal,
  viewChild,
} from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import { IonFooter } from '@ionic/angular/ion-footer';
import { IonItem } from '@ionic/angular/ion-item';
import { IonList } from '@ionic/angular/ion-list';
import { IonToolbar } from '@ionic/angular/ion-toolbar';
import { Latest } from '@core/data/latest';
import { Geolocation } from '@device/geolocation';
import { MarkedMap, PlacePrediction, PlaceSearch, Point } from '@device/map-service';
import { FooterButton } from './footer-button';
import { SearchField } from './search-field';
import { WindowHeader } from './window-header';

/** A place that the user has confirmed, with the words that stand in the search bar. */
export interface PickedPlace extends Point {
  search_location: string;
}

/** A window to choose a place on the map: where the phone is, or what a search finds. */
@Component({
  selector: 'app-place-picker',
  imports: [FooterButton, IonContent, IonFooter, IonItem, IonList, IonToolbar, SearchField, WindowHeader],
  template: `
    <app-window-header>
      <ion-toolbar class="search">
        <app-search-field
          placeholder="Search for a place"
          [text]="search_location()"
          (textChange)="updateSearchLocation($event ?? '')"
        />
      </ion-toolbar>
    </app-window-header>
    <ion-content class="zq-page" [scrollY]="false">
      @if (autoCompleteItems().length) {
        <ion-list class="zq-page">
          @for (place of autoCompleteItems(); track place.place_id) {
            <ion-item button [detail]="false" (click)="selectSearchResult(place)">
              {{ place.description }}
            </ion-item>
          }
        </ion-list>
      }
      <div #map_canvas class="map"></div>
      @if (isLost() && !point()) {
        <p class="middle" role="status">Your position is unavailable. You can search for a place above.</p>
      }
    </ion-content>
    <ion-footer class="zq-footerBg">
      <app-footer-button
        [text]="button()"
        [disabled]="!point() || isFinding()"
        (pressed)="confirmLocation()"
      />
    </ion-footer>
  `,
  styles: `
    .search {
      --background: var(--ion-color-primary);
    }

    app-search-field {
      display: block;
      margin-top: 8px;
    }

    ion-list {
      position: absolute;
      z-index: 1;
      inset-inline: 0;
      top: 0;
      max-height: 100%;
      overflow-y: auto;
    }

    .map {
      height: 100%;
    }
  `,
  host: { class: 'ion-page' },
})
export class PlacePicker implements OnInit {
  /** Where the map begins; without both, where the phone is. */
  readonly init_lat = input<number>();
  readonly init_lng = input<number>();
  readonly button = input.required<string>();
  /** Whether the marker can be dragged. */
  readonly draggable = input(false, { transform: booleanAttribute });
  readonly confirmed = output<PickedPlace>();

  private readonly geolocation = inject(Geolocation);
  private readonly placeSearch = inject(PlaceSearch);
  private readonly searches = new Latest();
  private readonly map_canvas = viewChild.required<ElementRef<HTMLElement>>('map_canvas');
  private map?: MarkedMap;

  protected readonly point = signal<Point | undefined>(undefined);
  /** Whether the phone can't tell where it is. */
  protected readonly isLost = signal(false);
  protected readonly search_location = signal('');
  /** Whether the place of a tapped suggestion is still to come. */
  protected readonly isFinding = signal(false);
  protected readonly autoCompleteItems = signal<PlacePrediction[]>([]);

  constructor() {
    effect(() => {
      const point = this.point();
      if (point && !this.map) this.loadMap(point);
    });
  }

  ngOnInit(): void {
    const [lat, lng] = [this.init_lat(), this.init_lng()];
    if (lat && lng) this.point.set({ lat, lng });
    else void this.getCurrentLocation();
  }

  private async getCurrentLocation(): Promise<void> {
    try {
      const { latitude, longitude } = await this.geolocation.currentPosition();
      // A place that was found in the meantime is the one that the user wants.
      this.point.update((point) => point ?? { lat: latitude, lng: longitude });
    } catch (error) {
      console.warn('Location Rejected', error);
      this.isLost.set(true);
    }
  }

  private loadMap(point: Point): void {
    const dragged = this.draggable() ? (to: Point) => this.moveTo(to) : undefined;
    try {
      this.map = new MarkedMap(this.map_canvas().nativeElement, point, dragged);
    } catch (error) {
      console.warn('There is no map', error);
    }
  }

  /** Whoever points at a place needs no search any more. */
  private moveTo(point: Point): void {
    this.searches.begin();
    this.isFinding.set(false);
    this.point.set(point);
  }

  /** Suggests places for the present text only: answers to an earlier one come too late. */
  protected async updateSearchLocation(text: string): Promise<void> {
    const isNewest = this.searches.begin();
    this.isFinding.set(false);
    this.search_location.set(text);
    this.autoCompleteItems.set([]);
    if (!text) return;
    const places = await this.placeSearch.suggest(text).catch(() => []);
    if (isNewest()) this.autoCompleteItems.set(places);
  }

  protected async selectSearchResult(suggestion: PlacePrediction): Promise<void> {
    const isNewest = this.searches.begin();
    const suggestions = this.autoCompleteItems();
    this.autoCompleteItems.set([]);
    this.isFinding.set(true);
    const place = await this.placeSearch.find(suggestion).catch(() => undefined);
    if (!isNewest()) return;
    // Until another try finds it, the point before it is not the one that is wanted.
    if (!place) return this.autoCompleteItems.set(suggestions);
    this.isFinding.set(false);
    const { formatted_address, ...point } = place;
    this.search_location.set(formatted_address);
    this.point.set(point);
    this.map?.show(point);
  }

  protected confirmLocation(): void {
    const point = this.point();
    if (point) this.confirmed.emit({ search_location: this.search_location(), ...point });
  }
}
