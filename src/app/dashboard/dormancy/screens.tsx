/*
 * Registers the dormancy pages and the stack that holds them, which starts at the welcome page.
 */
import { FeatureStack } from '#/core/navigation/FeatureStack';
import { Routes } from '#/core/navigation/routes';
import { DormancyAccountWelcomeBack } from './DormancyAccountWelcomeBack';
import { UpdatePersonalDetailsConfirmation } from './UpdatePersonalDetailsConfirmation';

function DormancyAccountStack() {
  return <FeatureStack name={Routes.DormancyAccountStack} initialRouteName={Routes.DormancyAccountWelcomeBack} />;
}

/**
 * The stack refers to its first page by route name, so the keys here need to agree with the
 * routes.
 */
export const screens = {
  DormancyAccountStack,
  DormancyAccountWelcomeBack: DormancyAccountWelcomeBack,
  UpdatePersonalDetailsConfirmation: UpdatePersonalDetailsConfirmation,
};
