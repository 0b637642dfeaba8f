import { FeatureStack } from '#/core/navigation/FeatureStack';
import { Routes } from '#/core/navigation/routes';

export function EditPhoneNumberStack() {
  return <FeatureStack name={Routes.EditPhoneNumberStack} initialRouteName={Routes.EditPhoneNumber} />;
}
