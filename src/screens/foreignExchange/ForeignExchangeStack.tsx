/*
 * Sets up the stack of the exchange feature, which starts at `ForeignExchangeInputs`.
 */
import { FeatureStack } from '#/core/navigation/FeatureStack';
import { Routes } from '#/core/navigation/routes';

export function ForeignExchangeStack() {
  return <FeatureStack name={Routes.ForeignExchangeStack} initialRouteName={Routes.ForeignExchangeInputs} />;
}
