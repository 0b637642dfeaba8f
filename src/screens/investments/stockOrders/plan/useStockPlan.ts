/*
 * Gathers what makes up a plan, its amount, days and paying account, and decides whether it can be
 * reviewed. An edited plan supplies the starting values; a new one starts from 0 and is compared
 * with the plans already running for the stock.
 */
import '../../plans/controls/stockPlanTexts';
import './texts';
import { useState } from 'react';
import { CurrencyCode, InvestmentRuleProductType } from '#/core/graphql/schema.generated';
import { useTranslation } from '#/core/texts/useTranslation';
import { US_RECURRING_MIN_AMOUNT } from '#/domain/investments/orders/tradingConstants';
import { findRunningPlan, getProductInvestmentRuleListQueryVariables } from '../../common/rules/investmentRules';
import { type InvestmentPlanFragment, useInvestmentRuleListQuery } from '../../common/rules/investmentRules.generated';
import { useInvestmentFrequencyPicker } from '../../plans/controls/useInvestmentFrequencyPicker';
import { useInvestmentSettlementAccount } from '../settlement/useInvestmentSettlementAccount';

/** A plan as the customer enters it: how much, when, and from which account. */
export function useStockPlan(
  ric: string,
  editedRule: InvestmentPlanFragment | undefined,
  entry?: { amount: number; setAmount: (amount: number) => void },
) {
  const t = useTranslation();
  const currency = CurrencyCode.USD;
  // What is left alone follows the plan.
  const [ownAmount = editedRule?.amount ?? 0, setOwnAmount] = useState<number>();
  // The caller's entry replaces value and setter together, so the amount has one owner. Otherwise
  // only an undefined own amount falls back to the plan, and an entered 0 stays 0.
  const { amount, setAmount } = entry ?? { amount: ownAmount, setAmount: setOwnAmount };
  const picker = useInvestmentFrequencyPicker({ defaultDays: editedRule?.daysOfMonth });
  const settlement = useInvestmentSettlementAccount(currency, undefined, 'ICA', editedRule?.tmAccountId);
  // Only a new plan can stand beside another, so a change does not load the list.
  const plans = useInvestmentRuleListQuery({
    variables: getProductInvestmentRuleListQueryVariables(InvestmentRuleProductType.SecuritiesUs),
    skip: Boolean(editedRule),
  });
  // An amount of 0 is not reported as too low, so an untouched form shows no error, though
  // canReview still holds it back.
  const isBelowMinimum = amount > 0 && amount < US_RECURRING_MIN_AMOUNT;

  return {
    ric,
    editedRule,
    currency,
    amount,
    setAmount,
    picker,
    frequency: t('investments.stockRecurringOrder.frequency.label', { days: picker.recurringOrderRunDayLabel }),
    settlement,
    /** Another plan for the same stock, which may stand beside this one. */
    existingRule: findRunningPlan(plans.data?.investmentRuleList, ric),
    isBelowMinimum,
    canReview: amount > 0 && !isBelowMinimum && picker.days.length > 0 && Boolean(settlement.settlementAccountTmId),
  };
}

/**
 * Derived from the hook, so code that takes a whole plan follows when a field is added or removed.
 */
export type StockPlanEntries = ReturnType<typeof useStockPlan>;
