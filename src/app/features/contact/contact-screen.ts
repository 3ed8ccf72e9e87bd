/*
 * Draws any page of a contact from what that page offers: its layout, its contact and whether it
 * is empty. The pages hand themselves in as the page input, so one template serves them all and
 * they differ by their layout. The rest here is the wording of the button and the bars of the
 * skeletons.
 */
import { Component, computed, input } from '@angular/core';
import { IonCard } from '@ionic/angular/ion-card';
import { IonFooter } from '@ionic/angular/ion-footer';
import { uiTexts } from '@core/client/ui-texts';
import { EmptyState } from '@ui/empty-state';
import { FooterButton } from '@ui/footer-button';
import { PageFrame } from '@ui/page-frame';
import { Bar, headingBars, Skeleton } from '@ui/skeleton';
import { TileMap } from '@ui/tile-map';
import { ViewerPicture } from '@ui/viewer-picture';
import { ContactBody } from './contact-body';
import { ContactScreenPage } from './contact-page';

/** A whole page about a contact, as the page's layout wants it. */
@Component({
  selector: 'app-contact-screen',
  imports: [
    ContactBody,
    EmptyState,
    FooterButton,
    IonCard,
    IonFooter,
    PageFrame,
    Skeleton,
    TileMap,
    ViewerPicture,
  ],
  templateUrl: './contact-screen.html',
  styleUrl: './contact-screen.scss',
})
export class ContactScreen {
  readonly page = input.required<ContactScreenPage>();

  private readonly texts = uiTexts({ button_text_get_direction: ['Get Direction', 'ui_texts_contacts'] });
  /**
   * Where hasOwnButtonText is false, the English wording stands, whatever the texts of the client
   * say.
   */
  protected readonly buttonText = computed(() =>
    this.page().layout.hasOwnButtonText ? this.texts().button_text_get_direction : 'Get Direction',
  );
  /**
   * A large block, a gap, and then the shared bars of a heading.
   */
  protected readonly bars: Bar[] = [['100%', '40vh'], 'gap', ...headingBars];
  protected readonly rowBars: Bar[] = [
    ['64px', '64px'],
    ['100%', '14px'],
    ['100%', '14px'],
    ['75%', '14px'],
  ];
}
