import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes, type ScreenProps } from '#/core/navigation/routes';
import { LoanType } from '#/store/cashLoan/loanTypes';
import { LoanSetupGate } from '../common/application/LoanSetupGate';
import { asFarAsItFits } from '../common/application/loanLimits';
import { useFreshLoanFlow } from '../common/application/useFreshLoanFlow';
import { TopUpLoc } from './TopUpLoc';

const returnToHub = () => NavigationService.popTo(Routes.LoanHubHome);

export function TopUpLocScreen({ route }: ScreenProps<'TopUpLoc'>) {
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
