/*
 * Turns the answer of the imported isOpen into a green or a red word.
 */
import { Component, computed, input } from '@angular/core';
import { uiTexts } from '@core/client/ui-texts';
import { isOpen, ServiceData } from '@core/shop/service';

/** Whether somebody does it now. */
@Component({
  selector: 'app-service-state',
  template: `
    @if (isOpen()) {
      <span class="zq-card-success">{{ texts().ui_text_open }}</span>
    } @else {
      <span class="zq-card-danger">{{ texts().ui_text_closed }}</span>
    }
  `,
})
export class ServiceState {
  readonly service = input.required<ServiceData>();

  /**
   * Inside the arrow, `isOpen` is the imported function, not this field. The answer is kept until
   * the service, or another signal read on the way, changes.
   */
  protected readonly isOpen = computed(() => isOpen(this.service()));
  protected readonly texts = uiTexts({
    ui_text_open: ['Open', 'ui_texts_service'],
    ui_text_closed: ['Closed', 'ui_texts_service'],
  });
}
