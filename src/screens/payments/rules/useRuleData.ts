import { HIDDEN_AMOUNT } from '#/components/amount/HIDDEN_AMOUNT';
import { useDayjsi18n } from '#/components/calendar/useDayjsi18n';
import { fromHongKongDay } from '#/components/dates/hongKongTime';
import { amountWithCurrency } from '#/components/numbers/money';
import { SavingRuleStatus } from '#/core/graphql/schema.generated';
import { SupportedLanguages } from '#/core/texts/languages';
import { useLocale } from '#/core/texts/useLocale';
import { useTranslation } from '#/core/texts/useTranslation';
import type { KivIconName } from '#/designKit/icon/KivIconName';
import { getAccountName } from '#/screens/accounts/data/getAccountName';
import type { Rule } from './Rule';
import './texts';

type RuleData = { primaryIcon: KivIconName; secondaryIcon: KivIconName; title: string; description: string };

/** What a rule's row is drawn from. */
export function useRuleData(rule: Rule, isAmountHidden = false): RuleData {
  const t = useTranslation();
  const locale = useLocale();
  const dates = useDayjsi18n();

  if (rule.__typename === 'Edda') {
    return {
      primaryIcon: 'bank',
      secondaryIcon: 'arrowDown',
      title: locale === SupportedLanguages.En ? rule.bankName : rule.bankNameTC,
      description: t('payment.rules.edda.description', { last4: rule.accountNumber.slice(-4) }),
    };
  }

  const accounts = t('payment.rules.savingRule.accounts', {
    from: getAccountName(t, rule.fromAccount),
    to: getAccountName(t, rule.toAccount),
  });
  const nextRun = t('payment.rules.savingRule.next', {
    date: dates.getLocalisedFormat('dayMonthYear', fromHongKongDay(rule.nextRunDate)),
  });
  return {
    primaryIcon: 'goals',
    secondaryIcon: 'recurring',
    title: t('payment.rules.savingRule.title', {
      amount: isAmountHidden ? `${HIDDEN_AMOUNT} ${rule.currency}` : amountWithCurrency(rule.amount, rule.currency),
      frequency: t(`common.frequency.unit.${rule.frequency}`),
    }),
    description: rule.status === SavingRuleStatus.Active ? `${accounts}\n${nextRun}` : accounts,
  };
}
