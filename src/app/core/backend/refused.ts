/** What an answer may say of its own success. */
export interface Outcome {
  success?: boolean;
  result?: unknown;
}

/** Whether the back-end has said no, in one of its ways. An answer that says nothing of it has worked. */
export function isRefused(answer: Outcome | null | undefined): boolean {
  const { success, result } = answer ?? {};
  return success === false || result === false || (typeof result === 'string' && result !== 'success');
}
