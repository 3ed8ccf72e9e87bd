import {
  afterNextRender,
  afterRenderEffect,
  DestroyRef,
  Directive,
  ElementRef,
  inject,
  input,
} from '@angular/core';

/** A thread is read from its end: that shows when it changes, and when a keyboard takes the room below it. */
@Directive({ selector: '[appThreadEnd]' })
export class ThreadEnd {
  /** What the thread consists of */
  readonly appThreadEnd = input<unknown>();

  private readonly thread = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;

  constructor() {
    let room = 0;
    const observer = new ResizeObserver(([{ contentRect }]) => {
      if (contentRect.height < room) this.show();
      room = contentRect.height;
    });
    afterNextRender(() => observer.observe(this.thread.closest('ion-content')!));
    inject(DestroyRef).onDestroy(() => observer.disconnect());
    afterRenderEffect(() => {
      this.appThreadEnd();
      this.show();
    });
  }

  private show(): void {
    void this.thread.closest('ion-content')?.scrollToBottom();
  }
}
