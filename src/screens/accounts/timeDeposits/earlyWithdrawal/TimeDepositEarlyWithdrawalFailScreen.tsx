import { NavigationService } from '#/core/navigation/NavigationService';
import type { ScreenProps } from '#/core/navigation/routes';
import { TimeDepositFail } from '../TimeDepositFail';

export function TimeDepositEarlyWithdrawalFailScreen({ route }: ScreenProps<'TimeDepositEarlyWithdrawalFail'>) {
  return <TimeDepositFail {...route.params} onPressDone={NavigationService.goBack} />;
}
