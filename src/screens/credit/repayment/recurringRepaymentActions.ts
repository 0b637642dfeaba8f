import '#/domain/orders/texts';
import { toHongKongDay } from '#/components/dates/hongKongTime';
import { apolloClient } from '#/core/graphql/apolloClient';
import { forget } from '#/core/graphql/changeList';
import { refetchActivitiesAndBalances } from '#/core/graphql/refetchActivitiesAndBalances';
import { ActivityStatus, Event } from '#/core/graphql/schema.generated';
import { done, processing, refused, type Submission } from '#/core/submission/Submission';
import {
  AddRecurringRepaymentDocument,
  DeleteRecurringRepaymentDocument,
  RecurringRepaymentsDocument,
  RepaymentOfRequestDocument,
  type RepaymentRuleFragment,
  UpdateRecurringRepaymentDocument,
} from '#/domain/credit/repayment/repayment.generated';
import { asFirstDay } from '#/domain/payments/transfers/schedule/schedule';
import { getRecurringRepaymentMutationInput, type RepaymentDraft, type RepaymentOrder } from './repaymentOrder';
import { hasSameTerms } from './useRecurringRepaymentsValidation';

function verdictOf(rule: RepaymentRuleFragment | null | undefined) {
  if (!rule) return undefined;
  // A rule that is still to run is set up, whatever became of a run.
  if (rule.nextRunDate || !rule.lastRun || rule.lastRun.status === ActivityStatus.Completed) return done(rule);
  return rule.lastRun.status === ActivityStatus.Failed ? refused('ERR_PAY_001') : processing(rule);
}

/** Repays at once or sets a rule up: to the bank, an instant repayment is a one-off rule for today. */
export const addRecurringRepayment: Submission<RepaymentDraft, RepaymentRuleFragment> = {
  name: 'AddRecurringRepayment',
  title: 'order.repayment',
  tellsApart: {
    amountCondition(_, draft) {
      const { amountType, amount } = getRecurringRepaymentMutationInput(draft);
      return { amountType, amount };
    },
    whenCondition: (when, draft, daysAgo) => [
      getRecurringRepaymentMutationInput(draft).startDateType,
      asFirstDay()(toHongKongDay(when.date), draft, daysAgo),
    ],
    // If the first attempt went through, the account that it emptied is no longer on offer.
    fromAccount: false,
    toAccount: ({ id }) => id,
    frequency: true,
  },

  async send(draft, requestId) {
    const { data } = await apolloClient.mutate({
      mutation: AddRecurringRepaymentDocument,
      variables: { input: { ...getRecurringRepaymentMutationInput(draft), requestId } },
      context: { requestId },
    });
    return verdictOf(data?.addRecurringRepayment);
  },

  async find({ requestId }) {
    const { data } = await apolloClient.query({
      query: RepaymentOfRequestDocument,
      variables: { requestId },
      fetchPolicy: 'no-cache',
    });
    return verdictOf(data?.repaymentOfRequest);
  },

  events: [Event.ActivityUpdatedEvent],
  patience: 8000,
  refresh: refetchActivitiesAndBalances,
};

async function readRules() {
  const { data } = await apolloClient.query({ query: RecurringRepaymentsDocument, fetchPolicy: 'no-cache' });
  return data?.recurringRepayments;
}

async function isRuleSaved(id: string, order: RepaymentOrder) {
  const rule = (await readRules())?.find((each) => each.id === id);
  return rule !== undefined && hasSameTerms(rule, order);
}

/** The answer may have been lost after the rule was changed. */
export async function updateRecurringRepayment(id: string, order: RepaymentOrder, requestId: string) {
  try {
    const { data } = await apolloClient.mutate({
      mutation: UpdateRecurringRepaymentDocument,
      variables: { id, input: { ...order, requestId } },
    });
    return Boolean(data?.updateRecurringRepayment);
  } catch (error) {
    if (await isRuleSaved(id, order).catch(() => false)) return true;
    throw error;
  }
}

const isRuleGone = async (id: string) => (await readRules())?.every((rule) => rule.id !== id) ?? false;

/** The answer may have been lost after the rule was deleted, and the bank refuses to delete it again. */
export async function deleteRecurringRepayment(id: string) {
  try {
    const { data } = await apolloClient.mutate({ mutation: DeleteRecurringRepaymentDocument, variables: { id } });
    if (!data?.deleteRecurringRepayment) return false;
  } catch (error) {
    if (!(await isRuleGone(id).catch(() => false))) throw error;
  }
  forget(apolloClient.cache, { __typename: 'RecurringRepayment', id });
  return true;
}
