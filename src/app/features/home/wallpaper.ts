import { booleanAttribute, Component, input } from '@angular/core';

/** A picture behind the content; nothing shows when it does not load. The page places what lies on it. */
@Component({
  selector: 'app-wallpaper',
  template: `
    <div class="room">
      <div
        class="picture"
        [class.still]="still()"
        [class.tiled]="tiled()"
        [style.background-image]="picture()"
      ></div>
    </div>
    <ng-content />
  `,
  styles: `
    :host {
      position: relative;
      isolation: isolate;
      display: flex;
      flex-direction: column;
      justify-content: var(--place, flex-end);
      min-height: 100%;
    }

    .room {
      position: absolute;
      z-index: -1;
      inset: 0;
      overflow: clip;
    }

    .picture {
      height: 100%;
      background: center / cover no-repeat;
    }

    .still {
      position: sticky;
      top: 0;
      height: 100vh;
      max-height: 100%;
    }

    .tiled {
      background: top left repeat;
    }
  `,
})
export class Wallpaper {
  /** As a style: "url(...)". */
  readonly picture = input<string>();
  /** Whether it stays where it is while the content scrolls over it. */
  readonly still = input(false, { transform: booleanAttribute });
  /** At its own size, over and over. */
  readonly tiled = input(false, { transform: booleanAttribute });
}
