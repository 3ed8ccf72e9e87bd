/*
 * Boots an Ionic application whose only page is a titled header over empty content, so that what
 * is loaded and run is the kit, the router and little else. The root component lays a menu and a
 * router outlet in a split pane, and the single route puts the page into that outlet.
 */
import { Component, provideZonelessChangeDetection } from '@angular/core';
import { bootstrapApplication } from '@angular/platform-browser';
import { provideRouter, Routes } from '@angular/router';
import { IonApp } from '@ionic/angular/ion-app';
import { IonContent } from '@ionic/angular/ion-content';
import { IonHeader } from '@ionic/angular/ion-header';
import { IonMenu } from '@ionic/angular/ion-menu';
import { IonRouterOutlet } from '@ionic/angular/ion-router-outlet';
import { IonSplitPane } from '@ionic/angular/ion-split-pane';
import { IonTitle } from '@ionic/angular/ion-title';
import { IonToolbar } from '@ionic/angular/ion-toolbar';
import { provideIonicAngular } from '@ionic/angular/provide';

/** The yardstick: what any application with this kit costs before it does anything. */
@Component({
  selector: 'app-empty',
  imports: [IonContent, IonHeader, IonTitle, IonToolbar],
  template: `
    <ion-header>
      <ion-toolbar><ion-title>Empty</ion-title></ion-toolbar>
    </ion-header>
    <ion-content />
  `,
})
class EmptyPage {}

/**
 * The menu and the split pane find their content by the id main, so all three values have to stay
 * the same.
 */
@Component({
  selector: 'app-root',
  imports: [IonApp, IonMenu, IonRouterOutlet, IonSplitPane],
  template: `
    <ion-app>
      <ion-split-pane contentId="main">
        <ion-menu contentId="main" />
        <ion-router-outlet id="main" />
      </ion-split-pane>
    </ion-app>
  `,
})
class EmptyApp {}

/**
 * Named directly instead of through a lazy import, the page is part of what loads at the start.
 */
const routes: Routes = [{ path: '', component: EmptyPage }];

void bootstrapApplication(EmptyApp, {
  providers: [provideZonelessChangeDetection(), provideRouter(routes), provideIonicAngular()],
});
