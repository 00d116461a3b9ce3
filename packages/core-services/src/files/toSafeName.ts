const MAX_LENGTH = 64;

/** A name that can't lead out of its folder, with its ending: players and viewers go by that. */
export const toSafeName = (name: string) =>
  name
    .replace(/[?#].*$/s, '')
    .replace(/[^\p{L}\p{N}._-]+/gu, '-')
    .slice(-MAX_LENGTH)
    .replace(/^[.-]+/, '') || 'file';
