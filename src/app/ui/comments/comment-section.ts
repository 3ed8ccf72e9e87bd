import { Component, computed, inject, input, linkedSignal, signal } from '@angular/core';
import { Router } from '@angular/router';
import { IonButton } from '@ionic/angular/ion-button';
import { IonSpinner } from '@ionic/angular/ion-spinner';
import { IonTextarea } from '@ionic/angular/ion-textarea';
import { SignInQuestion } from '@core/account/sign-in-question';
import { FuncProvider } from '@core/actions/func-provider';
import { ApiService } from '@core/backend/api-service';
import { AppData } from '@core/client/app-data';
import { DataOption } from '@core/client/data-option';
import { uiTexts } from '@core/client/ui-texts';
import { plainText } from '@core/data/plain-text';
import { CompanyUser, Id } from '@core/data/records';
import { PageNavProvider } from '@core/navigation/page-nav-provider';
import { Alerts } from '@core/overlays/alerts';
import { askersHere } from '@core/overlays/asker';
import { Opinions } from '@core/pages/post-page';
import { UserData } from '@core/user/user-data';
import { AppIcon } from '../app-icon';
import { CommentCard } from './comment-card';
import { shareText } from './share-text';

type Opinion = 'post_testimonial' | 'post_like' | 'post_vote';

/**
 * The foot of a post: readers share it, like it, vote for it and talk about it. It stands below the
 * padded part of a page, and has margins of its own.
 */
@Component({
  selector: 'app-comment',
  imports: [AppIcon, CommentCard, IonButton, IonSpinner, IonTextarea],
  templateUrl: './comment-section.html',
  styleUrl: './comment-section.scss',
})
export class CommentSection {
  readonly post_id = input.required<Id>();
  readonly opinions = input.required<Opinions>();
  readonly type = input<'article' | 'product'>('article');
  /** What is shared of the post, with its pictures. */
  readonly summary = input<string | null>();
  readonly image = input<string[]>([]);

  private readonly alerts = inject(Alerts);
  private readonly appData = inject(AppData);
  private readonly dataOption = inject(DataOption);
  private readonly funcProvider = inject(FuncProvider);
  private readonly newAsker = askersHere();
  private readonly pageNavProvider = inject(PageNavProvider);
  private readonly router = inject(Router);
  private readonly services = inject(ApiService);
  private readonly signInQuestion = inject(SignInQuestion);
  private readonly userData = inject(UserData);

  protected readonly texts = uiTexts({
    text_share: ['Share', 'ui_texts_general'],
    text_comment_like: ['Likes', 'ui_texts_general'],
    text_comment_button: ['Comment', 'ui_texts_general'],
    text_comment_placeholder: ['Type your comment here', 'ui_texts_general'],
    text_send: ['Send', 'ui_texts_general'],
    text_success_comment: ['Successfully posted comment', 'ui_texts_general', 'text_comment_alert_success'],
    text_failed_comment: [
      'Failed to post comment. Please check your internet connection and try again.',
      'ui_texts_general',
      'text_comment_alert_error',
    ],
    button_login_requirement_text: [
      'Please Login To Post Comment',
      'ui_texts_general',
      'text_comment_btn_login_to_comment',
    ],
    text_login: ['Login', 'ui_texts_general', 'text_comment_btn_login'],
    text_show_more: ['Show more', 'ui_texts_home'],
    text_vote: ['Vote', 'ui_texts_vote'],
    text_voted: ['Voted', 'ui_texts_vote'],
    text_alert_vote_success: ['Thank you for your vote!', 'ui_texts_vote'],
    text_login_to_vote: ['Please login to vote', 'ui_texts_vote'],
    button_text_login: ['Login', 'ui_texts_login'],
  });

  protected readonly user = this.userData.user;
  /** What the page has given, with what the user has added since. */
  protected readonly shown = linkedSignal(() => this.opinions());
  protected readonly isOpen = computed(() => this.shown().is_comment_enabled === 1);
  /** How many comments the post has besides those shown here. */
  protected readonly others = computed(() => this.shown().comment_count - this.shown().comments.length);
  protected readonly commentInput = signal('');
  private readonly sending = signal<Opinion[]>([]);

  /** Who has liked and voted here: a refresh may bring a copy from before. */
  private readonly newLikes = signal<{ user_id: Id }[]>([]);
  private readonly newVotes = signal<{ user_id: Id }[]>([]);
  protected readonly is_liked = computed(() => this.isAmong(this.shown().likes, this.newLikes()));
  protected readonly is_voted = computed(() => this.isAmong(this.shown().votes, this.newVotes()));

  protected isSending(opinion: Opinion): boolean {
    return this.sending().includes(opinion);
  }

  protected share(): void {
    const path = this.router.url.split(/[?#]/)[0];
    this.funcProvider.execFunction({
      action: this.type() === 'product' ? 'share_product' : 'share_article',
      data: {
        message: plainText(this.summary() ?? ''),
        file: this.image(),
        url: shareText(this.dataOption, this.type(), path),
      },
    });
  }

  protected open(url: string, id?: Id): void {
    this.funcProvider.execFunction({ action: 'push_page', data: { url, id } });
  }

  protected postComment(): Promise<void> {
    return this.once('post_testimonial', async () => {
      const content = this.commentInput();
      if (!content) return this.tell('Comment', 'Comment cannot be empty');
      const user = await this.signedInUser(this.texts().button_login_requirement_text);
      if (!user) return;
      const author = user.username ?? '';
      const asker = this.newAsker();
      const isAccepted = await this.send('post_testimonial', user, { content, author });
      if (!asker.isAtPhone) return;
      if (!isAccepted) return this.tell('Comment', this.texts().text_failed_comment);

      this.commentInput.set('');
      this.shown.update((opinions) => ({
        ...opinions,
        comments: [...opinions.comments, { author, content }],
        comment_count: opinions.comment_count + 1,
      }));
      this.tell('Comment', this.texts().text_success_comment);
    });
  }

  protected postLike(): Promise<void> {
    return this.once('post_like', async () => {
      const user = await this.signedInUser();
      if (!user) return;
      const isAccepted = await this.send('post_like', user, { content: '', author: user.username ?? '' });
      if (!isAccepted) return;
      this.newLikes.update((likes) => [...likes, { user_id: user.id }]);
      this.shown.update((opinions) => ({ ...opinions, like_count: opinions.like_count + 1 }));
    });
  }

  protected postVote(): Promise<void> {
    return this.once('post_vote', async () => {
      const user = await this.signedInUser(this.texts().text_login_to_vote);
      if (!user) return;
      const asker = this.newAsker();
      const isAccepted = await this.send('post_vote', user, { is_voted: 1 });
      if (!isAccepted || !asker.isAtPhone) return;
      this.newVotes.update((votes) => [...votes, { user_id: user.id }]);
      this.tell('Vote', this.texts().text_alert_vote_success);
    });
  }

  private isAmong(...lists: { user_id: Id }[][]): boolean {
    const user = this.user();
    return user !== undefined && lists.flat().some(({ user_id }) => String(user_id) === String(user.id));
  }

  /** A second tap while the first is on its way does nothing. */
  private async once(opinion: Opinion, work: () => Promise<void>): Promise<void> {
    if (this.isSending(opinion)) return;
    this.sending.update((all) => [...all, opinion]);
    try {
      await work();
    } finally {
      this.sending.update((all) => all.filter((one) => one !== opinion));
    }
  }

  /** Whoever is signed in now. Without anybody, the reader is asked to sign in. */
  private signedInUser(message?: string): Promise<CompanyUser | undefined> {
    const login = this.texts().button_text_login;
    const words = { header: login, message, ok: login, cancel: this.appData.alert_button_cancel() };
    return this.signInQuestion.getUser(words, () => this.pageNavProvider.openPage({ url: 'login' }));
  }

  /** Whether the back-end has accepted the opinion. */
  private async send(opinion: Opinion, user: CompanyUser, what: object): Promise<boolean> {
    const body = { ...what, post_id: this.post_id(), user_id: user.id, company_id: this.appData.appId };
    try {
      const answer = await this.services.postWithToken<{ success?: unknown }>(opinion, body);
      return !!answer.success;
    } catch {
      return false;
    }
  }

  private tell(header: string, message: string): void {
    void this.alerts.show({ header, message });
  }
}
