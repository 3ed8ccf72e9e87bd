/*
 * Lets a signed-in user write a new testimonial for a post. The form itself is TestimonialEditor,
 * which gets this page as its input; the page contributes what is particular to adding: the texts,
 * an empty start and the request that sends the content.
 */
import { Component, inject, signal } from '@angular/core';
import { ActivatedRoute } from '@angular/router';
import { ApiService } from '@core/backend/api-service';
import { AppData } from '@core/client/app-data';
import { uiTexts } from '@core/client/ui-texts';
import { CompanyUser } from '@core/data/records';
import { pageOf } from '@core/navigation/page-request';
import { TestimonialEditor, TestimonialPage } from '../testimonial-editor';

@Component({
  selector: 'app-add-testimonial',
  imports: [TestimonialEditor],
  template: `
    <app-testimonial-editor [page]="this" />
  `,
})
export default class AddTestimonialPage implements TestimonialPage {
  private readonly appData = inject(AppData);
  private readonly services = inject(ApiService);

  /** Of the post. */
  private readonly id = pageOf(inject(ActivatedRoute).snapshot).id;
  /**
   * An empty object, as there is no earlier testimonial to start from.
   */
  readonly testimonial = signal({});
  readonly words = uiTexts({
    title: ['Add Testimonial', 'ui_texts_testimonial', 'title_add_testimonial'],
    button: ['Add Testimony', 'ui_texts_testimonial', 'btn_add_testimonial'],
    header: ['Add Testimony', 'ui_texts_testimonial', 'alert_header_add_testimony'],
    success: ['Successfully posted comment', 'ui_texts_testimonial', 'alert_content_add_testimony_success'],
    failed: ['Failed to posted comment', 'ui_texts_testimonial', 'alert_content_add_testimony_failed'],
  });

  /**
   * Two ids meet here: post_id is the post from the route, user_id the writer. A user without a
   * username is sent with an empty author. The promise is returned as it is, so a failed request
   * is left to the caller.
   */
  send(content: string | undefined, { id, username = '' }: CompanyUser) {
    return this.services.postWithToken<{ success?: unknown }>('post_testimonial', {
      post_id: this.id,
      user_id: id,
      content,
      company_id: this.appData.appId,
      author: username,
    });
  }
}
