import type { DocumentNode } from '@apollo/client';
import { AppError, FrontendErrorCodes } from '#/core/errors/AppError';
import { apolloClient } from '#/core/graphql/apolloClient';
import { evictFields } from '#/core/graphql/evictFields';
import {
  type CachedField,
  type CreateInvestmentRuleInput,
  type EditInvestmentRuleInput,
  InvestmentRuleProductType,
  InvestmentRuleStatus,
  type PatchInvestmentRuleInput,
} from '#/core/graphql/schema.generated';
import { Journey, Logger, Squad } from '#/core/log/Logger';
import { done, over, type Verdict } from '#/core/submission/Submission';
import {
  CreateInvestmentRuleDocument,
  EditInvestmentRuleDocument,
  type InvestmentPlanFragment,
  InvestmentRuleDocument,
  InvestmentRuleOfRequestDocument,
  PatchInvestmentRuleDocument,
} from './investmentRules.generated';

type Incomplete<Input, Fields extends keyof Input> = Omit<Input, Fields> & {
  [Field in Fields]?: Input[Field] | null;
};

/** The customer's own fields may still be missing: the functions below refuse to send without them. */
type NewInvestmentRule = Incomplete<Omit<CreateInvestmentRuleInput, 'runDate'>, 'tmAccountId' | 'amount'> & {
  additionalRefetchQueries?: readonly DocumentNode[];
};
type EditedInvestmentRule = Incomplete<EditInvestmentRuleInput, 'id' | 'amount' | 'daysOfMonth'>;
type PatchedInvestmentRule = Incomplete<PatchInvestmentRuleInput, 'id' | 'amount'>;

const missingData = (action: 'creating' | 'editing', additionalData: Record<string, unknown>) =>
  new AppError(FrontendErrorCodes.MissingRequiredData, {
    debugMessage: `Required data is not defined for ${action} investment rule`,
    additionalData,
  });

/** The customer's running plans for one kind of product. */
export const getProductInvestmentRuleListQueryVariables = (productType: InvestmentRuleProductType) => ({
  input: { productTypes: [productType], statuses: [InvestmentRuleStatus.Active] },
});

/** The plan that runs for a product. A list that is late still holds one that has ended since. */
export const findRunningPlan = (plans: readonly InvestmentPlanFragment[] | undefined, product: string) =>
  plans?.find(({ productCode, status }) => productCode === product && status === InvestmentRuleStatus.Active);

/**
 * Every list of plans is read again, and then what the caller names. The plan exists by then, so a refresh that
 * fails is logged: shown as a failure, it would have the customer make the plan twice.
 */
async function refresh(fieldNames: readonly CachedField[], then: readonly DocumentNode[] = []): Promise<void> {
  try {
    await apolloClient.refetchQueries({ updateCache: (cache) => evictFields(cache, fieldNames) });
    if (then.length > 0) await apolloClient.refetchQueries({ include: [...then] });
  } catch (error) {
    Logger.error(error, { fieldNames }, { squad: Squad.INVESTMENTS, journey: Journey.RECURRING_INVESTMENT_RULE });
  }
}

/** For a plan that was made although its answer was lost. */
export const refreshInvestmentRules = () => refresh(['investmentRule', 'investmentRuleList']);

/** Resolves when the lists show the new plan. The bank makes one plan of a `requestId`, however often it is sent. */
export async function createInvestmentRule({ additionalRefetchQueries, ...rule }: NewInvestmentRule) {
  const { tmAccountId, amount } = rule;
  if (!tmAccountId || !Number(amount)) throw missingData('creating', { tmAccountId, amount });

  const result = await apolloClient.mutate({
    mutation: CreateInvestmentRuleDocument,
    variables: {
      input: {
        requestId: rule.requestId,
        frequency: rule.frequency,
        tmAccountId,
        runDate: new Date().toISOString(),
        productType: rule.productType,
        productCode: rule.productCode,
        orderSide: rule.orderSide,
        amount: amount ?? 0,
        currency: rule.currency,
        orderValuationId: rule.orderValuationId,
        daysOfMonth: rule.daysOfMonth,
      },
    },
    context: { requestId: rule.requestId },
  });
  await refresh(['investmentRuleList'], additionalRefetchQueries);
  return result;
}

/** What became of a request whose answer was lost. Nothing when the bank has no such plan. */
export async function findInvestmentRuleOfRequest<Result>(
  requestId: string,
  resultOf: (plan: InvestmentPlanFragment) => Result,
): Promise<Verdict<Result> | undefined> {
  const { data } = await apolloClient.query({
    query: InvestmentRuleOfRequestDocument,
    variables: { requestId },
    fetchPolicy: 'no-cache',
  });
  const plan = data?.investmentRuleOfRequest;
  if (!plan) return undefined;
  return plan.status === InvestmentRuleStatus.Cancelled ? over() : done(resultOf(plan));
}

type ChangedTerms = { id: string; amount: number; daysOfMonth: readonly number[]; productCode?: string };

/**
 * The bank tells no attempts at a change apart: what the plan holds afterwards says whether it went through. One that
 * has ended keeps its terms.
 */
export async function findChangedInvestmentRule({ id, amount, daysOfMonth, productCode }: ChangedTerms) {
  const { data } = await apolloClient.query({
    query: InvestmentRuleDocument,
    variables: { id },
    fetchPolicy: 'no-cache',
  });
  const plan = data?.investmentRule;
  const isChanged =
    plan?.status === InvestmentRuleStatus.Active &&
    plan.amount === amount &&
    plan.daysOfMonth.join() === daysOfMonth.join() &&
    (!productCode || plan.productCode === productCode);
  return isChanged ? plan : undefined;
}

export async function editInvestmentRule({ id, amount, daysOfMonth }: EditedInvestmentRule) {
  if (!id || !Number(amount) || !daysOfMonth) throw missingData('editing', { id, amount });

  const result = await apolloClient.mutate({
    mutation: EditInvestmentRuleDocument,
    variables: { input: { id, amount: amount ?? 0, daysOfMonth } },
  });
  await refresh(['investmentRule', 'investmentRuleList']);
  return result;
}

export async function patchInvestmentRule(
  { id, amount, daysOfMonth, productCode }: PatchedInvestmentRule,
  productType: InvestmentRuleProductType,
) {
  if (!id || !Number(amount)) throw missingData('editing', { id, amount });

  const result = await apolloClient.mutate({
    mutation: PatchInvestmentRuleDocument,
    variables: { input: { id, amount: amount ?? 0, daysOfMonth, productCode } },
  });
  const basket = productType === InvestmentRuleProductType.Basket ? (['investmentBasketByRule'] as const) : [];
  await refresh([...basket, 'investmentRule', 'investmentRuleList']);
  return result;
}
