/*
 * Runs the cash loan flow from its route. The gate supplies the loan setup, and the flow then gets
 * that setup, an offer fitted to its limits and a way to reload it. Promotions reach the steps
 * through context.
 */
import { NavigationService } from '#/core/navigation/NavigationService';
import type { ParamsOf, ScreenProps } from '#/core/navigation/routes';
import { asFarAsItFits } from '#/domain/loans/application/loanLimits';
import { LoanType } from '#/domain/loans/loanTypes';
import { CashLocContext } from '../common/application/CashLocContext';
import { LoanSetupGate } from '../common/application/LoanSetupGate';
import { useFreshLoanFlow } from '../common/application/useFreshLoanFlow';
import { useGetEligiblePromotions } from '../common/promotion/useGetEligiblePromotions';
import { CashLocV2 } from './CashLocV2';

function CashLocScreenBaseV2({
  offer,
  startWith,
  onCompleteJourney = NavigationService.goBack,
}: NonNullable<ParamsOf<'CashLoc'>>) {
  useFreshLoanFlow();
  const promotions = useGetEligiblePromotions({});
  // Promotions are null until they arrive, and the flow doesn't wait for them.
  return (
    <CashLocContext value={{ cashLoanPromotionData: promotions.data ?? null }}>
      <LoanSetupGate loanType={LoanType.CASH} onDismiss={onCompleteJourney}>
        {(setup, refetch) => (
          <CashLocV2
            setup={setup}
            offer={asFarAsItFits(offer, setup)}
            startWith={startWith}
            refetchSetup={refetch}
            quit={onCompleteJourney}
          />
        )}
      </LoanSetupGate>
    </CashLocContext>
  );
}

/**
 * Spreading missing params gives no props, so the journey then ends by going back.
 */
export const CashLocScreen = ({ route }: ScreenProps<'CashLoc'>) => <CashLocScreenBaseV2 {...route.params} />;
