import { Component, DestroyRef, effect, ElementRef, inject, input, ViewEncapsulation } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { icon, map, marker, tileLayer } from 'leaflet/dist/leaflet-src.esm.js';
import { filter, skip } from 'rxjs';
import { ConnectivityProvider } from '@core/backend/connectivity-provider';
import { buildSettings } from '@core/client/build-settings';
import { Position } from '@core/data/meta';

const link = (address: string, name: string) =>
  `<a href="https://${address}" target="_blank" rel="noopener">${name}</a>`;

const attribution =
  `Map data © ${link('www.openstreetmap.org/copyright', 'OpenStreetMap')} contributors, ` +
  `${link('creativecommons.org/licenses/by-sa/2.0/', 'CC-BY-SA')}, ` +
  `Imagery © ${link('www.mapbox.com', 'Mapbox')}`;

const pictures = {
  iconUrl: 'assets/zamrin/marker-icon-2x.png',
  shadowUrl: 'assets/zamrin/marker-shadow.png',
} as const;
const pins = {
  small: icon({ ...pictures, iconSize: [25, 41], iconAnchor: [13, 40], popupAnchor: [0, -38] }),
  /** Floats above the place. */
  large: icon({
    ...pictures,
    iconSize: [33, 50],
    iconAnchor: [20, 80],
    popupAnchor: [-3, -76],
    shadowSize: [50, 64],
    shadowAnchor: [19, 93],
  }),
};

/**
 * A map with one marked place. It fills its element, which needs a height. The map library is heavy:
 * put this into a `@defer` block.
 */
@Component({
  selector: 'app-tile-map',
  template: '',
  // Whoever moves the map doesn't pull the page.
  host: { '(touchstart)': '$event.stopPropagation()', '(mousedown)': '$event.stopPropagation()' },
  styleUrls: ['../../../node_modules/leaflet/dist/leaflet.css', './tile-map.scss'],
  encapsulation: ViewEncapsulation.None,
})
export class TileMap {
  readonly position = input.required<Position>();
  readonly zoom = input(17);
  readonly pin = input<keyof typeof pins>('small');
  /** Stands above the marker, when there is one. */
  readonly label = input<string>();

  constructor() {
    const element = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;
    const tileMap = map(element);
    tileMap.attributionControl.setPrefix(false);

    effect((onCleanup) => {
      const [lat, lng] = this.position().map(Number);
      const label = this.label();
      const zoom = this.zoom();
      // With its label, a large marker reaches far up.
      const middle = tileMap.project([lat, lng], zoom).subtract([0, this.pin() === 'large' ? 40 : 0]);
      tileMap.setView(tileMap.unproject(middle, zoom), zoom);
      const place = marker([lat, lng], { icon: pins[this.pin()], alt: label || 'Marker' }).addTo(tileMap);
      if (label) place.bindPopup(inBold(label), { autoPan: false }).openPopup();
      onCleanup(() => place.remove());
    });

    const ground = tileLayer(buildSettings.mapTilesUrl, { attribution, maxZoom: 18 }).addTo(tileMap);
    // What is missing on the ground is not asked for again by itself.
    inject(ConnectivityProvider)
      .appIsOnline.pipe(skip(1), filter(Boolean), takeUntilDestroyed())
      .subscribe(() => ground.redraw());

    // A page may be hidden, and without any size, while its map is made.
    const observer = new ResizeObserver(() => tileMap.invalidateSize());
    observer.observe(element);
    inject(DestroyRef).onDestroy(() => {
      observer.disconnect();
      tileMap.remove();
    });
  }
}

/** The label is a text from outside: words, never markup. */
function inBold(label: string): HTMLElement {
  const words = document.createElement('b');
  words.textContent = label;
  return words;
}
