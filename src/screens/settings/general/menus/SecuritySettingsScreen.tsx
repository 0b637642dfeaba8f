/*
 * Lists the ways of proving identity and the payment controls, with an on or off label where a
 * method can be set up. The biometric state comes from the store, while the selfie state comes
 * from a query and may arrive after the first render. Both are drawn by the small State component,
 * so they look the same.
 */
import '../texts';
import { StyleSheet, View } from 'react-native';
import { useGetSelfiesStatusQuery } from '#/auth/selfie/setUp/selfieSetUp.generated';
import { SettingsCard } from '#/components/settingsList/SettingsCard';
import { SettingsPage } from '#/components/settingsList/SettingsPage';
import { SettingsRow } from '#/components/settingsList/SettingsRow';
import { opening } from '#/core/navigation/opening';
import { Routes } from '#/core/navigation/routes';
import { useTypedSelector } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { KivIcon } from '#/designKit/icon/KivIcon';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';

export function SecuritySettingsScreen() {
  const t = useTranslation();
  // The store holds the chosen method, and null stands for none, so any other value counts as on.
  const hasBiometrics = useTypedSelector((state) => state.auth.bioLoginMethod !== null);
  // With cache-and-network a cached answer shows at once and is then refreshed from the server.
  // The value stays undefined until there is data.
  const selfie = useGetSelfiesStatusQuery({ fetchPolicy: 'cache-and-network' }).data?.selfiesStatus;

  // Until the selfie status is known its row has no label, rather than a wrong "off". A registered
  // selfie that is locked counts as off: isRegistered true with isLocked true gives false.
  return (
    <SettingsPage title={t('settings.securitySettings.title')}>
      <SettingsCard title={t('settings.securitySettings.section.identity')}>
        <SettingsRow
          icon="lockOn"
          title={t('settings.menu.changePasscode')}
          onPress={opening(Routes.ChangePasswordFlow)}
        />
        <SettingsRow
          icon="fingerprint"
          title={t('settings.menu.biometrics')}
          end={<State isOn={hasBiometrics} />}
          onPress={opening(Routes.UpdateBiometricScreen)}
        />
        <SettingsRow
          icon="faceID"
          title={t('settings.menu.selfie')}
          end={selfie && <State isOn={selfie.isRegistered && !selfie.isLocked} />}
          onPress={opening(Routes.SelfieSetupScreen)}
        />
        <SettingsRow
          icon="searchHistory"
          title={t('settings.menu.history')}
          onPress={opening(Routes.AuthenticationEventsScreen)}
        />
      </SettingsCard>
      <SettingsCard title={t('settings.securitySettings.section.money')}>
        <SettingsRow
          icon="security"
          title={t('settings.menu.controls')}
          description={t('settings.menu.controls.description')}
          onPress={opening(Routes.PaymentFeatureSetting)}
        />
      </SettingsCard>
    </SettingsPage>
  );
}

/**
 * Turns a flag into the translated word; the icon and the brand colour are added only when it is
 * on.
 */
function State({ isOn }: { isOn: boolean }) {
  const t = useTranslation();
  return (
    <View style={styles.state}>
      <Text type={isOn ? 'Label1MediumBrand' : 'Label1LightGrey700'}>{t(isOn ? 'settings.on' : 'settings.off')}</Text>
      {isOn && <KivIcon name="moreInfo" size={Spacings.M} color={Colors.Primary.brand} />}
    </View>
  );
}

const styles = StyleSheet.create({ state: { flexDirection: 'row', alignItems: 'center', gap: Spacings.XS } });
