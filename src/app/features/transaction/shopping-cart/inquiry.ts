import { computed, effect, Signal, signal } from '@angular/core';

/** How long nothing is asked after a change: another digit or another tap may follow. */
const PAUSE = 400;

/**
 * Asks the back-end whenever what there is to ask has changed. Changes close to each other make one question,
 * and only the newest one's answer is taken.
 */
export class Inquiry<Question, Answer> {
  private readonly question: Signal<Question | undefined>;
  private readonly settled = signal<Question | undefined>(undefined);
  private readonly round = signal(0);
  private isLost = false;
  /** Whether an answer is still to come, from the moment of the change on. */
  readonly isOpen = computed(() => this.question() !== undefined && this.question() !== this.settled());

  /** `take` gets the answer, or nothing when none came. There is nothing to ask while `question` is undefined. */
  constructor(
    question: () => Question | undefined,
    ask: (question: Question) => Promise<Answer>,
    take: (answer: Answer | undefined) => void,
  ) {
    this.question = computed(question, {
      equal: (one, other) => JSON.stringify(one) === JSON.stringify(other),
    });
    effect((onCleanup) => {
      const question = this.question();
      this.round();
      if (question === undefined) return;
      let isNewest = true;
      const timer = setTimeout(async () => {
        const answer = await ask(question).catch(() => undefined);
        if (!isNewest) return;
        this.isLost = !answer;
        take(answer ?? undefined);
        this.settled.set(question);
      }, PAUSE);
      onCleanup(() => {
        isNewest = false;
        clearTimeout(timer);
      });
    });
  }

  askAgain(): void {
    this.settled.set(undefined);
    this.round.update((round) => round + 1);
  }

  /** Asks again if the last question got no answer. */
  retry(): void {
    if (this.isLost) this.askAgain();
  }
}
