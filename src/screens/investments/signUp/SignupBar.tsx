import { useBackHandler } from '#/core/navigation/useBackHandler';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { BackButtonProps } from '#/designKit/topNavBar/slots';
import { TopNavBar } from '#/designKit/topNavBar/TopNavBar';
import { investmentsSignupOrder } from '#/domain/investments/signupSteps';
import { gotoPreviousPage } from './flow/movement';
import { exitSignupFlow } from './flow/signupActions';
import { useSignupMoreMenu } from './signupMenus';
import './texts';

/** The way back through the pages, and the way out. */
export function SignupBar() {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  const { currentState, isLoading } = useTypedSelector((state) => state.investments.signup);
  const { showMoreMenu, moreMenuModalComponent } = useSignupMoreMenu(currentState);

  function goBack() {
    if (!isLoading && !dispatch(gotoPreviousPage())) void dispatch(exitSignupFlow());
  }
  useBackHandler({ backHandler: goBack });

  return (
    <>
      <TopNavBar
        leftComponent={{ ...BackButtonProps, onPress: goBack }}
        centerComponent={t('investments.onboarding.title')}
        rightComponent={{ icon: 'moreHz', onPress: showMoreMenu }}
        progress={
          currentState ? (investmentsSignupOrder.indexOf(currentState) + 1) / investmentsSignupOrder.length : undefined
        }
      />
      {moreMenuModalComponent}
    </>
  );
}
