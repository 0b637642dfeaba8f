import './texts';
import '../texts';
import { AccountPage } from '#/components/cardPage/AccountPage';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes, type ScreenProps } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { Button } from '#/designKit/button/Button';
import { FullscreenError } from '#/designKit/errorBlock/FullscreenError';
import { LoadingComponent } from '../blocks/LoadingComponent';
import { ConsentDetails } from './ConsentDetails';
import { LinkedAccounts, useLinkedAccounts } from './LinkedAccounts';
import { useRenewal } from './renewal';
import { useConsents } from './useConsents';

export function InformationConsumerSharingDetailsScreen({
  route,
}: ScreenProps<'InformationConsumerSharingDetailsScreen'>) {
  const t = useTranslation();
  const { consentId, bank, haveRevoke, isDetailsMode } = route.params;
  const { consumerAccountConsents, isLoading, hasError, refetch } = useConsents();
  const consent = consumerAccountConsents.find((held) => held.consentId === consentId);
  const { hasEnded } = useRenewal(consent?.expirationDate);
  const linked = useLinkedAccounts(isDetailsMode && !hasEnded ? consent : undefined);

  if (!consent && hasError) return <FullscreenError withNavbar refetch={refetch} />;
  if (!consent && isLoading)
    return (
      <AccountPage>
        <LoadingComponent />
      </AccountPage>
    );
  return (
    <ConsentDetails
      hasRevoke={haveRevoke}
      consentId={consentId}
      consent={consent}
      areAccountsKnown={!linked.isLoading}
      name={bank.bankName}
      logoId={bank.bankCode}
      description={t('settings.securitySettings.accountInformationSharing.item.consumer')}
      renewal={
        <Button
          label={t('common.iads.consumerScreen.renew.title')}
          onPress={() => NavigationService.navigateWithParams(Routes.IADSConsumerScreen, { bank })}
        />
      }
    >
      {consent && isDetailsMode && <LinkedAccounts {...linked} />}
    </ConsentDetails>
  );
}
