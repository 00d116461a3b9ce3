const CANCELED = ['cancel', 'challenge-closed', 'challenge-expired'];

/**
 * What a text of the captcha's package means: the token, "cancel", "expired" or "error". Nothing while the challenge
 * goes on. Only what the package calls a success can be a token.
 */
export function readOutcome(text: string, isSuccess: boolean | undefined) {
  if (text === 'open') return undefined;
  if (CANCELED.includes(text)) return 'cancel';
  if (text === 'expired' || text === 'token-expired') return 'expired';
  return isSuccess ? text : 'error';
}
