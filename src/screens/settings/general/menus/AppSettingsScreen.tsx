/*
 * Lists the app's language, notification, theme and icon settings, followed by the privacy
 * choices. Some rows depend on configuration, on the device or on the platform. Whether the icon
 * can be changed is learned from useAppIcon, and the privacy card waits for that answer so that
 * the layout doesn't shift under it.
 */
import '../texts';
import { SettingsCard } from '#/components/settingsList/SettingsCard';
import { SettingsPage } from '#/components/settingsList/SettingsPage';
import { SettingsRow } from '#/components/settingsList/SettingsRow';
import { config } from '#/core/config/config';
import { opening } from '#/core/navigation/opening';
import { Routes } from '#/core/navigation/routes';
import { languageMap } from '#/core/referenceData/languageOptions';
import { useLocale } from '#/core/texts/useLocale';
import { useTranslation } from '#/core/texts/useTranslation';
import { Text } from '#/designKit/text/Text';
import { IS_ANDROID } from '#/platform/device/operatingSystem';
import { useAppIcon } from '../appearance/useAppIcon';

export function AppSettingsScreen() {
  const t = useTranslation();
  // Picks the language name shown at the end of the language row, so the current choice is visible
  // without opening it.
  const locale = useLocale();
  // Has three states. While undefined, both the icon row and the privacy card are absent; with
  // false, the card appears without the row; with true, both appear. Testing it for truth alone
  // would hide the privacy card on devices without icon support.
  const { isSupported } = useAppIcon();

  return (
    <SettingsPage title={t('settings.appSettings.title')}>
      <SettingsCard>
        <SettingsRow
          icon="language"
          title={t('settings.language.title')}
          end={<Text type="Label1LightGrey700">{languageMap[locale]}</Text>}
          onPress={opening(Routes.EditLanguage)}
        />
        <SettingsRow
          icon="alert"
          title={t('settings.menu.notifications')}
          onPress={opening(Routes.NotificationSettings)}
        />
        {config.enableDynamicTheme && (
          <SettingsRow
            icon="insight"
            title={t('settings.theme.title')}
            onPress={opening(Routes.AppThemeSettingsScreen)}
          />
        )}
        {isSupported && (
          <SettingsRow icon="grid" title={t('settings.appIcon.title')} onPress={opening(Routes.AppIconScreen)} />
        )}
      </SettingsCard>
      {/* The icon's row would push these away from a finger. */}
      {isSupported !== undefined && (
        <SettingsCard title={t('settings.appSettings.section.privacy')}>
          <SettingsRow
            icon="promotions"
            title={t('settings.menu.marketing')}
            onPress={opening(Routes.SettingsMarketingConsent)}
          />
          <SettingsRow
            icon="travel"
            title={t('settings.menu.reverseConsent')}
            onPress={opening(Routes.SettingsReverseMarketingConsent)}
          />
          {/* Android has no such permission. */}
          {!IS_ANDROID && (
            <SettingsRow
              icon="seePassword"
              title={t('settings.menu.adTracking')}
              onPress={opening(Routes.MarketingTrackingSettings)}
            />
          )}
        </SettingsCard>
      )}
    </SettingsPage>
  );
}
