import { findProduct } from '../data/catalogue';
import { refuse } from '../errors';
import { createCheck } from '../forms/address';
import { EMAIL, keeps } from '../forms/rules';
import type { Resolvers } from './index';

export const stockAlert: Resolvers = {
  Mutation: {
    setStockAlert: (_, { productId, email }: { productId: string; email: string }, context) => {
      const check = createCheck(context);
      if (!keeps(EMAIL, email)) check.fail('email', EMAIL.message);
      check.end();
      if (!findProduct(productId)) throw refuse(`There is no product ${productId}`);
      return { success: true };
    },
  },
};
