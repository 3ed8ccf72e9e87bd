import { bootstrapApplication } from '@angular/platform-browser';
import { AppComponent } from './app/shell/app.component';
import { appConfig } from './app/shell/app.config';
// Nearly every page is drawn with these. Coming with the start, they are one download and not thirty.
import './app/ui/page-frame';
import './app/ui/skeleton';

bootstrapApplication(AppComponent, appConfig).catch((error) => console.error(error));
