import { useNow } from '#/components/dates/useNow';
import './texts';
import { useDayjsi18n } from '#/components/calendar/useDayjsi18n';
import { formatStatementDate } from '#/components/dates/screenFormatters';
import { amountWithCurrency } from '#/components/numbers/money';
import type { CurrencyCode } from '#/core/graphql/schema.generated';
import { useTranslation } from '#/core/texts/useTranslation';
import { LoanFields } from './LoanFields';

type Entry = { paymentDate: string; total: number; currency: CurrencyCode };

const findNextInstalment = (instalments: readonly Entry[], now: number) =>
  instalments.find(({ paymentDate }) => Date.parse(paymentDate) >= now);

export function RepaymentDetails({ instalmentBreakdown }: { instalmentBreakdown: readonly Entry[] }) {
  const t = useTranslation();
  const dates = useDayjsi18n();
  const now = useNow(...instalmentBreakdown.map(({ paymentDate }) => paymentDate));
  const next = findNextInstalment(instalmentBreakdown, now);
  if (!next) return null;
  return (
    <LoanFields
      title={t('loanOnCard.splitPurchaseDetails.repaymentDetails.header')}
      fields={[
        {
          keyTitle: t('loanOnCard.splitPurchaseDetails.repaymentDetails.nextChargeDate'),
          value: formatStatementDate(next.paymentDate, dates),
          isBigField: true,
        },
        {
          keyTitle: t('loanOnCard.splitPurchaseDetails.repaymentDetails.amount'),
          value: amountWithCurrency(next.total, next.currency),
          isBigField: true,
        },
      ]}
    />
  );
}
