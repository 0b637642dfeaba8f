import './texts';
import '../common/texts';
import '../breakdown/texts';
import { useDayjsi18n } from '#/components/calendar/useDayjsi18n';
import { formatStatementDate } from '#/components/dates/screenFormatters';
import { highPrecisionSumValues } from '#/components/numbers/highPrecisionSumValues';
import { amountWithCurrency } from '#/components/numbers/money';
import { floatToPercent, floatToPercentage } from '#/components/numbers/percentages';
import { LoanStatusV2 } from '#/core/graphql/schema.generated';
import { useTranslation } from '#/core/texts/useTranslation';
import { useLocMontlyPaymentInfoDrawer } from '../common/useLocMontlyPaymentInfoDrawer';
import { LoanFields } from './LoanFields';
import { TopUpLoansReplacedSection } from './TopUpLoansReplacedSection';
import type { Loan } from './WithLoan';

export function LoanTerms({ loan }: { loan: Loan }) {
  const t = useTranslation();
  const dates = useDayjsi18n();
  const { drawerManager, drawerComponent } = useLocMontlyPaymentInfoDrawer();
  const { pricing, replacedLoans, tenor } = loan;
  const money = (amount: number) => amountWithCurrency(amount, loan.currency);
  const last = loan.statusV2 === LoanStatusV2.Active ? loan.instalments.at(-1) : undefined;
  const paidOff = highPrecisionSumValues(replacedLoans.map(({ outstandingPrincipal }) => outstandingPrincipal));

  return (
    <>
      <LoanFields
        title={t('loanOnCard.details.header')}
        fields={[
          { keyTitle: t('loanOnCard.loanAmount'), value: money(loan.principalAmount) },
          {
            keyTitle: t('loanOnCard.montlyPayment'),
            value: money(loan.monthlyRepaymentAmount),
            hasLabelIcon: true,
            onLabelIconPress: drawerManager.show,
          },
          { keyTitle: t('loanOnCard.tenor'), value: t('loanOnCard.months', { tenor }) },
          { keyTitle: t('loanOnCard.details.flatRate'), value: floatToPercent(pricing.interestRate) },
          { keyTitle: t('loanOnCard.apr'), value: floatToPercentage(pricing.apr) },
          {
            keyTitle: t('lending.instalmentBreakdown.fee'),
            value: pricing.initialFee > 0 && money(pricing.initialFee),
          },
          { keyTitle: t('loanOnCard.totalRepayment'), value: money(pricing.totalRepaymentAmount) },
          { keyTitle: t('loanOnCard.details.appliedOn'), value: formatStatementDate(loan.creationDate, dates) },
          {
            keyTitle: t('loanOnCard.details.lastInstalment'),
            value: last && formatStatementDate(last.paymentDate, dates),
          },
          { keyTitle: t('loanOnCard.details.reference'), value: loan.referenceNumber },
          { keyTitle: t('loanOnCard.details.replaced'), value: paidOff > 0 && money(paidOff) },
        ]}
      />
      <TopUpLoansReplacedSection loans={replacedLoans} />
      {drawerComponent}
    </>
  );
}
