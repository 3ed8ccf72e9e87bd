import { computed, Injectable, signal } from '@angular/core';

/** The bar at the top of the profile: something that was tapped is under way. */
@Injectable()
export class ProfileProgress {
  private readonly requests = signal(0);
  readonly isShown = computed(() => this.requests() > 0);

  /** The answer, or nothing when none comes. */
  async during<T>(request: Promise<T>): Promise<T | undefined> {
    this.requests.update((count) => count + 1);
    const answer = await request.catch(() => undefined);
    this.requests.update((count) => count - 1);
    return answer;
  }
}
