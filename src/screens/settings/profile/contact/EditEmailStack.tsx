import { FeatureStack } from '#/core/navigation/FeatureStack';
import { Routes } from '#/core/navigation/routes';

export function EditEmailStack() {
  return <FeatureStack name={Routes.EditEmailStack} initialRouteName={Routes.EditEmail} />;
}
