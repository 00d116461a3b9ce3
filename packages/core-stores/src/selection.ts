/**
 * Whether there is something to save. A selection that was never filled from the customer's record has nothing to be
 * compared with: saving it would wipe out what the customer chose before.
 */
export const isChanged = (initial: ReadonlyMap<string, unknown> | null, current: ReadonlyMap<string, unknown>) =>
  initial !== null && (initial.size !== current.size || [...current.keys()].some((key) => !initial.has(key)));
