import './texts';
import { useState } from 'react';
import { PageNote } from '#/components/groundPage/PageNote';
import { SettingsCard } from '#/components/settingsList/SettingsCard';
import { SettingsPage } from '#/components/settingsList/SettingsPage';
import { SettingsRow } from '#/components/settingsList/SettingsRow';
import { Switch } from '#/components/toggle/Switch';
import { useTranslation } from '#/core/texts/useTranslation';
import { FullscreenError } from '#/designKit/errorBlock/FullscreenError';
import { FullscreenLoadingWheel } from '#/designKit/pullToRefresh/FullscreenLoadingWheel';
import type { CnpNotificationPreferenceQuery } from '#/domain/notifications/settings.generated';
import { useNotificationPreferencesQuery } from '#/domain/notifications/settings.generated';
import { CNPNotificationSettingModal } from './CNPNotificationSettingModal';
import type { CnpChoice } from './cnpChoice';
import { CNPTransactionType, readCnpChoice, THRESHOLDS } from './cnpChoice';
import { NotificationSettingsReminder } from './NotificationSettingsReminder';
import { useCNPNotificationPreferenceData } from './useCNPNotificationPreferenceData';
import { useDescribeScope } from './useDescribeScope';
import { usePushSwitch } from './usePushSwitch';

export function NotificationSettingsScreenV2() {
  const preferences = useNotificationPreferencesQuery({ notifyOnNetworkStatusChange: true });
  const cnp = useCNPNotificationPreferenceData();
  const push = usePushSwitch(preferences.data?.customer.preferences.pushEnabled ?? false);

  if (preferences.loading || cnp.isLoading || push.isLoading) return <FullscreenLoadingWheel withNavbar />;
  if (preferences.error || !preferences.data)
    return <FullscreenError withNavbar refetch={() => preferences.refetch()} />;
  return (
    <NotificationSettings
      push={push}
      cnpNotificationPreference={cnp.cnpNotificationPreference}
      cnpTransactionAmountThreshold={cnp.cnpTransactionAmountThreshold}
      hasCNPNotificationPreferenceDataError={cnp.hasError}
      onRetryCnp={cnp.refetch}
    />
  );
}

type Props = {
  push: ReturnType<typeof usePushSwitch>;
  cnpNotificationPreference: CnpNotificationPreferenceQuery['cnpNotificationPreference'] | undefined;
  cnpTransactionAmountThreshold: number | undefined;
  hasCNPNotificationPreferenceDataError: boolean;
  onRetryCnp: () => void;
};

function NotificationSettings({ push, ...props }: Props) {
  const { cnpNotificationPreference: scopes, hasCNPNotificationPreferenceDataError: hasCnpError } = props;
  const t = useTranslation();
  const describeScope = useDescribeScope();
  const [tab, setTab] = useState<CNPTransactionType>();
  const [changes, setChanges] = useState<Partial<CnpChoice>>({});

  const saved: CnpChoice | undefined = scopes && {
    authenticated: scopes.authenticated,
    notAuthenticated: scopes.notAuthenticated,
    thresholdAmount: props.cnpTransactionAmountThreshold ?? THRESHOLDS[0],
  };

  function edit(type: CNPTransactionType) {
    setChanges({});
    setTab(type);
    // Both kinds share one amount, so an older one would be put back. What can't be read now is read when it is saved.
    readCnpChoice().catch(() => undefined);
  }

  return (
    <SettingsPage title={t('settings.appSettings.notification.title')}>
      {!push.isOn && <NotificationSettingsReminder isLoading={push.isSaving} onTurnOn={push.toggle} />}
      <SettingsCard>
        <SettingsRow
          icon="alert"
          title={t('settings.appSettings.notification.push')}
          description={t('settings.appSettings.notification.push.description')}
          end={
            <Switch
              aria-label={t('settings.appSettings.notification.push')}
              value={push.isOn}
              disabled={push.isSaving}
              onValueChange={push.toggle}
            />
          }
        />
      </SettingsCard>
      <PageNote
        isVisible={hasCnpError}
        type="yellow"
        description={t('settings.appSettings.notification.cnp.error')}
        primaryBtn={{ label: t('common.tryAgain'), onPress: props.onRetryCnp }}
      />
      {saved && !hasCnpError && (
        <SettingsCard title={t('settings.appSettings.notification.cnp.title')}>
          <SettingsRow
            icon="security"
            title={t('settings.appSettings.notification.cnp.modal.tab.authenticated')}
            description={describeScope(saved.authenticated, saved.thresholdAmount)}
            onPress={() => edit(CNPTransactionType.AUTHENTICATED)}
          />
          <SettingsRow
            icon="shopping"
            title={t('settings.appSettings.notification.cnp.modal.tab.notAuthenticated')}
            description={describeScope(saved.notAuthenticated, saved.thresholdAmount)}
            onPress={() => edit(CNPTransactionType.NOT_AUTHENTICATED)}
          />
        </SettingsCard>
      )}
      {saved && (
        <CNPNotificationSettingModal
          tab={tab}
          onChangeTab={setTab}
          saved={saved}
          changes={changes}
          onChange={setChanges}
        />
      )}
    </SettingsPage>
  );
}
