import type { ScreenProps } from '#/core/navigation/routes';
import { EditPullFundsBankListScreen } from './banks/EditPullFundsBankListScreen';
import { PullFundsFlowBase } from './flow/PullFundsFlowBase';
import { EditInwardEddaScreen } from './rules/EditInwardEddaScreen';
import { RemoveFundsPullScreen } from './rules/RemoveFundsPullScreen';

const PullFundsFlowScreen = ({ route }: ScreenProps<'PullFundsFlow'>) => (
  <PullFundsFlowBase syncData={route.params?.syncData} isModal={false} />
);

const PullFundsFlowModalScreen = ({ route }: ScreenProps<'PullFundsFlowModal'>) => (
  <PullFundsFlowBase syncData={route.params?.syncData} />
);

export const screens = {
  PullFundsFlow: PullFundsFlowScreen,
  PullFundsFlowModal: PullFundsFlowModalScreen,
  EditPullFundsBankListScreen,
  RemoveFundsPullScreen,
  EditInwardEddaScreen,
};
