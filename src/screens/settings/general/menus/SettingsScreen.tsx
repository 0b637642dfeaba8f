/*
 * Forms the main settings menu: the customer's avatar and nickname, a card of personal and app
 * settings, a card of help and information, and the version footer. It keeps no state of its own;
 * the nickname is read from the store and each row just opens another route. The subtitles under
 * the first card's rows hint at what lies behind them.
 */
import '../texts';
import { StyleSheet, View } from 'react-native';
import { SettingsCard } from '#/components/settingsList/SettingsCard';
import { SettingsPage } from '#/components/settingsList/SettingsPage';
import { SettingsRow } from '#/components/settingsList/SettingsRow';
import { APP_ENV } from '#/core/config/config';
import { opening } from '#/core/navigation/opening';
import { Routes } from '#/core/navigation/routes';
import { useTypedSelector } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { ProfileAvatar } from '#/domain/customer/profile/ProfileAvatar';
import { VersionBuildFooter } from './VersionBuildFooter';

export function SettingsScreen() {
  const t = useTranslation();
  // Selected from the store, so a changed nickname shows here without reopening the page.
  const nickname = useTypedSelector((state) => state.customer.nickname);

  // The account, security, app settings and About routes are registered by settingsFeature. The
  // other rows lead to routes that aren't in its list, so renaming one of those means changing the
  // feature that owns it too. The badge follows the same production test as on the About page,
  // which keeps the two footers alike.
  return (
    <SettingsPage title={t('settings.title')}>
      <View style={styles.profile}>
        <ProfileAvatar />
        <Text type="H3BoldBlack" textAlign="center">
          {nickname}
        </Text>
      </View>
      <SettingsCard>
        <SettingsRow
          icon="user"
          title={t('settings.menu.personalDetails')}
          description={t('settings.menu.personalDetails.description')}
          onPress={opening(Routes.PersonalDetailsScreen)}
        />
        <SettingsRow
          icon="wallet"
          title={t('settings.accountSettings.title')}
          description={t('settings.accountSettings.description')}
          onPress={opening(Routes.AccountSettingsScreen)}
        />
        <SettingsRow
          icon="security"
          title={t('settings.securitySettings.title')}
          description={t('settings.securitySettings.description')}
          onPress={opening(Routes.SecuritySettingsScreen)}
        />
        <SettingsRow
          icon="mobile"
          title={t('settings.appSettings.title')}
          description={t('settings.appSettings.description')}
          onPress={opening(Routes.AppSettingsScreen)}
        />
      </SettingsCard>
      <SettingsCard>
        <SettingsRow icon="help2" title={t('settings.menu.helpCentre')} onPress={opening(Routes.HelpCentreV2)} />
        <SettingsRow icon="headset" title={t('settings.menu.contactUs')} onPress={opening(Routes.ContactUs)} />
        <SettingsRow icon="feesCharges" title={t('settings.menu.fees')} onPress={opening(Routes.FeesChargesStack)} />
        <SettingsRow icon="moreInfo" title={t('settings.aboutUs.title')} onPress={opening(Routes.AboutUs)} />
      </SettingsCard>
      <VersionBuildFooter showEnvBadge={APP_ENV !== 'prod'} />
    </SettingsPage>
  );
}

/**
 * Centres the avatar and the name below it, with a small gap between them.
 */
const styles = StyleSheet.create({ profile: { alignItems: 'center', gap: Spacings.S } });
