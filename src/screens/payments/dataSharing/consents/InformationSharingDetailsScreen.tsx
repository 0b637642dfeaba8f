import './texts';
import { AccountPage } from '#/components/cardPage/AccountPage';
import type { ScreenProps } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { Card } from '#/designKit/card/Card';
import { Error as ErrorBlock } from '#/designKit/errorBlock/Error';
import { FullscreenError } from '#/designKit/errorBlock/FullscreenError';
import { Text } from '#/designKit/text/Text';
import { useShareableAccounts } from '../authorising/useShareableAccounts';
import { ConsentSection } from '../blocks/ConsentSection';
import { LoadingComponent } from '../blocks/LoadingComponent';
import type { AccountConsentFragment } from '../consents.generated';
import { ConsentDetails } from './ConsentDetails';
import { useConsents } from './useConsents';

export function InformationSharingDetailsScreen({ route }: ScreenProps<'InformationSharingDetailsScreen'>) {
  const t = useTranslation();
  const { consentId } = route.params.urlParams;
  const { accountConsents, oAuthClients, isLoading, hasError, refetch } = useConsents();
  const consent = accountConsents.find((held) => held.consentId === consentId);
  const shareable = useShareableAccounts();

  if (!consent && hasError) return <FullscreenError withNavbar refetch={refetch} />;
  if (!consent && isLoading)
    return (
      <AccountPage>
        <LoadingComponent />
      </AccountPage>
    );
  const clientId = consent?.clientId ?? '';
  const name = oAuthClients[clientId]?.name ?? clientId;
  return (
    <ConsentDetails
      hasRevoke
      areAccountsKnown={!shareable.isLoading}
      consentId={consentId}
      consent={consent}
      name={name}
      logoId={clientId}
      description={t('settings.securitySettings.accountInformationSharing.item.provider')}
      renewal={
        <Card disableShadow px="M" py="M">
          <Text type="Label1LightBlack">
            {t('settings.securitySettings.informationSharingDetails.renewAtClient', { client: name })}
          </Text>
        </Card>
      }
    >
      {consent && <PermittedAccounts consent={consent} {...shareable} />}
    </ConsentDetails>
  );
}

type Props = ReturnType<typeof useShareableAccounts> & { consent: AccountConsentFragment };

function PermittedAccounts({ consent, accounts, isLoading, hasError, refetch }: Props) {
  const t = useTranslation();
  const ids = [
    consent.permittedDepositMainAccountId,
    ...consent.permittedDepositSubAccountIds,
    consent.permittedInvestmentCashAccountId,
  ];

  const permitted = accounts.filter(({ id }) => ids.includes(id));

  if (isLoading) return <LoadingComponent />;
  if (hasError) return <ErrorBlock imageSize="MODULE" onRetryPress={refetch} />;
  return (
    <ConsentSection title={t('settings.securitySettings.informationSharingDetails.accounts')}>
      {permitted.map(({ id, name }) => (
        <Text key={id} type="Label1MediumBlack" my="S">
          {name}
        </Text>
      ))}
      {permitted.length === 0 && (
        <Text type="Label1LightGrey700" my="S">
          {t('settings.securitySettings.informationSharingDetails.accounts.closed')}
        </Text>
      )}
    </ConsentSection>
  );
}
