/** What an answer may say of its own success. */
export interface Outcome {
  success?: unknown;
  result?: unknown;
}

/** Whether the back-end has said no, in one of its ways. An answer that says nothing of it has worked. */
export function isRefused(answer: Outcome | null | undefined): boolean {
  const { success, result } = answer ?? {};
  const isNo = [success, result].some((said) => said === false || said === 'false');
  return isNo || (typeof result === 'string' && result !== 'success');
}

/** Whether the back-end has said yes, where an answer that says nothing is no yes. */
export function isAccepted(answer: Outcome | null | undefined): boolean {
  return Boolean(answer?.success) && !isRefused(answer);
}
