/**
 * Lets the newest run win. A run asks for its mark when it starts; once a newer one has started, the
 * mark turns false, and whatever the older run has fetched is to be dropped.
 */
export class Latest {
  private newest = 0;

  begin(): () => boolean {
    const run = ++this.newest;
    return () => run === this.newest;
  }
}
