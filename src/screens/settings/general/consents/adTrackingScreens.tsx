/*
 * Two screens that explain ad tracking and let the customer allow or edit it: a modal that goes
 * back after the action, and a settings page that also shows the current status. Both take the
 * action from useAdTrackingStatus and share the same explanation.
 */
import './texts';
import '../texts';
import { SettingsCard } from '#/components/settingsList/SettingsCard';
import { SettingsPage } from '#/components/settingsList/SettingsPage';
import { SettingsRow } from '#/components/settingsList/SettingsRow';
import { NavigationService } from '#/core/navigation/NavigationService';
import { useRunInFront } from '#/core/navigation/useRunInFront';
import { useTranslation } from '#/core/texts/useTranslation';
import { NoItemsView } from '#/designKit/emptyState/NoItemsView';
import { Text } from '#/designKit/text/Text';
import { CloseButtonProps } from '#/designKit/topNavBar/slots';
import { useAdTrackingStatus } from './useAdTrackingStatus';

export function MarketingAdTrackingModalScreen() {
  const t = useTranslation();
  const runInFront = useRunInFront();
  const { onPressAllowOrEditTracking } = useAdTrackingStatus();

  return (
    <SettingsPage
      leftComponent={CloseButtonProps}
      footer={{
        primaryBtn: {
          label: t('common.cta.continue'),
          // Going back waits until the tracking action has resolved and is handed to runInFront
          // instead of being called directly. If the action rejects, the modal stays, and the
          // other button still leads back.
          onPress: () => onPressAllowOrEditTracking().then(() => runInFront(NavigationService.goBack)),
        },
        tertiaryBtn: { label: t('common.notNow'), onPress: NavigationService.goBack },
      }}
    >
      <Explanation />
    </SettingsPage>
  );
}

export function MarketingTrackingSettingsScreen() {
  const t = useTranslation();
  const { isEnabled, canShowNativePopup, onPressAllowOrEditTracking } = useAdTrackingStatus();
  // Only the label depends on canShowNativePopup. Both labels share one handler, so what a press
  // does is left to useAdTrackingStatus.
  const label = t(canShowNativePopup ? 'settings.adTracking.allow' : 'settings.adTracking.edit');

  // This page stays open after the action, so the icon and the on or off text follow isEnabled.
  // The polite live region lets a screen reader announce a change without interrupting.
  return (
    <SettingsPage
      title={t('settings.menu.adTracking')}
      footer={{ primaryBtn: { label, onPress: onPressAllowOrEditTracking } }}
    >
      <Explanation />
      <SettingsCard>
        <SettingsRow
          icon={isEnabled ? 'seePassword' : 'hidePassword'}
          title={t('settings.menu.adTracking')}
          end={
            <Text type="Label1MediumBlack" aria-live="polite">
              {t(isEnabled ? 'settings.on' : 'settings.off')}
            </Text>
          }
        />
      </SettingsCard>
    </SettingsPage>
  );
}

function Explanation() {
  const t = useTranslation();
  return (
    <NoItemsView
      imageType="promotions"
      title={t('settings.adTracking.title')}
      description={t('settings.adTracking.description')}
    />
  );
}
