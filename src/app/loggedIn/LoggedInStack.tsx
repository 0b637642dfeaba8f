import { useNavigationState } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { RecoverBottomPopup } from '#/app/dashboard/notices/RecoverBottomPopup';
import { useDashboardNotices } from '#/app/dashboard/notices/useDashboardNotices';
import { TooltipWrapper } from '#/app/dashboard/tutorial/TooltipWrapper';
import { useHasTutorialTexts } from '#/app/dashboard/tutorial/useDashboardTooltip';
import { ROUTES_WITH_BOTTOM_TAB_BAR } from '#/components/bottomTabBar/routesWithBar';
import { useTooltipV2 } from '#/components/tutorialTooltip/useTooltipV2';
import { FeatureStack } from '#/core/navigation/FeatureStack';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes, SwitchRoutes } from '#/core/navigation/routes';
import { useTypedSelector } from '#/core/state/hooks';
import { TooltipKey } from '#/core/state/TooltipKey';
import { DashboardContext } from '#/domain/notifications/notices/DashboardContext';
import { ChatContainer } from '#/screens/contactService/chat/ChatContainer';
import { getActiveTab } from './getActiveTab';
import { isAppOpenSelector } from './isAppOpenSelector';
import { BottomTabBar } from './tabBar/BottomTabBar';
import { KivPlusBottomTabBar } from './tabBar/KivPlusBottomTabBar';

export function LoggedInStack() {
  const isAppOpen = useTypedSelector(isAppOpenSelector);
  const isKivPlus = useTypedSelector((state) => state.app.enableKivPlusDarkMode);
  const activeTab = useNavigationState((state) => getActiveTab(state.routes.at(-1)));
  const tutorial = useTooltipV2({
    tooltipType: TooltipKey.APP_V2_TUTORIAL,
    shouldRegisterTooltip: useHasTutorialTexts(),
  });
  const notices = useDashboardNotices();
  const TabBar = isKivPlus ? KivPlusBottomTabBar : BottomTabBar;

  const onHomePress = () => NavigationService.popTo(Routes.Dashboard);

  function onMoreMenuPress() {
    if (activeTab === Routes.MoreMenuScreen) return;
    // Tabs do not pile up: back from the menu always leads home.
    onHomePress();
    NavigationService.navigateWithParams(Routes.MoreMenuScreen);
  }

  return (
    <DashboardContext value={{ ...tutorial, ...notices }}>
      <View style={styles.frame}>
        <FeatureStack name={SwitchRoutes.LoggedInStack} initialRouteName={Routes.Dashboard} />
        {isAppOpen && <TabBar activeTab={activeTab} onHomePress={onHomePress} onMoreMenuPress={onMoreMenuPress} />}
        <ChatContainer hasRoomForBar={isAppOpen && ROUTES_WITH_BOTTOM_TAB_BAR.has(activeTab)} />
        {isAppOpen && <TooltipWrapper />}
        {notices.isNoticeRecoverPopupVisible && (
          <RecoverBottomPopup key={notices.noticeItemData?.id} isOnDashboard={activeTab === Routes.Dashboard} />
        )}
      </View>
    </DashboardContext>
  );
}

const styles = StyleSheet.create({ frame: { flex: 1, overflow: 'hidden' } });
