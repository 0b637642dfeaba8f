/*
 * Draws the side drawer: profile, menu rows and language switch in a scrolling part, and below it
 * a fixed footer with the log-out button and the app version. The navigator's state tells whether
 * the drawer is open, which drives both the panel and the back handler. One selector, isAppOpen,
 * governs what leads into the app: the edit badge, the menu rows and the demo screen. Changing the
 * language and logging out are dispatched to the store without asking it.
 */
import '../texts';
import { type DrawerContentComponentProps, getDrawerStatusFromState } from '@react-navigation/drawer';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { logOut } from '#/auth/session/logOut';
import { CallBarAwareSafeAreaView } from '#/components/countBadge/CallBarAwareSafeAreaView';
import { APP_ENV, config } from '#/core/config/config';
import { Routes } from '#/core/navigation/routes';
import { useBackHandler } from '#/core/navigation/useBackHandler';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { Button } from '#/designKit/button/Button';
import { Colors } from '#/designKit/colors/Colors';
import { Divider } from '#/designKit/divider/Divider';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { SAFE_AREA_BOTTOM_PADDING } from '#/designKit/theme/safeArea';
import { changeLocale } from '#/domain/customer/setLocale';
import { SidePanel } from '#/platform/overlay/SidePanel';
import { isAppOpenSelector } from '../isAppOpenSelector';
import { DrawerMenu } from './DrawerMenu';
import { DrawerProfile } from './DrawerProfile';
import { MainDrawerItem } from './MainDrawerItem';
import { openFromDrawer } from './openFromDrawer';

/** While a mandatory task is open it offers no way past the task: only the language and logging out. */
export function DrawerContent({ state, navigation }: DrawerContentComponentProps) {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  const isAppOpen = useTypedSelector(isAppOpenSelector);
  // Derived from the navigator's state rather than kept here, so the panel and the back handler
  // follow the drawer however it was opened or closed.
  const isOpen = getDrawerStatusFromState(state) === 'open';
  // Disabled while the drawer is closed, because a handler left on would answer back presses that
  // are meant for the screen in front.
  useBackHandler({ backHandler: () => navigation.closeDrawer(), isDisabled: !isOpen });

  function openDemo() {
    // Reached by a long press on the version text, whose pressable is kept out of the focus order
    // so that it is not presented as a control. Both conditions must hold: outside production, but
    // with a mandatory task open, the press does nothing, so the demo is no way past the task.
    if (APP_ENV !== 'prod' && isAppOpen) openFromDrawer(Routes.VideoActionSteppupDemoScreen);
  }

  return (
    <SidePanel isOpen={isOpen} label={t('drawer.label')}>
      <CallBarAwareSafeAreaView isCallBarAware style={styles.drawer}>
        <ScrollView alwaysBounceVertical={false}>
          <DrawerProfile isEditable={isAppOpen} />
          <Divider mx="M" mt="M" mb="S" />
          {isAppOpen && <DrawerMenu />}
          <MainDrawerItem title={t('drawer.otherLanguage')} icon="language" onPress={() => dispatch(changeLocale())} />
        </ScrollView>
        <Divider />
        <View style={styles.footer}>
          <Button type="secondary" label={t('common.logOut')} onPress={() => dispatch(logOut())} mb="S" />
          <Text type="Label2LightGrey700" textAlign="center">
            {t('drawer.logout.description')}
          </Text>
          <Pressable accessible={false} tabIndex={-1} onLongPress={openDemo}>
            <Text type="Label2LightGrey700" textAlign="center">
              {t('drawer.version', { version: config.appVersion })}
            </Text>
          </Pressable>
        </View>
      </CallBarAwareSafeAreaView>
    </SidePanel>
  );
}

const styles = StyleSheet.create({
  drawer: { flex: 1, backgroundColor: Colors.Primary.white },
  footer: { paddingTop: Spacings.SM, paddingHorizontal: Spacings.M, paddingBottom: SAFE_AREA_BOTTOM_PADDING },
});
