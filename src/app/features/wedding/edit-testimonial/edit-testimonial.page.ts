/*
 * Lets a user change the text of an existing testimonial. The page hands itself to the shared
 * editor, which finds in it the entry, the words to show and the way to send. What the back-end
 * accepts is written back into the held answer, so the page goes on with the new text.
 */
import { Component, computed, inject } from '@angular/core';
import { ApiService } from '@core/backend/api-service';
import { PageType } from '@core/backend/func-page-loader';
import { uiTexts } from '@core/client/ui-texts';
import { CommentEntry } from '@core/data/records';
import { ContentPage } from '@core/pages/content-page';
import { TestimonialEditor, TestimonialPage } from '../testimonial-editor';

@Component({
  selector: 'app-edit-testimonial',
  imports: [TestimonialEditor],
  template: `
    <app-testimonial-editor [page]="this" />
  `,
})
export default class EditTestimonialPage extends ContentPage<CommentEntry> implements TestimonialPage {
  private readonly services = inject(ApiService);

  protected override readonly pageType: PageType = 'get-testimony';
  protected override readonly about = ['content'] as const;

  readonly icon = 'create';
  /**
   * The same signal under another name, not a copy.
   */
  readonly testimonial = this.answer;
  private readonly texts = uiTexts({
    title: ['Edit Testimonial', 'ui_texts_testimonial', 'title_edit_testimonial'],
    label: ['Comment', 'ui_texts_testimonial', 'text_comment'],
    button: ['Edit Testimony', 'ui_texts_testimonial', 'btn_edit_testimonial'],
    success: ['Successfully edit comment', 'ui_texts_testimonial', 'alert_content_edit_testimony_success'],
    failed: ['Failed to edit comment', 'ui_texts_testimonial', 'alert_content_edit_testimony_failed'],
  });
  readonly words = computed(() => ({ ...this.texts(), header: 'Comment', ok: 'OK' }));
  readonly title = computed(() => this.words().title);

  /**
   * A refusal leaves the held entry as it was, and the caller gets the answer either way. A
   * request that rejects ends here and passes its error on to the caller.
   */
  async send(content = '') {
    const answer = await this.services.post<{ success?: unknown }>('edit_testimonial', content, {
      id: this.id,
    });
    // The next change may begin with the copy.
    if (answer?.success) this.replace({ ...this.answer(), content });
    return answer;
  }
}
