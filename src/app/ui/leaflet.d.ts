// Its types describe the package by its name alone, which is the older module format.
declare module 'leaflet/dist/leaflet-src.esm.js' {
  export * from 'leaflet';
}
