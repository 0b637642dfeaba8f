/*
 * Mounts the opening flow as a feature stack that starts on the form.
 */
import { FeatureStack } from '#/core/navigation/FeatureStack';
import { Routes } from '#/core/navigation/routes';

export function TimeDepositOpeningStack() {
  return <FeatureStack name={Routes.TimeDepositOpening} initialRouteName={Routes.TimeDepositOpeningInputV2} />;
}
