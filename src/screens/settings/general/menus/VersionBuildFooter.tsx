/*
 * Shows the app version, the build number and a notice at the foot of a page, with an optional
 * badge naming the environment. In development builds a long press on the version line opens the
 * developer menu.
 */
import '../texts';
import { Pressable, StyleSheet, View } from 'react-native';
import { config } from '#/core/config/config';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTypedSelector } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { Pill } from '#/designKit/pill/Pill';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';

// Written out, as in `app/features.ts`: other builds have no such route.
const openDeveloperMenu =
  __DEV__ || process.env.EXPO_PUBLIC_APP_ENV === 'dev'
    ? () => NavigationService.navigateWithParams(Routes.LoginDevScreen)
    : undefined;

/**
 * The caller decides on the badge; its text is the configured environment name in capitals.
 */
export function VersionBuildFooter({ showEnvBadge }: { showEnvBadge: boolean }) {
  const t = useTranslation();
  const buildNumber = useTypedSelector((state) => state.app.additionalDeviceInfo.buildNumber);

  // The handler is undefined in other builds, so a long press does nothing there. The line is kept
  // out of keyboard focus and isn't announced as one pressable element.
  return (
    <View style={styles.block}>
      <Pressable accessible={false} tabIndex={-1} onLongPress={openDeveloperMenu} style={styles.line}>
        <Text type="Label1LightBlack">
          {`${t('settings.aboutUs.version.label', { versionCode: config.appVersion })} (${buildNumber})`}
        </Text>
        {showEnvBadge && <Pill type="POSITIVE" text={config.envName.toUpperCase()} />}
      </Pressable>
      <Text type="Label2LightGrey700" textAlign="center">
        {t('settings.aboutUs.notice')}
      </Text>
    </View>
  );
}

/**
 * Growing and aligning to the end puts the text at the bottom of any spare height. The margin is
 * 37 less L, which makes 37 in all inside a padding of L.
 */
const styles = StyleSheet.create({
  block: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: Spacings.XS,
    marginHorizontal: 37 - Spacings.L,
  },
  line: { flexDirection: 'row', alignItems: 'center', gap: Spacings.XS },
});
