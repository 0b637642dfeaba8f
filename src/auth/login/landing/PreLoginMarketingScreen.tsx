import '../texts';
import { Image, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTypedSelector } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { Button } from '#/designKit/button/Button';
import { Colors } from '#/designKit/colors/Colors';
import { colorOfOpacity } from '#/designKit/colors/colorOfOpacity';
import { isDarkColor } from '#/designKit/colors/contrast';
import { Illustration } from '#/designKit/emptyState/Illustration';
import { IconButton } from '#/designKit/iconButton/IconButton';
import { LoadingWheel } from '#/designKit/loadingWheel/LoadingWheel';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { NAV_BAR_HEIGHT, Theme } from '#/designKit/theme/Theme';
import { useStatusBar } from '#/designKit/topNavBar/statusBar';
import { LanguageButton } from '../LanguageButton';
import { openHelp } from '../openHelp';
import { useGreeting } from '../useGreeting';
import { useLoginMethodCheck } from '../useLoginMethodCheck';
import { usePreLoginMarketingScreenData } from './usePreLoginMarketingScreenData';

const openPasscode = () => NavigationService.navigateWithParams(Routes.LoginScreen);

export function PreLoginMarketingScreen() {
  const t = useTranslation();
  const insets = useSafeAreaInsets();
  const greeting = useGreeting();
  const biometric = useLoginMethodCheck();
  const isBusy = useTypedSelector((state) => state.auth.isLoadingApi);
  const landing = usePreLoginMarketingScreenData(useTypedSelector((state) => state.app.preLoginMarketingScreenData));

  const backgroundColor = landing?.backgroundColor;
  const isDark = backgroundColor !== undefined && isDarkColor(backgroundColor);
  useStatusBar(isDark ? 'light-content' : 'dark-content');

  return (
    <View style={[styles.screen, { backgroundColor, paddingTop: insets.top, paddingBottom: insets.bottom }]}>
      <View style={styles.bar}>
        {landing && <Illustration imageType={landing.kivIcon} style={styles.logo} />}
        <LanguageButton theme={isDark ? 'dark' : 'light'} />
      </View>

      <View style={styles.body}>
        {landing?.image && (
          <Image aria-hidden source={{ uri: landing.image.url }} resizeMode="cover" style={StyleSheet.absoluteFill} />
        )}
        <View style={styles.card}>
          <Text type="H2BoldBlack" role="heading" numberOfLines={2}>
            {greeting}
          </Text>
          <View style={styles.row}>
            <View style={styles.wideButton}>
              <Button label={biometric?.label ?? t('login.cta.logIn')} onPress={biometric?.start ?? openPasscode} />
            </View>
            <IconButton
              icon="lockOn"
              aria-label={t('login.cta.usePasscode')}
              padding={Spacings.SM}
              color={Colors.Primary.brand}
              backgroundColor={Colors.Supporting.selection}
              onPress={openPasscode}
            />
          </View>
          <View style={styles.row}>
            <Button
              type="tertiary"
              size="SM"
              label={t('login.cta.forgotPasscode')}
              onPress={() => NavigationService.navigateWithParams(Routes.ForgotPasscode)}
            />
            <Button type="tertiary" size="SM" label={t('login.cta.help')} onPress={openHelp} />
          </View>
        </View>
      </View>

      {isBusy && (
        <View style={[StyleSheet.absoluteFill, styles.busy]}>
          <LoadingWheel color={Colors.Supporting.highlight} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: NAV_BAR_HEIGHT,
    paddingHorizontal: Spacings.L,
  },
  logo: { width: 56, height: 36 },
  body: { flex: 1, justifyContent: 'flex-end' },
  card: {
    gap: Spacings.M,
    margin: Spacings.M,
    padding: Spacings.L,
    paddingBottom: Spacings.M,
    borderRadius: Theme.borderRadius.xxl,
    backgroundColor: colorOfOpacity(Colors.Primary.white, 0.92),
  },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: Spacings.SM },
  wideButton: { flex: 1 },
  busy: { alignItems: 'center', justifyContent: 'center', backgroundColor: colorOfOpacity(Colors.Primary.black, 0.5) },
});
