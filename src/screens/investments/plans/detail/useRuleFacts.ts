import './texts';
import '../list/texts';
import type { ReactNode } from 'react';
import { useDayjsi18n } from '#/components/calendar/useDayjsi18n';
import type { KeyValueItemType } from '#/components/keyValueMenu/KeyValueItems';
import { amountWithCurrency } from '#/components/numbers/money';
import { InvestmentRuleStatus } from '#/core/graphql/schema.generated';
import { useTranslation } from '#/core/texts/useTranslation';
import { useRunDaysText } from '../controls/useRunDaysText';
import { getRecurringOrderDateLabel, type InvestmentRule, isSingleOrder } from '../list/investmentRules';

export function useRuleFacts(rule: InvestmentRule, name: ReactNode): KeyValueItemType[] {
  const t = useTranslation();
  const dates = useDayjsi18n();
  const writeRunDays = useRunDaysText();
  const { productType, status, amount, currency, daysOfMonth, runDate } = rule;
  const once = isSingleOrder(rule) ? '.oneTime' : '';

  return [
    { keyTitle: t('investments.recurringRule.detail.status'), value: t(`investments.recurringRule.status.${status}`) },
    { keyTitle: t('investments.recurringRule.detail.product'), value: name, multipleLines: true },
    {
      keyTitle: t(`investments.recurringRule.detail.amount${once}`),
      value: amountWithCurrency(amount, currency),
    },
    {
      keyTitle: t('investments.recurringRule.detail.days'),
      value: writeRunDays(daysOfMonth, (date) => getRecurringOrderDateLabel({ productType, date, t })),
      multipleLines: true,
    },
    ...(status === InvestmentRuleStatus.Active
      ? [
          {
            keyTitle: t(`investments.recurringRule.detail.nextRun${once}`),
            value: dates.getLocalisedFormat('dayMonthYear', runDate),
          },
        ]
      : []),
  ];
}
