import { useBackHandler } from '#/core/navigation/useBackHandler';
import { useIsWayBackHeld } from '#/core/navigation/wayBack';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { BackButtonProps } from '#/designKit/topNavBar/slots';
import { TopNavBar } from '#/designKit/topNavBar/TopNavBar';
import { investmentsSignupOrder } from '#/store/investments/signupSteps';
import { gotoPreviousPage } from './flow/movement';
import { exitSignupFlow } from './flow/signupActions';
import { useSignupMoreMenu } from './signupMenus';
import './texts';

/** The way back through the pages, and the way out. Both are closed while the bank opens the account. */
export function SignupBar() {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  const { currentState, isLoading } = useTypedSelector((state) => state.investments.signup);
  const { showMoreMenu, moreMenuModalComponent } = useSignupMoreMenu(currentState);
  const isWayBackHeld = useIsWayBackHeld();

  function goBack() {
    if (isLoading || isWayBackHeld()) return;
    if (!dispatch(gotoPreviousPage())) void dispatch(exitSignupFlow());
  }
  useBackHandler({ backHandler: goBack });

  return (
    <>
      <TopNavBar
        leftComponent={{ ...BackButtonProps, onPress: goBack }}
        centerComponent={t('investments.onboarding.title')}
        rightComponent={{ icon: 'moreHz', onPress: () => !isWayBackHeld() && showMoreMenu() }}
        progress={
          currentState ? (investmentsSignupOrder.indexOf(currentState) + 1) / investmentsSignupOrder.length : undefined
        }
      />
      {moreMenuModalComponent}
    </>
  );
}
