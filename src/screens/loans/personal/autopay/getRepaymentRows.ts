import './texts';
import { formatStatementDate } from '#/components/dates/screenFormatters';
import { amountWithCurrency } from '#/components/numbers/money';
import type { TextKey } from '#/core/texts/defineTexts';
import { PersonalLoanAutopayMethodType } from '../common/personalLoanEnums';
import { type AutopayMethod, getBankName } from './autopayMappers';

export type RepaymentFacts = {
  currency: string;
  nextInstalmentDate?: string | null;
  nextInstalmentChargeAmount?: number | null;
};

type Options = {
  accountDetails?: RepaymentFacts;
  isClosed: boolean;
  method?: AutopayMethod;
  locale: string;
  t: (key: TextKey) => string;
};

export function getRepaymentRows({ accountDetails, isClosed, method, locale, t }: Options) {
  if (!accountDetails || isClosed) return [];
  const { nextInstalmentDate, nextInstalmentChargeAmount, currency } = accountDetails;
  const values = [
    ['method', t(`personalLoan.autopayMethodType.${method?.type ?? 'fallback'}`)],
    [
      'bankName',
      getBankName({
        locale,
        autopayMethod: method,
        kivBankName: t('personalLoan.loanDetails.section.repayment.bankName.kivBank'),
        fallbackName: t('personalLoan.loanDetails.section.repayment.bankName.fallback'),
      }),
    ],
    [
      'accountNo',
      method?.type !== PersonalLoanAutopayMethodType.CASA &&
        (method?.accountNumber || t('personalLoan.loanDetails.section.repayment.accountNo.fallback')),
    ],
    ['dueBy', nextInstalmentDate && formatStatementDate(nextInstalmentDate)],
    ['amount', amountWithCurrency(nextInstalmentChargeAmount, currency)],
  ] as const;
  return values.flatMap(([name, value]) =>
    value ? [{ label: t(`personalLoan.loanDetails.section.repayment.${name}.label`), value }] : [],
  );
}
