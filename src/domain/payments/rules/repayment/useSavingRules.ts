import './texts';
import { useDayjsi18n } from '#/components/calendar/useDayjsi18n';
import { inHkd } from '#/components/numbers/inHkd';
import { AmountType, RecurringRepaymentFrequency } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import { NavigationAnimation } from '#/core/navigation/navigationAnimation';
import { Routes } from '#/core/navigation/routes';
import { type TranslationFunction, useTranslation } from '#/core/texts/useTranslation';
import { PillType } from '#/designKit/pill/Pill';
import { AMOUNT_LABELS, getAmountOption, getWhenConditionStartDate } from '#/domain/credit/repayment/conditions';
import type { RepaymentRuleRow } from '#/domain/credit/repayment/useRecurringRepaymentRules';
import { prepareRules } from '../prepareRules';
import type { RulePill } from '../Rule';
import { getRunStatus } from './getRunStatus';

const PILLS = {
  failed: PillType.NEGATIVE,
  pending: PillType.PROGRESS,
  done: PillType.POSITIVE,
  nothingDue: PillType.SUPPORTING,
} as const;

function getPill({ rule, fromAccount }: RepaymentRuleRow, t: TranslationFunction): RulePill | undefined {
  const isActive = rule.nextRunDate !== null;
  if (isActive && !fromAccount) return { type: PillType.NEGATIVE, text: t('lending.credit.rules.status.broken') };
  const status = getRunStatus(rule);
  if (isActive && (status === 'done' || status === 'nothingDue')) return undefined;
  return { type: PILLS[status], text: t(`lending.credit.rules.status.${status}`) };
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
