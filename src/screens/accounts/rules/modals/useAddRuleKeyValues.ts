/*
 * Turns the terms of a new saving rule into the labelled rows of its confirmation: amount, from,
 * to, frequency and start, in that order.
 */
import '#/domain/payments/rules/texts';
import type { KeyValueItemType } from '#/components/keyValueMenu/KeyValueItems';
import { amountWithCurrency } from '#/components/numbers/money';
import { useTranslation } from '#/core/texts/useTranslation';
import type { NamedAccount } from '#/domain/accounts/data/getAccountName';
import { getAccountName } from '#/domain/accounts/data/getAccountName';
import { type Frequency, getFrequencyText } from '#/domain/payments/rules/Frequency';

/**
 * The target's name and the start condition come as finished text and are shown unchanged. The
 * source account, amount and frequency come as data and are put into words by the hook.
 */
type NewRule = {
  fromAccount: NamedAccount;
  toAccountName: string;
  amount: number;
  currency: string;
  frequency: Frequency;
  /** When it first runs, in words. */
  whenCondition: string;
};

/**
 * The array order is the order of the rows. It is built anew on each render, so its identity is
 * not stable for use as a dependency.
 */
export function useAddRuleKeyValues(rule: NewRule): KeyValueItemType[] {
  const t = useTranslation();
  return [
    { keyTitle: t('payment.rules.field.amount'), value: amountWithCurrency(rule.amount, rule.currency) },
    { keyTitle: t('payment.rules.field.from'), value: getAccountName(t, rule.fromAccount) },
    { keyTitle: t('payment.rules.field.to'), value: rule.toAccountName },
    { keyTitle: t('payment.frequency.drawer.title'), value: getFrequencyText(t, rule.frequency) },
    { keyTitle: t('payment.rules.field.start'), value: rule.whenCondition },
  ];
}
