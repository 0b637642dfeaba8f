import { LocalizedCalendarFormat } from '#/components/calendar/calendarSpec';
import { useDayjsi18n } from '#/components/calendar/useDayjsi18n';
import { amountWithCurrency } from '#/components/numbers/money';
import { nameWithAddition } from '#/core/texts/nameWithAddition';
import { useLocale } from '#/core/texts/useLocale';
import { useTranslation } from '#/core/texts/useTranslation';
import type { NamedAccount } from '#/domain/accounts/data/getAccountName';
import { getAccountName } from '#/domain/accounts/data/getAccountName';
import { getLocalizedBankName } from '#/domain/payments/payees/banks/bankLabels';
import type { NamedBank } from '#/domain/payments/payees/banks/paymentBanks';
import type { ConfirmationRow } from '#/domain/payments/transfers/confirmation/confirmationRows';
import { ConfirmationKeyTitles, presentRows } from '#/domain/payments/transfers/confirmation/confirmationRows';
import { getScheduleRows } from '../../transfer/confirmation/paymentRows';
import type { PullFundsData } from './pullFundsSlice';
import '../texts';

export type DescribedPull = Omit<PullFundsData, 'toAccount' | 'proxyNumber'> & {
  toAccount: NamedAccount;
  banks: readonly NamedBank[];
};

/** None without a pull. */
export function usePullFundsKeyValues(pull: DescribedPull | undefined): ConfirmationRow[] {
  const t = useTranslation();
  const dates = useDayjsi18n();
  const locale = useLocale();
  if (!pull) return [];
  const { identifier, amount, currency, dateToTransfer, toAccount, banks } = pull;
  const { bankCode, accountNumber } = identifier.account;
  const bank = banks.find((entry) => entry.bankCode === bankCode);

  return presentRows([
    bank && {
      keyTitle: t(ConfirmationKeyTitles.FROM),
      value: `${nameWithAddition(locale, getLocalizedBankName(bank, locale), bankCode)}\n${accountNumber}`,
      multipleLines: true,
    },
    { keyTitle: t(ConfirmationKeyTitles.TO), value: getAccountName(t, toAccount) },
    { keyTitle: t(ConfirmationKeyTitles.AMOUNT), value: amountWithCurrency(amount, currency) },
    dateToTransfer && {
      keyTitle: t('payment.pullFunds.inputDetails.when'),
      // Not "Now" after midnight: what has a day is collected in the bank's own time.
      value: dates.getCalendarDate(dateToTransfer, LocalizedCalendarFormat.SubAccountGoal),
    },
    ...getScheduleRows(t, dates, { ...pull, dateToTransfer: undefined }),
  ]);
}
