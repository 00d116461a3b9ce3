/**
 * Signed headers for what stands between the app and a shop. They win over the app's own headers. No shop asks for any
 * today: the customer's token is all that it checks.
 */
export const createJWTHeaders = async (): Promise<Record<string, string>> => ({});
