import './texts';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { wipeCustomer } from '#/auth/session/wipeCustomer';
import { useHotline } from '#/core/device/useHotline';
import { useTypedDispatch } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { Button } from '#/designKit/button/Button';
import { Colors } from '#/designKit/colors/Colors';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { useStatusBar } from '#/designKit/topNavBar/statusBar';

/** Leaving it gives the phone back: whoever applies on it next must not meet this page. */
export function DenyOnboardingScreen() {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  const hotline = useHotline();
  const { bottom } = useSafeAreaInsets();
  useStatusBar('light-content');

  return (
    <View style={[styles.page, { paddingBottom: Math.max(bottom, Spacings.L) }]}>
      <View style={styles.texts}>
        <Text type="H2BoldWhite" role="heading" textAlign="center">
          {t('startUp.denied.title')}
        </Text>
        <Text type="BodyLightWhite" textAlign="center" mt="M">
          {t('startUp.denied.description')}
        </Text>
      </View>
      <Button theme="dark" label={t('common.cta.close')} onPress={() => void dispatch(wipeCustomer())} />
      {hotline && <Button theme="dark" type="tertiary" {...hotline.button} />}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, paddingHorizontal: Spacings.L, backgroundColor: Colors.Primary.black },
  texts: { flex: 1, justifyContent: 'center' },
});
