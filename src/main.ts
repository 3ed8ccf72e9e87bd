import { bootstrapApplication } from '@angular/platform-browser';
import { AppComponent } from './app/shell/app.component';
import { appConfig } from './app/shell/app.config';
// Nearly every page is drawn with these. Coming with the start, they are one download and not thirty.
import './app/ui/page-frame';
import './app/ui/skeleton';

// Phones refuse plain http, and many clients have pictures with such addresses: they are asked for by https. A preview
// from a plain server would ask for its own scripts that way, and stay blank.
if (location.protocol !== 'http:') {
  const rule = '<meta http-equiv="Content-Security-Policy" content="upgrade-insecure-requests" />';
  document.head.insertAdjacentHTML('beforeend', rule);
}

bootstrapApplication(AppComponent, appConfig).catch((error) => console.error(error));
