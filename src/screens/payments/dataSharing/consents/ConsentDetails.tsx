import './texts';
import '../texts';
import { type ReactNode, useState } from 'react';
import { AccountPage } from '#/components/cardPage/AccountPage';
import { CardsInTurn, Turn } from '#/components/cardPage/CardsInTurn';
import { useErrorAlert } from '#/core/errors/useErrorAlert';
import { apolloClient } from '#/core/graphql/apolloClient';
import type { PermissionCode } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import { useTypedDispatch } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { Card } from '#/designKit/card/Card';
import { NoItemsView } from '#/designKit/emptyState/NoItemsView';
import { ConsentDialog } from '../blocks/ConsentDialog';
import { ConsentHeading } from '../blocks/ConsentHeading';
import { IADSBottomItem } from '../blocks/IADSBottomItem';
import { IADSDatesList } from '../blocks/IADSDatesList';
import { IADSFlowStatus } from '../blocks/IADSFlowStatus';
import { PermissionList } from '../blocks/PermissionList';
import { RevokeConsentDocument } from '../dataSharing.generated';
import { forgetConsent } from '../iadsSlice';
import { useRenewal } from './renewal';

type Props = {
  consentId: string;
  /** Missing once the consent is no longer listed. */
  consent?: { permissions: readonly PermissionCode[]; expirationDate: string };
  name: string;
  logoId: string;
  description: string;
  /** Shown while the consent is about to end, or has ended. */
  renewal: ReactNode;
  hasRevoke: boolean;
  /** The accounts that it concerns. */
  children?: ReactNode;
  areAccountsKnown: boolean;
};

async function revokeConsent(consentId: string) {
  const { data } = await apolloClient.mutate({ mutation: RevokeConsentDocument, variables: { consentId } });
  if (!data?.revokeConsent) throw new Error('The bank did not confirm the revocation.');
}

/** One consent of either direction. */
export function ConsentDetails(props: Props) {
  // A reading that no longer lists the consent must not take away the page with what became of it.
  const [revoked, setRevoked] = useState<Props>();
  const { consentId, consent, name, logoId, description, renewal, hasRevoke, children, areAccountsKnown } =
    revoked ?? props;
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  const [status, setStatus] = useState<IADSFlowStatus>(IADSFlowStatus.None);
  const { errorAlert, openErrorAlert } = useErrorAlert();
  const { isPending, hasEnded } = useRenewal(consent?.expirationDate);
  const dismiss = () => setStatus(IADSFlowStatus.None);

  function revoke() {
    setStatus(IADSFlowStatus.Loading);
    setRevoked(props);
    revokeConsent(consentId).then(
      () => setStatus(IADSFlowStatus.Removed),
      () => {
        dismiss();
        setRevoked(undefined);
        openErrorAlert({
          title: t('settings.securitySettings.informationSharingDetails.revoke.failed.title'),
          description: t('settings.securitySettings.informationSharingDetails.revoke.failed.description'),
        });
      },
    );
  }

  function leave() {
    dismiss();
    NavigationService.goBack();
    // Not before: this page shows it.
    dispatch(forgetConsent(consentId));
  }

  if (!consent) {
    return (
      <AccountPage>
        <NoItemsView imageType="security" title={t('settings.securitySettings.informationSharingDetails.ended')} />
      </AccountPage>
    );
  }
  return (
    <AccountPage>
      <ConsentHeading
        logoId={logoId}
        title={name}
        description={hasEnded ? t('settings.securitySettings.informationSharingDetails.ended') : description}
      />
      {isPending && renewal}
      <CardsInTurn>
        <Turn isSettled={hasEnded || areAccountsKnown}>{!hasEnded && children}</Turn>
        <Turn isSettled>
          <PermissionList title={t('common.iads.permissions.shared')} permissions={consent.permissions} />
          <Card disableShadow px="M" py="S">
            <IADSDatesList expiryDate={consent.expirationDate} />
          </Card>
          <IADSBottomItem
            isReadOnly
            hasRevoke={hasRevoke}
            isRevoking={status === IADSFlowStatus.Loading}
            onRevoke={() => setStatus(IADSFlowStatus.Revoke)}
          />
        </Turn>
      </CardsInTurn>
      <ConsentDialog status={status} name={name} actions={{ Revoke: revoke, Removed: leave }} onDismiss={dismiss} />
      {errorAlert}
    </AccountPage>
  );
}
