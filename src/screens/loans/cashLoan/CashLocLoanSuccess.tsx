import './texts';
import '../common/texts';
import { Amount } from '#/components/amount/Amount';
import { ConfirmationFieldGroup } from '#/components/confirmationFieldGroup/ConfirmationFieldGroup';
import { formatStatementDate } from '#/components/dates/screenFormatters';
import { CrossSellBannerLocation, CurrencyCode } from '#/core/graphql/schema.generated';
import { useTranslation } from '#/core/texts/useTranslation';
import { ConfirmationTemplate } from '#/designKit/confirmationTemplate/ConfirmationTemplate';
import { inHkd } from '#/screens/credit/inHkd';
import { CrossSalesBanner } from '#/screens/discover/banners/CrossSalesBanner';
import type { AppliedLoanFragment } from '../common/application/application.generated';

export function CashLocLoanSuccess({ loan, onDonePress }: { loan: AppliedLoanFragment; onDonePress: () => void }) {
  const t = useTranslation();
  const { firstInstalmentDate } = loan;
  const categories = [
    { keyTitle: t('loanOnCard.cashLoc.success.name'), value: loan.name },
    { keyTitle: t('loanOnCard.montlyPayment'), value: inHkd(loan.monthlyRepaymentAmount) },
    { keyTitle: t('loanOnCard.tenor'), value: t('loanOnCard.months', { tenor: loan.tenor }) },
    {
      keyTitle: t('loanOnCard.cashLoc.success.firstInstalment'),
      value: firstInstalmentDate && formatStatementDate(firstInstalmentDate),
    },
    { keyTitle: t('loanOnCard.cashLoc.success.reference'), value: loan.referenceNumber },
  ];
  return (
    <ConfirmationTemplate
      headerDisplay={{
        iconName: 'tick',
        title: t('loanOnCard.cashLoc.success.title'),
        headline: <Amount amount={loan.principalAmount} fontSize="l" currencyLabel={CurrencyCode.HKD} />,
      }}
      belowCard={<CrossSalesBanner location={CrossSellBannerLocation.Loan_On_Card_Done} />}
      primaryBtn={{ label: t('common.done'), onPress: onDonePress }}
    >
      <ConfirmationFieldGroup.Category categories={categories} />
    </ConfirmationTemplate>
  );
}
