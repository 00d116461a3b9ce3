/** Ends work that the app has given up itself, since nobody waits for it any more. There is nothing to tell or report. */
export class Dropped extends Error {
  override name = 'Dropped';

  /** `mayBeDone`: the shop has not refused what it was asked for. */
  constructor(readonly mayBeDone = false) {
    super('Aborted');
  }
}
