/*
 * Shows the comments on a post as cards, with a button to add one in the header and a button to
 * edit on the user's own. Loading the comments is left to the base class; this class adds the
 * title, the outline shown meanwhile and the id by which own words are recognised.
 */
import { Component, computed, signal } from '@angular/core';
import { RouterLink } from '@angular/router';
import { IonButton } from '@ionic/angular/ion-button';
import { IonRouterLink } from '@ionic/angular/ion-router-link';
import { CommentsPage } from '@core/pages/comments-page';
import { AppIcon } from '@ui/app-icon';
import { CommentCard } from '@ui/comments/comment-card';
import { EmptyState } from '@ui/empty-state';
import { PageFrame } from '@ui/page-frame';
import { PageHeader } from '@ui/page-header';
import { Bar, Skeleton } from '@ui/skeleton';

/** What users say about a post. They may add to it, and change their own words. */
@Component({
  selector: 'app-testimonial-1',
  imports: [
    AppIcon,
    CommentCard,
    EmptyState,
    IonButton,
    IonRouterLink,
    PageFrame,
    PageHeader,
    RouterLink,
    Skeleton,
  ],
  template: `
    <app-page-frame [page]="this" areaClass="zq-comment">
      <app-page-header [title]="title()" [showSkeleton]="showSkeleton()" [showButtonAddTestimonial]="true" />
      <ng-template #skeleton>
        @for (entry of [1, 2, 3, 4, 5, 6]; track entry) {
          <app-skeleton [bars]="bars" />
        }
      </ng-template>
      <ng-template #content>
        @for (testimonial of details(); track $index) {
          <app-comment-card [comment]="testimonial">
            @if (userId() !== undefined && testimonial.user_id === userId()) {
              <ion-button fill="clear" [routerLink]="['/edit-testimonial', testimonial.id]">
                Edit
                <app-icon slot="end" code="create" />
              </ion-button>
            }
          </app-comment-card>
        } @empty {
          <app-empty-state />
        }
      </ng-template>
    </app-page-frame>
  `,
  styles: `
    ion-button {
      display: block;
      width: fit-content;
      margin: 4px -8px -8px auto;
    }
  `,
})
export default class Testimonial1Page extends CommentsPage {
  /**
   * One short bar for a name and three for the text. fill() puts the same array in all three
   * places, which is fine as long as nobody changes one of them.
   */
  protected readonly bars: Bar[] = [['40%', '18px'], ...Array<Bar>(3).fill(['100%', '14px'])];
  /**
   * Undefined for a guest. The template checks for that before it compares, since a testimonial
   * without a user_id would otherwise equal a guest's missing id and offer them the button to
   * edit.
   */
  protected readonly userId = computed(() => this.userData.user()?.id);
  /**
   * With || an empty title gives way to the fixed word too, which ?? would let through.
   */
  readonly title = computed(() => this.titleIn(this.languageProvider.default_language()) || 'Testimonial');
  /** Nobody reads on from here: the newest ones are enough. */
  override readonly has_next = signal(false);
}
