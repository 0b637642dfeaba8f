import './texts';
import { useDayjsi18n } from '#/components/calendar/useDayjsi18n';
import { inHkd } from '#/components/numbers/inHkd';
import { ActivityStatus, AmountType, RecurringRepaymentFrequency } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import { NavigationAnimation } from '#/core/navigation/navigationAnimation';
import { Routes } from '#/core/navigation/routes';
import { type TranslationFunction, useTranslation } from '#/core/texts/useTranslation';
import { PillType } from '#/designKit/pill/Pill';
import { AMOUNT_LABELS, getAmountOption, getWhenConditionStartDate } from '#/domain/credit/repayment/conditions';
import type { RepaymentRuleRow } from '#/domain/credit/repayment/useRecurringRepaymentRules';
import { prepareRules } from '../prepareRules';
import type { RulePill } from '../Rule';

function getPill({ rule, fromAccount }: RepaymentRuleRow, t: TranslationFunction): RulePill | undefined {
  const { lastRun, nextRunDate } = rule;
  if (nextRunDate && !fromAccount) return { type: PillType.NEGATIVE, text: t('lending.credit.rules.status.broken') };
  if (lastRun?.status === ActivityStatus.Failed)
    return { type: PillType.NEGATIVE, text: t('lending.credit.rules.status.failed') };
  if (lastRun?.status === ActivityStatus.Pending)
    return { type: PillType.PROGRESS, text: t('lending.credit.rules.status.pending') };
  return nextRunDate ? undefined : { type: PillType.POSITIVE, text: t('lending.credit.rules.status.done') };
}

/** The rows of the rule list, newest first, and the way to add one. */
export function useSavingRules(rows: readonly RepaymentRuleRow[], toAccount: { id: string } | null | undefined) {
  const t = useTranslation();
  const dates = useDayjsi18n();

  function editRule(row: RepaymentRuleRow) {
    if (!toAccount) return;
    NavigationService.navigateWithParams(Routes.CreditRecurringRepayment, {
      toAccount,
      defaultRecurringRepayment: row,
      navAnimation: NavigationAnimation.FromBottom,
    });
  }

  function addRule() {
    if (toAccount) NavigationService.navigateWithParams(Routes.CreditRecurringRepayment, { toAccount });
  }

  function describe(row: RepaymentRuleRow) {
    const { rule } = row;
    const isMonthly = rule.frequency === RecurringRepaymentFrequency.Monthly;
    const isFigure = rule.nextRunDate !== null && rule.amountType !== AmountType.CustomAmount;
    const date = dates.getLocalisedFormat('dayMonthYear', getWhenConditionStartDate(rule));
    return {
      ...row,
      title: isFigure
        ? t(AMOUNT_LABELS[getAmountOption(rule.amountType)])
        : inHkd(rule.lastRun && !rule.nextRunDate ? rule.lastRun.amount : rule.amount),
      schedule: isMonthly ? t('lending.credit.rules.monthly', { date }) : date,
      isSpent: rule.nextRunDate === null,
      _pillProps: getPill(row, t),
      onItemPress: () => editRule(row),
    };
  }

  const newestFirst = [...rows].sort((a, b) => b.rule.createdAt.localeCompare(a.rule.createdAt));
  return { savingRules: prepareRules(newestFirst.map(describe), 'CreditPaymentRule', editRule), addRule };
}
