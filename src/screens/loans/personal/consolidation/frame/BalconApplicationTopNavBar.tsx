/*
 * Draws the top bar of an application step and decides what closing means there. It combines two
 * positions: the place of the screen in the navigator, which picks between close and back, and its
 * place in `BalconApplicationSteps`, which sets the progress.
 */
import '../../common/texts';
import { useNavigationState, useRoute } from '@react-navigation/native';
import { use } from 'react';
import { NavigationService } from '#/core/navigation/NavigationService';
import { useBackHandler } from '#/core/navigation/useBackHandler';
import { useLeaveFlow } from '#/core/navigation/useLeaveFlow';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { TopNavBar } from '#/designKit/topNavBar/TopNavBar';
import { BalconApplicationSteps } from './BalconApplicationSteps';
import { BalconApplicationStepContext } from './balconContexts';

export function BalconApplicationTopNavBar() {
  const t = useTranslation();
  const route = useRoute();
  const leave = useLeaveFlow();
  const { moreMenuModalManager: menu, confirmExitModalManager: exit } = use(BalconApplicationStepContext);
  // Compares keys and not names, since a key is unique to one entry in the navigator.
  const isFirstScreen = useNavigationState(({ routes }) => routes[0]?.key === route.key);
  const position = BalconApplicationSteps.indexOf(route.name);

  // A resumed application has no step behind its first one.
  const asksBeforeLeaving = isFirstScreen && position > 0;
  const close = asksBeforeLeaving ? () => exit?.show() : leave;
  // The system back action gets the same question as the close button. In the other cases the
  // handler is disabled.
  useBackHandler({ backHandler: close, isDisabled: !asksBeforeLeaving });

  // The intro is at 0 and shows no progress, nor does a route outside the list, at -1. With 14
  // steps the divisor is 13: the KFS screen shows 1/13, about 0.08, and the submitted screen a
  // full 1.
  return (
    <TopNavBar
      leftComponent={
        isFirstScreen ? { icon: 'close', onPress: close } : { icon: 'chevronBack', onPress: NavigationService.goBack }
      }
      centerComponent={t('personalLoan.BALANCE_CONSOLIDATION.name')}
      rightComponent={{ icon: 'moreHz', onPress: () => menu?.show() }}
      headerBackgroundColor={Colors.Primary.white}
      progress={position > 0 ? position / (BalconApplicationSteps.length - 1) : undefined}
    />
  );
}
