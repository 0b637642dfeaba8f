import '../../topUp/texts';
import { Decimal } from 'decimal.js';
import { inHkd } from '#/components/numbers/inHkd';
import { useIsCustomerFeatureFlagEnabled } from '#/core/flags/useIsCustomerFeatureFlagEnabled';
import { useTranslation } from '#/core/texts/useTranslation';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { takesBoost } from '#/domain/loans/boost/creditBoostRules';
import { LoanType } from '#/domain/loans/loanTypes';
import type { LoanSetup } from '../application/useLoanSetup';
import { CreditBoostDetailsDrawer } from '../boost/CreditBoostDetailsDrawer';
import { LoanOnCardCreditBoostInsightBox } from '../boost/LoanOnCardCreditBoostInsightBox';
import type { PricedLoan } from '../calculator/PricedLoan';
import { LoanOnCardConfirmation } from './LoanOnCardConfirmation';

declare module '#/core/flags/FeatureFlags' {
  interface CustomerFlagNames {
    lending_predicted_credit_limit: true;
  }
}

type Props = PricedLoan & { setup: LoanSetup; name: string; isSubmitting: boolean; onConfirm: () => void };

/** The confirmation of a cash loan or a top-up, with what a credit boost means for it. */
export function CashLoanConfirmation({ setup: { loanType, boost, topUp }, ...loan }: Props) {
  const t = useTranslation();
  const isPredictionEnabled = useIsCustomerFeatureFlagEnabled('lending_predicted_credit_limit');
  const details = useIsVisible();
  const isTopUp = loanType === LoanType.TOP_UP;
  const replaced = isTopUp ? topUp : undefined;
  const total = loan.pricing.totalRepaymentAmount;

  // A boosted loan leaves only the room for its own interest on the line.
  const banner = takesBoost(boost, total) && (
    <LoanOnCardCreditBoostInsightBox
      type={isTopUp ? 'topUp' : 'cashLoc'}
      creditBoostStatus={boost?.status}
      isPredictedCreditLimitEnabled={isPredictionEnabled}
      shouldShowPredictedCreditLimit
      currentCreditLimit={boost?.maxTotalRepaymentWithoutBoost}
      creditLimitAfterBorrow={Decimal.sub(total, loan.amount).toNumber()}
      onPressCTA={details.show}
    />
  );
  return (
    <>
      <LoanOnCardConfirmation
        {...loan}
        loanType={loanType}
        banner={banner}
        remainingPrincipal={replaced?.remainingPrincipal}
        extraKeyValues={
          replaced
            ? [
                {
                  iconName: 'feesCharges',
                  description: t('loanOnCard.topUp.summary.fees', { amount: inHkd(replaced.closureCost) }),
                },
              ]
            : []
        }
      />
      <CreditBoostDetailsDrawer figures={boost} isVisible={details.isVisible} onDismiss={details.hide} />
    </>
  );
}
