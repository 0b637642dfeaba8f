import { type ReactElement, useEffect } from 'react';
import { DashboardScreen } from '#/app/dashboard/home/DashboardScreen';
import { lazyScreen } from '#/core/navigation/lazyScreen';
import { setPostLoginMandatoryTaskChecked } from '#/core/state/appSlice';
import { hasCustomerSessionSelector } from '#/core/state/authSelectors';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import { personalDetailsDormancyAccountSelector } from '#/domain/customer/selectors';
import { DormancyAccountWelcomeBack } from '../dormancy/DormancyAccountWelcomeBack';
import { ForceUpdateEmail, PureForceEmailVerification } from './emailScreens';
import { ForcePhoneNumberVerification, ForceUpdatePhoneNumber } from './phoneScreens';
import { type MandatoryTaskRoute, usePostLoginMandateCheck } from './usePostLoginMandateCheck';

const RetakeApplicationStack = lazyScreen(
  async () => (await import('#/screens/onboarding/retake/screens')).screens.RetakeApplicationStack,
);

const TASK_SCREENS: Record<MandatoryTaskRoute, ReactElement> = {
  RetakeApplicationStack: <RetakeApplicationStack />,
  ForceEmailVerification: <PureForceEmailVerification isDismissible={false} />,
  ForceUpdatePhoneNumber: <ForceUpdatePhoneNumber />,
  ForcePhoneNumberVerification: <ForcePhoneNumberVerification />,
  ForceUpdateEmail: <ForceUpdateEmail />,
};

/** The home tab: the first task that the bank requires, in place, and the dashboard once none is left. */
export function MandatoryTaskDashboardSwitch() {
  const hasSession = useTypedSelector(hasCustomerSessionSelector);
  const isChecked = useTypedSelector((state) => state.app.postLoginMandatoryTaskChecked);
  const dormancy = useTypedSelector(personalDetailsDormancyAccountSelector);
  const { route } = usePostLoginMandateCheck();

  // A logout clears the tasks while this screen is still up. That must not count as having done them.
  if (!hasSession) return null;
  if (!isChecked && dormancy) return <DormancyAccountWelcomeBack />;
  if (!isChecked && route) return TASK_SCREENS[route];
  return <CheckedDashboard />;
}

function CheckedDashboard() {
  const dispatch = useTypedDispatch();
  useEffect(() => {
    dispatch(setPostLoginMandatoryTaskChecked(true));
  }, [dispatch]);

  return <DashboardScreen />;
}
