/*
 * Draws the bar at the top of the dashboard: the profile icon, then the title or the KivPlus pill,
 * then a row of six icons. The theme chooses the colours and the plan chooses what stands in the
 * middle. The bar also runs the push notification prompt, which must know about the launch prompts
 * so that the two can take turns, and renders both its tooltip and its popup.
 */
import { StyleSheet, View } from 'react-native';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { Gradients } from '#/designKit/colors/Gradients';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { MIN_TOUCH_TARGET, NAV_BAR_HEIGHT, Theme } from '#/designKit/theme/Theme';
import { PaymentSteps } from '#/domain/payments/transfers/PaymentSteps';
import { useKivPlusInfo } from '#/domain/rewards/kivPlus/useKivPlusInfo';
import { useChatNavigation } from '#/domain/service/useChatNavigation';
import { useLaunchPrompts } from '../prompts/useLaunchPrompts';
import { ForcePushNotificationTooltip } from '../pushPrompt/ForcePushNotificationTooltip';
import { useForcePushNotification } from '../pushPrompt/useForcePushNotification';
import { MGMNavBarIcon } from '../referral/MGMNavBarIcon';
import { ChatNavBarIcon } from './ChatNavBarIcon';
import { DiscoverIcon } from './DiscoverIcon';
import { HelpCentreNavBarIcon } from './HelpCentreNavBarIcon';
import { KivPlusAnimatedPill } from './KivPlusAnimatedPill';
import { NotificationIcon } from './NotificationIcon';
import { DarkProfileIcon, LightProfileIcon } from './ProfileIcon';
import { QRCodeNavBarIcon } from './QRCodeNavBarIcon';
import { useDashboardTheme } from './useDashboardTheme';
import { useSideMargin } from './useSideMargin';
import './texts';

/**
 * These handlers need nothing from the component, so they live outside it and stay the same from
 * render to render.
 */
const openScanner = () =>
  NavigationService.navigateWithParams(Routes.PaymentFlow, { syncStep: PaymentSteps.SET_QR_CODE, entryPoint: 'Home' });
const openNotifications = () => NavigationService.navigateWithParams(Routes.NotificationCentre);
const openHelpCentre = () => NavigationService.navigateWithParams(Routes.HelpCentreV2);

export function DashboardTopBar() {
  const t = useTranslation();
  const isDark = useDashboardTheme() === 'dark';
  // There are three cases. With a plan, the pill shows and the title is kept for screen readers.
  // While the plan is awaited, the space stays empty, so that no title flashes up just before a
  // pill replaces it. Without a plan, the title is visible.
  const { hasKivPlus, planType, isAwaited } = useKivPlusInfo();
  const openChat = useChatNavigation();
  const { isPromptUp, isDeciding } = useLaunchPrompts();
  // Both states are passed on: a launch prompt that is already up, and the time in which it is
  // still being decided whether one will come.
  const pushPrompt = useForcePushNotification({ overlayVisible: isPromptUp, isOverlayLoading: isDeciding });
  // Undefined in the light theme, which leaves the icons to their own colour.
  const gradient = isDark ? Gradients.KivPlus.Stroke : undefined;
  // Margins and not padding: padding would be taken out of the bar's fixed height and squeeze the
  // icons. Both values come from hooks, so this line must run on every render.
  const insets = { marginTop: Theme.useStatusBarHeight(), marginHorizontal: useSideMargin() };

  // The heading stays in the tree in all three cases, with the same role and level. The tooltip
  // wraps the notification icon because it points at it, while the popup sits at the end of the
  // bar.
  return (
    <View style={[styles.bar, insets]}>
      {isDark ? <DarkProfileIcon /> : <LightProfileIcon />}
      <View style={styles.middle}>
        {hasKivPlus || isAwaited ? (
          <>
            <View style={styles.unseen}>
              <Text type="H4MediumWhite" role="heading" aria-level={1}>
                {t('dashboard.title')}
              </Text>
            </View>
            {hasKivPlus && <KivPlusAnimatedPill planType={planType} />}
          </>
        ) : (
          <Text type={isDark ? 'H4MediumWhite' : 'H4MediumBlack'} role="heading" aria-level={1} ml="S">
            {t('dashboard.title')}
          </Text>
        )}
      </View>
      <View style={styles.icons}>
        <View style={styles.place}>
          <QRCodeNavBarIcon gradient={gradient} onPress={openScanner} />
        </View>
        <View style={styles.place}>
          <DiscoverIcon gradient={gradient} />
        </View>
        <View style={styles.place}>
          <ForcePushNotificationTooltip isVisible={pushPrompt.isTooltipVisible} hideTooltip={pushPrompt.hideTooltip}>
            <NotificationIcon gradient={gradient} onPress={openNotifications} />
          </ForcePushNotificationTooltip>
        </View>
        <View style={styles.place}>
          <HelpCentreNavBarIcon gradient={gradient} onPress={openHelpCentre} />
        </View>
        <View style={styles.place}>
          <ChatNavBarIcon gradient={gradient} onPress={openChat} />
        </View>
        <View style={styles.place}>
          <MGMNavBarIcon gradient={gradient} />
        </View>
      </View>
      {pushPrompt.jsxForcePushNotificationPopupAlert}
    </View>
  );
}

/**
 * The middle may shrink and the icons' row takes the room that is left, so a long title gives way
 * before the icons do. Each icon's place starts from the same basis and grows equally until it
 * reaches the touch target; what remains then stays to the left of the row.
 */
const styles = StyleSheet.create({
  // What hangs from its icons lies over the page.
  bar: { zIndex: 1, height: NAV_BAR_HEIGHT, flexDirection: 'row', alignItems: 'center' },
  middle: { flexShrink: 1, alignItems: 'flex-start', marginRight: Spacings.S },
  // The pill takes its place, or may once the plan is known, but screen readers and the browser still need the page's name.
  unseen: { position: 'absolute', width: 1, height: 1, overflow: 'hidden' },
  icons: { flexGrow: 1, flexDirection: 'row', justifyContent: 'flex-end', marginRight: -Spacings.XS },
  // As wide as a finger where the phone has room for that.
  place: { flexGrow: 1, flexBasis: Spacings.XL, maxWidth: MIN_TOUCH_TARGET },
});
