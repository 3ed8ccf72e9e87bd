// Stands in for the web map service: a drawn island, its places, and pins that can be moved.
(() => {
  // The upper left corner of the drawn island in degrees; span is what the picture covers from
  // there. Pins are placed and dragged by these numbers, so they must agree with the picture.
  const north = -8.44;
  const west = 119.84;
  const span = { lat: 0.06, lng: 0.09 };
  // Read by position everywhere below: id, name, latitude, longitude.
  const places = [
    ['harbour', 'Harbour, Kelombari', -8.4731, 119.8652],
    ['lighthouse', 'Lighthouse, Kelombari', -8.4602, 119.8955],
    ['ridge', 'Hilltop Ridge, Kelombari', -8.4688, 119.8858],
    ['market', 'Market square, Kelombari', -8.4795, 119.8821],
    ['school', 'School, Kelombari', -8.4821, 119.8904],
  ];

  class LatLng {
    constructor(lat, lng) {
      this.point = typeof lat === 'object' ? read(lat) : { lat, lng };
    }
    lat = () => this.point.lat;
    lng = () => this.point.lng;
    toJSON = () => this.point;
  }
  // Takes a LatLng, whose lat and lng are functions, as well as a plain object, whose values may
  // also be text.
  const read = ({ lat, lng }) =>
    typeof lat === 'function' ? { lat: lat(), lng: lng() } : { lat: Number(lat), lng: Number(lng) };

  class Listened {
    listeners = {};
    addListener(name, listener) {
      (this.listeners[name] ??= []).push(listener);
      return {
        // Makes a new list instead of changing the old one, so a listener that removes itself
        // while tell is running does not make the next one be skipped.
        remove: () => (this.listeners[name] = this.listeners[name].filter((one) => one !== listener)),
      };
    }
    tell(name, event) {
      this.listeners[name]?.forEach((listener) => listener(event));
    }
  }

  // Hides the built-in Map inside this function.
  class Map extends Listened {
    constructor(element, { center }) {
      super();
      this.element = element;
      element.style.position = 'relative';
      element.style.background = '#7ccbc6 url(/pictures/island-map.svg) center / 100% 100%';
      this.setCenter(center);
    }
    setCenter(center) {
      this.center = new LatLng(center);
    }
    panTo = (center) => this.setCenter(center);
    getCenter = () => this.center;
    /**
     * Does nothing, because the background always shows the whole island.
     */
    setZoom() {}
  }

  class Marker extends Listened {
    constructor({ position, map, draggable }) {
      super();
      this.pin = document.createElement('div');
      // Without touch-action:none a finger on the pin would scroll the page instead of dragging.
      this.pin.style.cssText =
        'position:absolute;width:22px;height:22px;margin:-11px;border:4px solid #fff;border-radius:50%;background:#e9603f;touch-action:none';
      this.pin.setAttribute('role', 'img');
      this.pin.setAttribute('aria-label', 'Marker');
      if (draggable) this.pin.onpointerdown = (event) => this.follow(event);
      this.setPosition(position);
      this.setMap(map);
    }
    setMap(map) {
      this.map = map;
      if (map) map.element.append(this.pin);
      else this.pin.remove();
    }
    setPosition(position) {
      this.position = new LatLng(position);
      // Percentages keep the pin in place at any size of the map. Longitude 119.8858 lies 0.0458
      // of 0.09 from the west, so 50.9%; latitude counts downwards from the north, so -8.4688
      // comes to 48%.
      this.pin.style.left = `${((this.position.lng() - west) / span.lng) * 100}%`;
      this.pin.style.top = `${((north - this.position.lat()) / span.lat) * 100}%`;
    }
    getPosition = () => this.position;
    follow(event) {
      // Keeps the moves coming to the pin when the pointer runs ahead of it.
      this.pin.setPointerCapture(event.pointerId);
      this.pin.onpointermove = ({ clientX, clientY }) => {
        const box = this.map.element.getBoundingClientRect();
        // The reverse of setPosition: a pointer halfway down the map gives -8.44 - 0.03 = -8.47.
        this.setPosition({
          lat: north - ((clientY - box.top) / box.height) * span.lat,
          lng: west + ((clientX - box.left) / box.width) * span.lng,
        });
      };
      // Listeners hear of a drag once, at its end, with the last position.
      this.pin.onpointerup = () => {
        this.pin.onpointermove = null;
        this.tell('dragend', { latLng: this.position });
      };
    }
  }

  const answer = (callback, list, name) => {
    const status = list.length ? 'OK' : 'ZERO_RESULTS';
    // Serves both styles of calling: the callback gets the bare list and a status, later and never
    // during the call, and the promise gets the list under its name.
    setTimeout(() => callback?.(list, status));
    return Promise.resolve({ [name]: list });
  };

  /** Each project that a key belongs to has one of the two services that suggest places. */
  const isOlderProject = new URL(document.currentScript.src).searchParams.get('key') === 'older-project';
  const named = (words) => places.filter(([, name]) => name.toLowerCase().includes(words.toLowerCase()));

  class AutocompleteSuggestion {
    static async fetchAutocompleteSuggestions({ input }) {
      // Thrown in an async method, so the caller sees a rejected promise with this code. The older
      // service below refuses in the opposite case, so exactly one of the two answers for a key.
      if (isOlderProject) throw Object.assign(new Error('Not enabled'), { code: 'PERMISSION_DENIED' });
      const suggestions = named(input).map(([placeId, text]) => ({
        placePrediction: { placeId, text: { text } },
      }));
      // The first suggestion has no prediction, so a caller has to check before reading one.
      return { suggestions: [{ placePrediction: null }, ...suggestions] };
    }
  }

  class AutocompleteService {
    getPlacePredictions({ input }, callback) {
      // A refusal comes through the callback alone, with null for the list; nothing is returned to
      // wait for.
      if (!isOlderProject) return void setTimeout(() => callback(null, 'REQUEST_DENIED'));
      const predictions = named(input).map(([place_id, description]) => ({ place_id, description }));
      return answer(callback, predictions, 'predictions');
    }
  }

  class Geocoder {
    /** By the id of a place, or by a position, which finds the nearest one. */
    geocode({ placeId, location }, callback) {
      const far = ([, , lat, lng]) => Math.hypot(lat - read(location).lat, lng - read(location).lng);
      // Sorts a copy, since sort works in place and places is shared. A position always finds one
      // place, however far; an unknown id finds none and gives ZERO_RESULTS.
      const found = location
        ? [...places].sort((one, other) => far(one) - far(other)).slice(0, 1)
        : places.filter(([id]) => id === placeId);
      const results = found.map(([place_id, formatted_address, lat, lng]) => ({
        place_id,
        formatted_address,
        geometry: { location: new LatLng(lat, lng) },
        address_components: [
          { long_name: '3', types: ['street_number'] },
          { long_name: formatted_address.split(',')[0], types: ['route'] },
        ],
      }));
      return answer(callback, results, 'results');
    }
  }

  const event = { addListener: (target, name, listener) => target.addListener(name, listener) };
  window.google = {
    maps: { event, Geocoder, LatLng, Map, Marker, places: { AutocompleteService, AutocompleteSuggestion } },
  };
})();
