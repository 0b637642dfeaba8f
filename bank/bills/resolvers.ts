import { type Activity, activitiesOf, isKind } from '../activities/activities.ts';
import { pageOf } from '../activities/listing.ts';
import { findCreditAccount, maySpend } from '../credit/creditAccounts.ts';
import { currentCustomer } from '../customer/customer.ts';
import { forbidden } from '../frame/BankError.ts';
import type { Bank } from '../frame/bank.ts';
import type { Context, Resolvers, Source } from '../frame/domain.ts';
import { rememberListedNames } from '../payments/payees/knownNames.ts';
import { changeTimetable, checkNotFrozen } from '../payments/rules/changes.ts';
import { payingAccountOf } from '../payments/rules/payingAccountOf.ts';
import { nextDayOf, noteEnd } from '../payments/transfers/instructions.ts';
import { paysMore, paysSooner } from '../payments/transfers/tellOfPlan.ts';
import { checkOrConfirm, confirmSavedBill, unregisterBill } from './billNumbers.ts';
import { checkLaterBill } from './billOrders.ts';
import { type BillRule, billRulesOf, ownBillRule, removeBillRule } from './billRules.ts';
import { billPaymentOfRequest, makeBillPayment } from './makeBillPayment.ts';
import { MERCHANTS, termsOf } from './merchants.ts';
import { checkNewBill, checkNickname, ownSavedBill, type SavedBill, saveBill, savedBillsOf } from './savedBills.ts';

const TOP_MERCHANTS = 6;

const me = (context: Context) => currentCustomer(context).id;

function describeSavedBill(saved: SavedBill): Source<'BillPayee'> {
  const { merchant, bill } = termsOf(saved);
  return { ...saved, merchant, bill: merchant.bills.includes(bill) ? bill : null };
}

function describeRule(bank: Bank, rule: BillRule): Source<'BillPaymentRule'> {
  const { startDate, frequency, endDate } = rule.schedule;
  return {
    ...rule.order,
    ...termsOf(rule.order),
    id: rule.id,
    fromAccount: payingAccountOf(bank, rule.order),
    scheduleDetails: {
      scheduleStartDate: startDate,
      nextPaymentDate: nextDayOf(rule),
      recurringDetails: frequency && { frequency, endDate },
    },
  };
}

function topPaidMerchants(bank: Bank, customerId: string) {
  const paid = activitiesOf(bank, customerId)
    .filter(isKind('ActivityBillPaymentTransaction'))
    .filter(({ status }) => status === 'COMPLETED');
  return [...Map.groupBy(paid, ({ merchantNo }) => merchantNo)]
    .sort(([, a], [, b]) => b.length - a.length)
    .flatMap(([number]) => MERCHANTS.filter(({ merchantNo }) => merchantNo === number))
    .slice(0, TOP_MERCHANTS);
}

export const resolvers: Resolvers = {
  Query: {
    billPaymentMerchants: () => MERCHANTS,
    topPaidMerchants: (_, __, context) => topPaidMerchants(context.bank, me(context)),
    billPayees: (_, __, context) => savedBillsOf(context.bank, me(context)).map(describeSavedBill),
    billPaymentRules: (_, __, context) =>
      billRulesOf(context.bank, me(context)).map((rule) => describeRule(context.bank, rule)),
    billPaymentHistoryV2(_, { filter: { count, bill, ...filter } }, context) {
      const isMeant = (activity: Activity) =>
        !bill ||
        (isKind('ActivityBillPaymentTransaction')(activity) &&
          activity.merchantNo === bill.merchantNo &&
          activity.billAccount === bill.billAccount);
      return pageOf(context.bank, me(context), { filter, isMeant, includePending: true, first: count });
    },
    billPaymentOfRequest: (_, { requestId }, context) => billPaymentOfRequest(context.bank, me(context), requestId),
  },
  Mutation: {
    validateBillPayee: (_, { input }, context) => Boolean(checkNewBill(context.bank, me(context), input)),
    addBillPayee(_, { input }, context) {
      const { bank } = context;
      const customerId = me(context);
      confirmSavedBill(context, { ...checkNewBill(bank, customerId, input), customerId });
      return describeSavedBill(saveBill(bank, customerId, input));
    },
    updateBillPayee(_, { billPayeeId, nickname }, context) {
      const saved = ownSavedBill(context.bank, me(context), billPayeeId);
      const renamed = { ...saved, nickname: checkNickname(nickname) };
      confirmSavedBill(context, renamed, true);
      rememberListedNames(context.bank, saved.customerId);
      return describeSavedBill(Object.assign(saved, renamed));
    },
    deleteBillPayee(_, { billPayeeId }, context) {
      const { bank } = context;
      const saved = ownSavedBill(bank, me(context), billPayeeId);
      rememberListedNames(bank, saved.customerId);
      bank.state.savedBills = bank.state.savedBills.filter((other) => other !== saved);
      unregisterBill(bank, saved);
      return true;
    },
    checkBillPaymentEligibility(_, { input }, context) {
      if (input.customerId !== me(context)) throw forbidden('customer');
      const account = findCreditAccount(context.bank, input.customerId);
      return { isApproved: account !== undefined && maySpend(account) };
    },
    makeBillPayment: (_, { input }, context) => makeBillPayment(context, input),
    updateBillPaymentInstruction(_, { input }, context) {
      const { bank } = context;
      const rule = ownBillRule(bank, me(context), input.paymentInstructionId);
      const timetable = changeTimetable(bank, rule, input.schedule);
      const isNoMore = !paysMore(rule, input);
      const wasRegistered = rule.order.wasRegistered && isNoMore;
      const wanted = { ...rule.order, amount: input.amount.toFixed(), wasRegistered };
      const check = () => checkLaterBill(bank, wanted, input.schedule.startDate);
      const isExpected = isNoMore && !paysSooner(rule, input);
      const order = checkOrConfirm(context, wanted, check, { schedule: input.schedule, isExpected });
      return describeRule(bank, Object.assign(rule, timetable, { order }));
    },
    deleteBillPaymentInstruction(_, { paymentInstructionId }, context) {
      const rule = ownBillRule(context.bank, me(context), paymentInstructionId);
      checkNotFrozen(context.bank, rule);
      rememberListedNames(context.bank, rule.order.customerId);
      removeBillRule(context.bank, paymentInstructionId);
      noteEnd(context.bank, rule);
      return true;
    },
  },
};
