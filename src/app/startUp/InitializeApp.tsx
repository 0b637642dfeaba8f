import type { ReactNode } from 'react';
import { useActiveAppStateEffect } from '#/components/hooks/useActiveAppStateEffect';
import { CustomerExtendedStatus } from '#/core/graphql/schema.generated';
import { SwitchRoutes } from '#/core/navigation/routes';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import { InitialisationFailReasons } from '#/core/state/InitialisationFailReasons';
import { UserActivitySurface } from '#/platform/userActivity/userActivity';
import { LateAppServices } from './LateAppServices';
import { logStartUpFailure } from './logStartUpFailure';
import { backToActiveState } from './resume';
import { DenyOnboardingScreen } from './screens/DenyOnboardingScreen';
import { InitialisationFailScreen } from './screens/InitialisationFailScreen';
import { MalwareDetectionSafetyScreen } from './screens/MalwareDetectionSafetyScreen';
import { SplashScreen } from './screens/SplashScreen';
import { UpdateNoticeScreen } from './screens/UpdateNoticeScreen';
import { useMalwareSafety } from './useMalwareSafety';

/** Follows the start-up, and shows `children` while nothing bars the way to them. */
export function InitializeApp({ children }: { children: ReactNode }) {
  const dispatch = useTypedDispatch();
  const isAppInitialized = useTypedSelector((state) => state.app.isAppInitialized);

  useActiveAppStateEffect(() => dispatch(backToActiveState()).catch(logStartUpFailure));
  useMalwareSafety();

  return (
    <UserActivitySurface>
      <Gate>{children}</Gate>
      {isAppInitialized && <LateAppServices />}
    </UserActivitySurface>
  );
}

/** These screens take the place of all stacks, so no back button, link or change of stack gets past them. */
function Gate({ children }: { children: ReactNode }) {
  const isStarting = useTypedSelector((state) => state.app.isSplashScreenVisible);
  const hasMaliciousApps = useTypedSelector((state) => state.app.maliciousApps.length > 0);
  const failReason = useTypedSelector((state) => state.app.initialisationFailReason);
  const isAppIncompatible = useTypedSelector((state) => state.app.isAppIncompatible);
  const isDenied = useTypedSelector(
    (state) =>
      state.auth.extendedStatus === CustomerExtendedStatus.Denied &&
      state.app.currentSwitchRoute === SwitchRoutes.OnboardingIneligibleEnd,
  );

  if (isStarting) return <SplashScreen />;
  if (hasMaliciousApps) return <MalwareDetectionSafetyScreen />;
  // What an old version can’t start with any more, only the update brings back.
  if (isAppIncompatible && failReason !== InitialisationFailReasons.Maintenance) return <UpdateNoticeScreen />;
  if (failReason) return <InitialisationFailScreen reason={failReason} />;
  if (isDenied) return <DenyOnboardingScreen />;
  return children;
}
