/*
 * Opens the top-up flow from its route: loads the setup through `LoanSetupGate` and passes it on
 * with the ways to leave. A setup without `topUp` figures renders nothing.
 */
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes, type ScreenProps } from '#/core/navigation/routes';
import { asFarAsItFits } from '#/domain/loans/application/loanLimits';
import { LoanType } from '#/domain/loans/loanTypes';
import { LoanSetupGate } from '../common/application/LoanSetupGate';
import { useFreshLoanFlow } from '../common/application/useFreshLoanFlow';
import { TopUpLoc } from './TopUpLoc';

/**
 * Pops back to the loan hub, past the screens above it.
 */
const returnToHub = () => NavigationService.popTo(Routes.LoanHubHome);

export function TopUpLocScreen({ route }: ScreenProps<'TopUpLoc'>) {
  // Missing params, or params without `onCompleteJourney`, fall back to going one screen back.
  // After an early repayment `finish` goes to the hub instead, while `quit` stays as it is.
  const { offer, isFromEarlyRepayment, onCompleteJourney: quit = NavigationService.goBack } = route.params ?? {};
  useFreshLoanFlow();
  return (
    <LoanSetupGate loanType={LoanType.TOP_UP} onDismiss={quit}>
      {(setup, refetch) =>
        setup.topUp && (
          <TopUpLoc
            setup={setup}
            topUp={setup.topUp}
            offer={asFarAsItFits(offer, setup)}
            refetchSetup={refetch}
            quit={quit}
            finish={isFromEarlyRepayment ? returnToHub : quit}
          />
        )
      }
    </LoanSetupGate>
  );
}
