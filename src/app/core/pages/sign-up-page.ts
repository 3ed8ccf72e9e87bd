import { Directive, inject, Signal, signal } from '@angular/core';
import { SignInQuestion, SignInWords } from '@core/account/sign-in-question';
import { ContentParams } from '@core/backend/func-page-loader';
import { DataOption } from '@core/client/data-option';
import { OneAtATime } from '@core/data/one-at-a-time';
import { PostResponse } from '@core/data/records';
import { UserPosts } from '@core/forms/user-posts';
import { PostPage } from './post-page';

export interface SignUpWords {
  /** On the button, before and after. */
  offer: string;
  done: string;
  /** Over what is told of the outcome. */
  header: string;
  success: string;
  failed: string;
  ok: string;
  signIn: SignInWords;
}

/** A post that users sign up for, once: an event, a job. */
@Directive()
export abstract class SignUpPage extends PostPage {
  private readonly options = inject(DataOption);
  private readonly signInQuestion = inject(SignInQuestion);
  private readonly userPosts = inject(UserPosts);

  protected override readonly goesByBase = true;
  protected override readonly hasOwnReaders = true;

  abstract readonly words: Signal<SignUpWords>;
  /** What the back-end keeps of it. */
  protected abstract readonly sentContent: () => string;

  /** Nobody signs up where nobody can sign in. */
  get isOffered(): boolean {
    return this.options.isOn('login_enabled');
  }
  /** Stays once it is so: an answer may be older than the sign-up. */
  readonly isSignedUp = signal(false);
  private readonly sending = new OneAtATime();
  readonly isSending = this.sending.isBusy;

  protected override async params(): Promise<ContentParams> {
    return { user_posts_user_id: (await this.userData.getUser())?.id };
  }

  protected override take(answer: PostResponse): void {
    if (answer.user_post_exist === true) this.isSignedUp.set(true);
    super.take(answer);
  }

  protected override beginAnew(): void {
    this.isSignedUp.set(false);
    super.beginAnew();
  }

  async signUp(): Promise<void> {
    if (!this.isSignedUp()) await this.sending.run(() => this.send());
  }

  private async send(): Promise<void> {
    const { signIn, header, success, failed, ok } = this.words();
    if (!(await this.signInQuestion.getUser(signIn))) return;
    const asker = this.newAsker();
    const isAccepted = await this.userPosts.store((sender) => ({
      ...sender,
      post_id: this.postId(),
      content: this.sentContent(),
    }));
    if (!asker.isAtPhone) return;
    if (isAccepted) this.keepSignUp();
    const message = isAccepted ? success : failed;
    void asker.tell({ header, message, buttons: [{ text: ok, cancel: true }] });
  }

  /** The copy for the time without a network tells of it too. */
  private keepSignUp(): void {
    this.isSignedUp.set(true);
    const answer = this.answer();
    if (answer) this.replace({ ...answer, user_post_exist: true });
  }
}
