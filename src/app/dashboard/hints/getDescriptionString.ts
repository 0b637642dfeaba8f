import './texts';
import { HIDDEN_AMOUNT } from '#/components/amount/HIDDEN_AMOUNT';
import { Dayjsi18n } from '#/components/calendar/Dayjsi18n';
import { type DateValue, getHKTNow, toHongKongTime } from '#/components/dates/hongKongTime';
import { amountWithCurrency } from '#/components/numbers/money';
import type { TranslationFunction } from '#/core/texts/useTranslation';
import { escapeMarkdown } from '#/designKit/markdown/escapeMarkdown';

/** The payment reminder's text, as Markdown. `daysToHold`: until the last day that keeps the line in use. */
export function getDescriptionString(
  t: TranslationFunction,
  isOverdue: boolean,
  isDelinquent: boolean,
  amount: number | typeof HIDDEN_AMOUNT,
  currency: string,
  daysToHold = 0,
  now: DateValue = getHKTNow(),
): string {
  if (!isOverdue) return t('lending.creditAccount.dueToCountdown.description');
  const MAD = escapeMarkdown(writeAmount(amount, currency));
  if (!isDelinquent) return t('lending.credit.paymentOverdue.description.v2', { MAD });
  const PBD = Dayjsi18n.getLocalisedFormat('dayMonthYear', toHongKongTime(now).add(daysToHold, 'day'));
  return t('lending.credit.delinquency.dpd21.description.v2', { MAD, PBD });
}

export const writeAmount = (amount: number | typeof HIDDEN_AMOUNT, currency: string): string =>
  amount === HIDDEN_AMOUNT ? `${HIDDEN_AMOUNT} ${currency}` : amountWithCurrency(amount, currency);
