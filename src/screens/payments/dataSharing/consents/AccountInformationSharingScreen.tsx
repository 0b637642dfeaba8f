import './texts';
import { AccountPage } from '#/components/cardPage/AccountPage';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { NoItemsView } from '#/designKit/emptyState/NoItemsView';
import { FullscreenError } from '#/designKit/errorBlock/FullscreenError';
import { Text } from '#/designKit/text/Text';
import { LoadingComponent } from '../blocks/LoadingComponent';
import { ConsentList } from './ConsentList';
import { toBankEntries, toClientEntries } from './consentEntries';
import { useConsents } from './useConsents';

export function AccountInformationSharingScreen() {
  const t = useTranslation();
  const { accountConsents, consumerAccountConsents, oAuthClients, isLoading, hasError, refetch } = useConsents();
  const isEmpty = accountConsents.length + consumerAccountConsents.length === 0;
  const title = t('settings.securitySettings.accountInformationSharing.title');

  if (hasError) return <FullscreenError withNavbar refetch={refetch} />;
  if (isLoading && isEmpty)
    return (
      <AccountPage title={title}>
        <LoadingComponent />
      </AccountPage>
    );
  return (
    <AccountPage
      title={title}
      primaryBtn={{
        label: t('settings.securitySettings.accountInformationSharing.button'),
        onPress: () => NavigationService.navigateWithParams(Routes.AccountInformationAccessScreen),
      }}
    >
      {isEmpty ? (
        <NoItemsView
          imageType="security"
          title={t('settings.securitySettings.accountInformationSharing.empty.title')}
          description={t('settings.securitySettings.accountInformationSharing.empty.description')}
        />
      ) : (
        <Text type="Label1LightGrey700">{t('settings.securitySettings.accountInformationSharing.description')}</Text>
      )}
      <ConsentList
        title={t('settings.securitySettings.accountInformationSharing.clients')}
        entries={toClientEntries(accountConsents, oAuthClients)}
      />
      <ConsentList
        title={t('settings.securitySettings.accountInformationSharing.banks')}
        entries={toBankEntries(consumerAccountConsents)}
      />
      {!isEmpty && (
        <Text type="Label2LightGrey700">{t('settings.securitySettings.accountInformationSharing.reminder')}</Text>
      )}
    </AccountPage>
  );
}
