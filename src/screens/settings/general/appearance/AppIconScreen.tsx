/*
 * Introduces the alternate app icons: the current one large above the rippling circles, the others
 * small in a row below, and a button that leads on to the list where one can be chosen. It only
 * reads the active icon through useAppIcon and changes nothing itself.
 */
import '../texts';
import { Image, StyleSheet, View } from 'react-native';
import { SettingsPage } from '#/components/settingsList/SettingsPage';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { APP_ICON_NAMES, APP_ICON_PICTURES } from '#/platform/appIcons/appIconPictures';
import { AppIconPreview } from './AppIconPreview';
import { AppIconRipples } from './AppIconRipples';
import { useAppIcon } from './useAppIcon';

export function AppIconScreen() {
  const t = useTranslation();
  const { activeIcon } = useAppIcon();
  // Narrows the stored value to a known name; null or a name outside APP_ICON_NAMES becomes
  // 'Default'. The row below filters on this result, not on activeIcon, so the large icon is not
  // repeated there.
  const shown = APP_ICON_NAMES.find((name) => name === activeIcon) ?? 'Default';

  // The unstyled View wraps just the ripples and the icon, which centres the circles on the icon
  // and not on the whole stage. The ripples come first so that the icon is painted over them.
  return (
    <SettingsPage
      footer={{
        primaryBtn: {
          label: t('settings.appIcon.intro.cta'),
          // Replaces this screen instead of stacking the list on it, so going back from the list
          // skips the introduction.
          onPress: () => NavigationService.replace(Routes.AlternateAppIconsSettingsScreen),
        },
      }}
    >
      <View style={styles.stage}>
        <View>
          <AppIconRipples />
          <Image aria-hidden source={APP_ICON_PICTURES[shown]} style={styles.icon} />
        </View>
        <Text type="H2BoldBlack" role="heading" textAlign="center" mt="L">
          {t('settings.appIcon.intro.title')}
        </Text>
        <Text type="BodyLightGrey700" textAlign="center" mt="S">
          {t('settings.appIcon.intro.description')}
        </Text>
        <View style={styles.others}>
          {APP_ICON_NAMES.filter((name) => name !== shown).map((name) => (
            <AppIconPreview key={name} name={name} />
          ))}
        </View>
      </View>
    </SettingsPage>
  );
}

const styles = StyleSheet.create({
  stage: { flexGrow: 1, alignItems: 'center', justifyContent: 'center' },
  icon: { width: 112, height: 112, borderRadius: Theme.borderRadius.xxl },
  others: { flexDirection: 'row', gap: Spacings.SM, marginTop: Spacings.XL },
});
