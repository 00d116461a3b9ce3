/** The GraphQL endpoint of the shop at this public address. */
export const createApiUrl = (publicShopUrl: string) => `${publicShopUrl.replace(/\/*$/, '/')}graphql/`;
