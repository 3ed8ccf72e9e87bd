import { Directive, signal } from '@angular/core';
import { ContentPage } from './content-page';

/** One thing that the signed-in user has: a reward, a voucher. */
@Directive()
export abstract class MemberPage<Answer> extends ContentPage<Answer> {
  protected override readonly needsId = true;
  protected override readonly asksOnEntry: boolean = true;
  override readonly showBackButton = signal(true).asReadonly();

  protected override needsUser(): boolean {
    return true;
  }
}
