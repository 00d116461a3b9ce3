const TEXTS = {
  /** The phone had no network: what was sent has never left it. */
  offline: 'Network request failed',
  broken: 'Network request failed',
  /** The time limit has passed. */
  late: 'Aborted',
};

/** A request that nobody answered. Phones and browsers word that differently. */
export class NoAnswer extends Error {
  override name = 'NoAnswer';

  constructor(
    readonly reason: keyof typeof TEXTS,
    cause: unknown,
  ) {
    super(TEXTS[reason], { cause });
  }
}
