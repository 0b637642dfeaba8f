/*
 * Shows the brand panel, the links to the legal documents, an optional button for rating the app
 * and the version footer. The rating button depends on an asynchronous question to the store
 * review module, so the page first renders without it and adds it once the answer is yes.
 */
import '../texts';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useEffectOnce } from '#/components/hooks/useEffectOnce';
import { SettingsCard } from '#/components/settingsList/SettingsCard';
import { SettingsPage } from '#/components/settingsList/SettingsPage';
import { SettingsRow } from '#/components/settingsList/SettingsRow';
import { APP_ENV } from '#/core/config/config';
import { opening } from '#/core/navigation/opening';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { Button } from '#/designKit/button/Button';
import { Gradients } from '#/designKit/colors/Gradients';
import { KivLogo } from '#/designKit/logo/KivLogo';
import { Text } from '#/designKit/text/Text';
import { SafeLinearGradient } from '#/designKit/theme/SafeLinearGradient';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { storeReview } from '#/platform/storeReview/storeReview';
import { VersionBuildFooter } from './VersionBuildFooter';

export function AboutUsScreen() {
  const t = useTranslation();
  // Starts as false, so the button can't appear before the store has answered.
  const [canRate, setCanRate] = useState(false);
  // A rejected check is swallowed and leaves the flag false: the page then simply has no rating
  // button.
  useEffectOnce(() => storeReview.isAvailable().then(setCanRate, () => {}));

  // opening() is called during rendering, and what it returns becomes the row's press handler. The
  // three document rows open a stack and name the page inside it, whereas the licences row opens a
  // route directly. The environment badge is shown in the footer outside production.
  return (
    <SettingsPage title={t('settings.aboutUs.title')}>
      <SafeLinearGradient colors={Gradients.Main.BrandDebit} useAngle angle={135} style={styles.hero}>
        <KivLogo accessible aria-label="Kiv" style={styles.logo} />
        <Text type="BodyLightWhite" textAlign="center">
          {t('settings.aboutUs.description')}
        </Text>
      </SafeLinearGradient>
      <SettingsCard title={t('settings.aboutUs.legal')}>
        <SettingsRow
          icon="file"
          title={t('settings.aboutUs.terms')}
          onPress={opening(Routes.TermsAndConditionsStack, { screen: 'TermsAndConditionsHome', params: {} })}
        />
        <SettingsRow
          icon="lockOn"
          title={t('settings.aboutUs.privacy')}
          onPress={opening(Routes.PrivacyPolicyStack, {
            screen: 'PrivacyPolicyHome',
            params: { backIcon: 'chevronBack' },
          })}
        />
        <SettingsRow
          icon="idCard"
          title={t('settings.aboutUs.pics')}
          onPress={opening(Routes.PICSStack, { screen: 'PICSHome', params: { backIcon: 'chevronBack' } })}
        />
        <SettingsRow
          icon="moreInfo"
          title={t('settings.aboutUs.licences')}
          onPress={opening(Routes.OpenSourceLicences)}
        />
      </SettingsCard>
      {canRate && <Button type="secondary" label={t('settings.aboutUs.rate')} onPress={() => storeReview.open()} />}
      <VersionBuildFooter showEnvBadge={APP_ENV !== 'prod'} />
    </SettingsPage>
  );
}

/**
 * The logo's margins count above and below it, so the text under it starts 34 + 41 + 34 = 109
 * points from the top of the panel's content.
 */
const styles = StyleSheet.create({
  hero: { alignItems: 'center', paddingHorizontal: Spacings.L, paddingBottom: 38, borderRadius: Theme.borderRadius.xl },
  logo: { width: 143, height: 41, marginVertical: 34 },
});
