import { FeatureStack } from '#/core/navigation/FeatureStack';
import { Routes } from '#/core/navigation/routes';
import { TimeDepositEarlyWithdrawalConfirmationScreen } from '../earlyWithdrawal/TimeDepositEarlyWithdrawalConfirmationScreen';
import { TimeDepositEarlyWithdrawalFailScreen } from '../earlyWithdrawal/TimeDepositEarlyWithdrawalFailScreen';
import { TimeDepositEarlyWithdrawalInfoScreen } from '../earlyWithdrawal/TimeDepositEarlyWithdrawalInfoScreen';
import { TimeDepositDetailAdviceScreen } from './TimeDepositDetailAdviceScreen';
import { TimeDepositDetailAutoRenewScreen } from './TimeDepositDetailAutoRenewScreen';
import { TimeDepositDetailScreen } from './TimeDepositDetailScreen';

function TimeDepositDetailStack() {
  return <FeatureStack name={Routes.TimeDepositDetailStack} initialRouteName={Routes.TimeDepositDetail} />;
}

function TimeDepositEarlyWithdrawalStack() {
  return (
    <FeatureStack name={Routes.TimeDepositEarlyWithdrawal} initialRouteName={Routes.TimeDepositEarlyWithdrawalInfo} />
  );
}

export const screens = {
  TimeDepositDetailStack,
  TimeDepositDetail: TimeDepositDetailScreen,
  TimeDepositDetailAdvice: TimeDepositDetailAdviceScreen,
  TimeDepositDetailAutoRenew: TimeDepositDetailAutoRenewScreen,
  TimeDepositEarlyWithdrawal: TimeDepositEarlyWithdrawalStack,
  TimeDepositEarlyWithdrawalInfo: TimeDepositEarlyWithdrawalInfoScreen,
  TimeDepositEarlyWithdrawalConfirmation: TimeDepositEarlyWithdrawalConfirmationScreen,
  TimeDepositEarlyWithdrawalFail: TimeDepositEarlyWithdrawalFailScreen,
};
