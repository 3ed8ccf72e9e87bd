/*
 * Lists the notices sent by the client app and clears the app's badge whenever the page is
 * entered. The request goes out under the app's own id with the user's id as a parameter. Before
 * an answer is passed on, every notice in it gets an id computed from its content, and `entriesOf`
 * and `withEntries` are the pair that reads the notices from the nested answer and puts them back.
 */
import { Component, computed, inject } from '@angular/core';
import { IonButtons } from '@ionic/angular/ion-buttons';
import { IonHeader } from '@ionic/angular/ion-header';
import { IonItem } from '@ionic/angular/ion-item';
import { IonList } from '@ionic/angular/ion-list';
import { IonMenuButton } from '@ionic/angular/ion-menu-button';
import { IonProgressBar } from '@ionic/angular/ion-progress-bar';
import { IonTitle } from '@ionic/angular/ion-title';
import { IonToolbar } from '@ionic/angular/ion-toolbar';
import { ContentParams, PageType } from '@core/backend/func-page-loader';
import { AppData } from '@core/client/app-data';
import { uiTexts } from '@core/client/ui-texts';
import { toList } from '@core/data/json';
import { PagedAnswer, PagedListPage } from '@core/pages/paged-list-page';
import { AppBadge } from '@device/app-badge';
import { shortMark } from '@device/short-mark';
import { CartButton } from '@ui/cart-button';
import { EmptyState } from '@ui/empty-state';
import { PageFrame } from '@ui/page-frame';
import { RichText } from '@ui/rich-text';

interface Notice {
  /** The page adds it: notices have none of their own. */
  id?: string;
  title: string;
  date_created: string;
  message: string;
}

/**
 * Both levels may be missing, which is why the notices are read through `entriesOf` and not
 * directly.
 */
interface NoticeAnswer extends PagedAnswer {
  notifications?: { data?: Notice[] };
}

/** What the client app has sent to its users' phones, to read again. */
@Component({
  selector: 'app-notification-list-1',
  imports: [
    CartButton,
    EmptyState,
    IonButtons,
    IonHeader,
    IonItem,
    IonList,
    IonMenuButton,
    IonProgressBar,
    IonTitle,
    IonToolbar,
    PageFrame,
    RichText,
  ],
  templateUrl: './notification-list-1.page.html',
  styles: `
    article {
      width: 100%;
      max-width: 640px;
      padding: 16px 0;
    }

    p {
      margin: 0;
    }

    h2 {
      margin: 2px 0 6px;
    }
  `,
})
export default class Notificationlist1Page extends PagedListPage<NoticeAnswer, Notice> {
  private readonly appBadge = inject(AppBadge);

  protected override readonly pageType: PageType = 'notification';
  protected override readonly about = ['notifications'] as const;
  protected override readonly isForAll = true;
  /** Whatever the address says, these are the notices of the client app. */
  override readonly id = inject(AppData).appId;

  private readonly texts = uiTexts({ title: ['Notification', 'menu', 'notification'] });
  readonly title = computed(() => this.texts().title);

  /**
   * Ionic calls this each time the page is about to show, also on a return to a page that was
   * kept, whereas a constructor would run just once. Nobody waits for the clearing, so it doesn't
   * delay the page.
   */
  override ionViewWillEnter(): void {
    void this.appBadge.clear();
  }

  /**
   * A fixed key is enough for the id, which is the same app id on every visit.
   */
  protected override copyKey(): string {
    return 'notification-list-1';
  }

  /**
   * Without a user, `user_id` is undefined and the request is still made.
   */
  protected override async params(): Promise<ContentParams> {
    return { user_id: (await this.userData.getUser())?.id };
  }

  /** Each notice is known by all that it says. */
  protected override async request(params: ContentParams): Promise<NoticeAnswer> {
    const answer = await super.request(params);
    const notices = this.entriesOf(answer);
    // An answer without notices goes back untouched; `withEntries` would put an empty list where
    // there may have been no `notifications` at all.
    if (!notices.length) return answer;
    return this.withEntries(
      answer,
      notices.map((notice) => ({ ...notice, id: shortMark(JSON.stringify(notice)) })),
    );
  }

  protected override entriesOf({ notifications }: NoticeAnswer): Notice[] {
    return toList(notifications?.data);
  }

  /**
   * Has to mirror `entriesOf`, so that what is put in here is what is read there. The rest of the
   * answer is kept, but `notifications` is replaced as a whole, and anything beside `data` in it
   * is gone.
   */
  protected override withEntries(answer: NoticeAnswer, data: Notice[]): NoticeAnswer {
    return { ...answer, notifications: { data } };
  }
}
