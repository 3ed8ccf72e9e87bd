/** Runs what the user can do without: a failure is only logged. */
export async function harmless(what: string, work: () => Promise<unknown>): Promise<void> {
  try {
    await work();
  } catch (error) {
    console.warn(`${what} failed`, error);
  }
}
