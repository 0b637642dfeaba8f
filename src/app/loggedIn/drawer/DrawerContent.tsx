import '../texts';
import { type DrawerContentComponentProps, getDrawerStatusFromState } from '@react-navigation/drawer';
import { ScrollView, StyleSheet, View } from 'react-native';
import { logoutCustomer } from '#/auth/session/logoutCustomer';
import { CallBarAwareSafeAreaView } from '#/components/countBadge/CallBarAwareSafeAreaView';
import { config } from '#/core/config/config';
import { useBackHandler } from '#/core/navigation/useBackHandler';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { Button } from '#/designKit/button/Button';
import { Colors } from '#/designKit/colors/Colors';
import { Divider } from '#/designKit/divider/Divider';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { SAFE_AREA_BOTTOM_PADDING } from '#/designKit/theme/safeArea';
import { SidePanel } from '#/platform/overlay/SidePanel';
import { isAppUseRestrictedSelector } from '#/store/customer/selectors';
import { changeLocale } from '#/store/customer/setLocale';
import { DrawerMenu } from './DrawerMenu';
import { DrawerProfile } from './DrawerProfile';
import { MainDrawerItem } from './MainDrawerItem';

/** While a mandatory task is open it offers no way past the task: only the language and logging out. */
export function DrawerContent({ state, navigation }: DrawerContentComponentProps) {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  const isRestricted = useTypedSelector(isAppUseRestrictedSelector);
  const isOpen = getDrawerStatusFromState(state) === 'open';
  useBackHandler({ backHandler: () => navigation.closeDrawer(), isDisabled: !isOpen });

  return (
    <SidePanel isOpen={isOpen} label={t('drawer.label')}>
      <CallBarAwareSafeAreaView isCallBarAware style={styles.drawer}>
        <ScrollView alwaysBounceVertical={false}>
          <DrawerProfile isEditable={!isRestricted} />
          {isRestricted && (
            <Text type="Label1LightGrey700" textAlign="center" mx="M" mt="S">
              {t('drawer.restricted')}
            </Text>
          )}
          <Divider mx="M" mt="M" mb="S" />
          {!isRestricted && <DrawerMenu />}
          <MainDrawerItem title={t('drawer.otherLanguage')} icon="language" onPress={() => dispatch(changeLocale())} />
        </ScrollView>
        <View style={styles.footer}>
          <Button type="secondary" label={t('common.logOut')} onPress={() => dispatch(logoutCustomer())} mb="S" />
          <Text type="Label2LightGrey700" textAlign="center">
            {t('drawer.logout.description')}
          </Text>
          <Text type="Label2LightGrey700" textAlign="center">
            {t('drawer.version', { version: config.appVersion })}
          </Text>
        </View>
      </CallBarAwareSafeAreaView>
    </SidePanel>
  );
}

const styles = StyleSheet.create({
  drawer: { flex: 1, backgroundColor: Colors.Primary.white },
  footer: { paddingTop: Spacings.SM, paddingHorizontal: Spacings.M, paddingBottom: SAFE_AREA_BOTTOM_PADDING },
});
