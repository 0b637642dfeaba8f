/*
 * Shows the success page for a cash loan, adding its own title and a banner below the card to the
 * shared page.
 */
import './texts';
import { CrossSellBannerLocation } from '#/core/graphql/schema.generated';
import { useTranslation } from '#/core/texts/useTranslation';
import { CrossSalesBanner } from '#/domain/content/banners/CrossSalesBanner';
import type { AppliedLoanFragment } from '#/domain/loans/application/application.generated';
import { LoanSuccessPage } from '../common/steps/LoanSuccessPage';

export function CashLocLoanSuccess(props: { loan: AppliedLoanFragment; onDonePress: () => void }) {
  const t = useTranslation();
  // The props are spread first, so the title and banner set here win over the same names in them.
  return (
    <LoanSuccessPage
      {...props}
      title={t('loanOnCard.cashLoc.success.title')}
      belowCard={<CrossSalesBanner location={CrossSellBannerLocation.Loan_On_Card_Done} />}
    />
  );
}
