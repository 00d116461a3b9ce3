/*
 * Answers the `loyalty` query with the terms of the club: amounts pass through `fromEuros` with
 * the request's context, and texts through `say`.
 */
import { benefits, CASHBACK_PERCENT, CLUB_VOUCHER, questions, VIP_EUROS, VIP_MONTHS } from '../data/club';
import { fromEuros } from '../records/customer';
import type { Resolvers } from './index';

export const club: Resolvers = {
  Query: {
    // A benefit without an icon and a question without an answer pass their empty value on, so no
    // address is built and no text looked up for them.
    loyalty: (_, __, context) => ({
      vipThresholdScore: fromEuros(context, VIP_EUROS),
      vipThresholdMonths: VIP_MONTHS,
      cashbackPercentage: CASHBACK_PERCENT,
      registrationVoucher: {
        voucherValue: fromEuros(context, CLUB_VOUCHER.euros),
        minimalOrderValue: fromEuros(context, CLUB_VOUCHER.fromEuros),
      },
      benefits: benefits.map(({ title, lead, description, icon }) => ({
        title: context.say(title),
        lead: context.say(lead),
        description: context.say(description),
        icon: icon && `${context.origin}/img/icon/${icon}.svg`,
      })),
      faq: questions.map(({ question, answer }) => ({
        question: context.say(question),
        answer: answer && context.say(answer),
      })),
    }),
  },
};
