import { useEffect } from 'react';
import { FeatureStack } from '#/core/navigation/FeatureStack';
import { Routes } from '#/core/navigation/routes';
import { preloadScreens } from '#/core/navigation/routeTable';

export function TimeDepositOpeningStack() {
  // An outcome must never wait for its page, least of all on a connection that has just broken.
  useEffect(() => {
    void preloadScreens(
      Routes.TimeDepositRate,
      Routes.TimeDepositOpeningReview,
      Routes.TimeDepositOpeningConfirmation,
      Routes.TimeDepositOpeningFail,
    );
  }, []);

  return <FeatureStack name={Routes.TimeDepositOpening} initialRouteName={Routes.TimeDepositOpeningInputV2} />;
}
