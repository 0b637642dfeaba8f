/*
 * Confirms a finished share, using the client from the route and the consent found by its id.
 */
import '../texts';
import { NavigationService } from '#/core/navigation/NavigationService';
import type { ScreenProps } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { ConsentSuccess } from '../blocks/ConsentSuccess';
import { useConsents } from '../consents/useConsents';

export function IADSSuccessScreen({ route }: ScreenProps<'IADSSuccessScreen'>) {
  const t = useTranslation();
  const { consentId, client } = route.params;
  // Undefined while the id is not in the list. Name and logo come from the route, so they show at
  // once, and permissions and expiry date follow when the consent is found.
  const consent = useConsents().accountConsents.find((held) => held.consentId === consentId);
  return (
    <ConsentSuccess
      title={t('common.iads.successScreen.title')}
      description={t('common.iads.successScreen.description')}
      logoId={client.clientId}
      name={client.name}
      permissions={consent?.permissions}
      expiryDate={consent?.expirationDate}
      onDone={NavigationService.goBack}
    />
  );
}
