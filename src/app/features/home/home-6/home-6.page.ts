/*
 * Adds a single piece of state to the inherited term page: whether the panel with the children is
 * open. The flag belongs to the page instance, so each new instance starts with the panel closed.
 */
import { Component, signal } from '@angular/core';
import { RouterLink } from '@angular/router';
import { IonFabButton } from '@ionic/angular/ion-fab-button';
import { IonRippleEffect } from '@ionic/angular/ion-ripple-effect';
import { IonRouterLink } from '@ionic/angular/ion-router-link';
import { IonSkeletonText } from '@ionic/angular/ion-skeleton-text';
import { HomeTermPage } from '@core/pages/home-term-page';
import { AppIcon } from '@ui/app-icon';
import { PageFrame } from '@ui/page-frame';
import { ChildLink } from '../child-link';
import { Wallpaper } from '../wallpaper';

/** The term's picture, and a floating button that opens a panel with the children. */
@Component({
  selector: 'app-home-6',
  imports: [
    AppIcon,
    ChildLink,
    IonFabButton,
    IonRippleEffect,
    IonRouterLink,
    IonSkeletonText,
    PageFrame,
    RouterLink,
    Wallpaper,
  ],
  templateUrl: './home-6.page.html',
  styleUrl: './home-6.page.scss',
})
export default class Home6Page extends HomeTermPage {
  readonly openMenu = signal(false);

  togglePopupMenu(): void {
    // Derives the new value from the current one, so two calls in a row go from false to true and
    // back to false.
    this.openMenu.update((isOpen) => !isOpen);
  }
}
