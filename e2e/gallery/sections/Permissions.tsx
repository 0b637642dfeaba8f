/*
 * Gives each of two device permissions, microphone and ad tracking, a button that asks for it
 * through usePermission.
 */
import { usePermission } from '#/core/device/usePermission';
import { Button } from '#/designKit/button/Button';
import { AllowedPermission } from '#/platform/permissions/types';
import { Specimen } from '../Specimen';

function Request({ permission }: { permission: AllowedPermission }) {
  // The hook hands back its modal as an element, which has to be rendered for the request to be
  // able to show it. The callback passed to requestIfNeeded is empty, as nothing follows the
  // request here.
  const { requestIfNeeded, requestModal } = usePermission(permission);

  return (
    <Specimen name={permission}>
      <Button label={`Ask for ${permission}`} onPress={() => requestIfNeeded(() => {})} />
      {requestModal}
    </Specimen>
  );
}

export function Permissions() {
  return [AllowedPermission.Microphone, AllowedPermission.AdTracking].map((permission) => (
    <Request key={permission} permission={permission} />
  ));
}
