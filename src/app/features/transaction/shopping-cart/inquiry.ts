import { computed, effect, linkedSignal, signal, untracked } from '@angular/core';
import { ApiError } from '@core/backend/api-service';

/** How long nothing is asked after a change: another digit or another tap may follow. */
const PAUSE = 400;
/** Statuses of a back-end that would answer at another moment */
const passing = [401, 408, 429];

export interface InquiryRules<Question, Answer> {
  /** All that the answer depends on; it is compared by its content. Nothing while there is nothing to ask. */
  question(): Question | undefined;
  ask(question: Question): Promise<Answer>;
  /** The answer that stands for a refusal. Left out, a refusal is no answer. */
  refused?: NoInfer<Answer>;
  /** Whether the question rests on another answer that isn't known yet. The asking waits for it. */
  isEarly?(): boolean;
  /** Whether an answer isn't worth keeping: the question is asked again when it comes back, and on request. */
  isForgetful?(answer: NoInfer<Answer>): boolean;
  /** What the answers belong to, such as a purchase: nothing is left of them with the next one. */
  within?(): string | number;
  /** For what happens once. Gets the answer, or nothing when none came, and the one before it. */
  take?(answer: Answer | undefined, before: Answer | undefined): void;
}

/**
 * Asks the back-end whenever what there is to ask has changed; changes close to each other make one question.
 * The answer is kept with its question, and the two are compared whenever somebody reads it. So it is right
 * on a page that lies under another one, too: only the asking rests there.
 */
export class Inquiry<Question = unknown, Answer = unknown> {
  private readonly question = computed(() => this.rules.question());
  private readonly within = computed(() => this.rules.within?.());
  /** What tells one question from another */
  readonly text = computed(() => {
    const question = this.question();
    return question === undefined ? undefined : `${this.within()} ${JSON.stringify(question)}`;
  });
  private readonly given = signal<{ text: string; within: unknown; answer: Answer } | undefined>(undefined);
  /**
   * The question that has been asked to the end, with an answer or without one. Without one that is kept, it is
   * asked again when it comes back.
   */
  private readonly settled = linkedSignal<string | undefined, string | undefined>({
    source: this.text,
    computation: (_, before) => {
      const isAnswered = before?.value === this.given()?.text;
      return isAnswered && this.isKept() ? before?.value : undefined;
    },
  });
  private readonly round = signal(0);
  private readonly isAnswered = computed(() => this.text() === this.given()?.text);

  /** The answer to the present question */
  readonly answer = computed(() => (this.isAnswered() ? this.given()?.answer : undefined));
  /** The newest answer, be it to an earlier question: for what may go on showing until the next one comes. */
  readonly last = computed(() => {
    const given = this.given();
    return this.text() !== undefined && this.within() === given?.within ? given?.answer : undefined;
  });
  /** Whether an answer is still to come, from the moment of the change on. */
  readonly isOpen = computed(
    () => this.text() !== undefined && this.text() !== this.settled() && !this.rules.isEarly?.(),
  );
  /** Whether the answer is there, or there is nothing to ask. */
  readonly isKnown = computed(() => this.text() === undefined || (this.isAnswered() && !this.isOpen()));
  /** Whether there is a reason to ask again: no answer is there, or none that is kept. */
  readonly isWanting = computed(() => this.text() !== undefined && !(this.isKnown() && this.isKept()));

  constructor(private readonly rules: InquiryRules<Question, Answer>) {
    effect((onCleanup) => {
      this.round();
      const text = this.text();
      if (text === undefined || !this.isOpen()) return;
      const question = untracked(this.question)!;
      let isNewest = true;
      const timer = setTimeout(async () => {
        const answer = await this.answerTo(question);
        if (isNewest) this.take(text, answer);
      }, PAUSE);
      onCleanup(() => {
        isNewest = false;
        clearTimeout(timer);
      });
    });
  }

  /** The present answer counts until the next one comes. */
  askAgain(): void {
    this.settled.set(undefined);
    this.round.update((round) => round + 1);
  }

  /** Asks again if the question has been asked in vain. */
  retry(): void {
    if (this.isWanting() && !this.isOpen()) this.askAgain();
  }

  private isKept(): boolean {
    const given = this.given();
    return given !== undefined && !this.rules.isForgetful?.(given.answer);
  }

  private async answerTo(question: Question): Promise<Answer | undefined> {
    try {
      return (await this.rules.ask(question)) ?? this.rules.refused;
    } catch (error) {
      return isRefusal(error) ? this.rules.refused : undefined;
    }
  }

  private take(text: string, answer: Answer | undefined): void {
    // Under another page, nobody has noticed yet that something else is to be asked.
    if (this.text() !== text) return this.round.update((round) => round + 1);
    const before = this.last();
    if (answer !== undefined) this.given.set({ text, within: this.within(), answer });
    this.settled.set(text);
    this.rules.take?.(answer, before);
  }
}

/** Whether the back-end has said no to the question itself: a refused token says nothing about it. */
function isRefusal(error: unknown): boolean {
  if (!(error instanceof ApiError) || error.apiFunction === 'post_token') return false;
  return error.status >= 400 && error.status < 500 && !passing.includes(error.status);
}
