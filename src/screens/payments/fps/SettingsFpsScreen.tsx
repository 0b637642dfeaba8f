/*
 * Shows the customer's FPS proxies as cards and lets them be registered, deregistered or made the
 * default. Two routes share one component and differ in the button at the top left.
 * `useSettingsFps` supplies the proxies, the three changes and the modals that go with them, and
 * this screen only passes these on to the cards. An optional `closeAction` from the route runs
 * when the screen goes away.
 */
import './texts';
import { useEffect, useEffectEvent } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { CenteredLoadingWheel } from '#/components/centeredLoadingWheel/CenteredLoadingWheel';
import { FpsProxyType } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes, type ScreenProps } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { Error as ErrorBlock } from '#/designKit/errorBlock/Error';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { BackButtonProps, CloseButtonProps } from '#/designKit/topNavBar/slots';
import { TopNavBar } from '#/designKit/topNavBar/TopNavBar';
import type { TopNavBarSlot } from '#/designKit/topNavBar/types';
import { FpsLogo } from './FpsLogo';
import { FpsProxyCard } from './FpsProxyCard';
import { useSettingsFps } from './useSettingsFps';

type Props = { leftButton: TopNavBarSlot; closeAction?: () => void };

function FpsSettings({ leftButton, closeAction }: Props) {
  const t = useTranslation();
  const { proxies, hasError, refetch, register, deregister, makeDefault, changeModals } = useSettingsFps();

  // However the screen is left: by its button, by a gesture, or from the list of other banks.
  const onClose = useEffectEvent(() => closeAction?.());
  // With no dependencies the cleanup belongs to unmounting, not to each render, and the effect
  // event still reads the latest `closeAction`. Opening the list of other banks on top leaves this
  // screen mounted, so nothing fires until it is removed.
  useEffect(() => () => void onClose(), []);

  // Proxies that have been read take precedence over `hasError`, so a later failure doesn't
  // replace the cards. The remark about a missing email below also waits for them: it stays away
  // while `proxies` is undefined, but an empty list would show it.
  function renderProxies() {
    if (!proxies) return hasError ? <ErrorBlock imageSize="MODULE" onRetryPress={refetch} /> : <CenteredLoadingWheel />;
    return proxies.map((proxy) => (
      <FpsProxyCard
        key={proxy.type}
        proxy={proxy}
        onRegister={register}
        onDeregister={deregister}
        onMakeDefault={makeDefault}
        bottomButton={{
          label: t('settings.fps.otherBanks.cta'),
          // The list closes by popping two screens, so it counts on being opened directly from
          // here.
          onPress: () =>
            NavigationService.navigateWithParams(Routes.SettingsFpsOtherBanksScreen, { proxyType: proxy.type }),
        }}
      />
    ));
  }

  return (
    <View style={styles.screen}>
      <TopNavBar isTransparent leftComponent={leftButton} />
      <ScrollView contentContainerStyle={styles.content}>
        <View>
          <FpsLogo imageStyle={styles.logo} />
          <Text type="H2BoldBlack" role="heading" textAlign="center" mt="S">
            {t('settings.fps.title')}
          </Text>
          <Text type="Label1LightGrey700" textAlign="center" my="S">
            {t('settings.fps.description')}
          </Text>
        </View>
        {renderProxies()}
        {proxies?.every(({ type }) => type !== FpsProxyType.Email) && (
          <Text type="Label2LightGrey700" textAlign="center">
            {t('settings.fps.noEmail')}
          </Text>
        )}
      </ScrollView>
      {changeModals}
    </View>
  );
}

export function SettingsFpsScreen({ route }: ScreenProps<'SettingsFps'>) {
  return <FpsSettings leftButton={BackButtonProps} closeAction={route.params?.closeAction} />;
}

export function SettingsFpsModalScreen({ route }: ScreenProps<'SettingsFpsModalScreen'>) {
  return <FpsSettings leftButton={CloseButtonProps} closeAction={route.params?.closeAction} />;
}

/**
 * `logo` replaces the default 87 by 80 size and the vertical margin of 30, as this screen has its
 * own spacing.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.Supporting.background },
  content: { flexGrow: 1, gap: Spacings.M, paddingHorizontal: Spacings.L, paddingBottom: Spacings.XXL },
  logo: { width: 80, height: 80, marginVertical: 0 },
});
