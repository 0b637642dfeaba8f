/*
 * Shows the shared failure page for the error code in the route params; its done button goes back
 * one screen.
 */
import { NavigationService } from '#/core/navigation/NavigationService';
import type { ScreenProps } from '#/core/navigation/routes';
import { TimeDepositFail } from '../TimeDepositFail';

export function TimeDepositOpeningFailScreen({ route }: ScreenProps<'TimeDepositOpeningFail'>) {
  return <TimeDepositFail errorCode={route.params.errorCode} onPressDone={NavigationService.goBack} />;
}
