import './texts';
import { createDrawerNavigator } from '@react-navigation/drawer';
import { Routes } from '#/core/navigation/routes';
import { useTypedSelector } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { useDimensions } from '#/designKit/theme/useDimensions';
import { DrawerContent } from './drawer/DrawerContent';
import { getActiveTab } from './getActiveTab';
import { LoggedInStackWrapper } from './LoggedInStackWrapper';

const DRAWER_SCREEN = 'LoggedInStackWithDrawer';
const DRAWER_WIDTH_RATIO = 0.68;
const OVERLAY_COLOR = 'rgba(0,0,0,0.75)';

const Drawer = createDrawerNavigator();

export function LoggedInStackWithDrawer() {
  const t = useTranslation();
  const { width } = useDimensions();
  const areTasksChecked = useTypedSelector((state) => state.app.postLoginMandatoryTaskChecked);

  return (
    <Drawer.Navigator
      initialRouteName={DRAWER_SCREEN}
      drawerContent={(props) => <DrawerContent {...props} />}
      screenOptions={({ route }) => ({
        headerShown: false,
        drawerType: 'front',
        drawerStyle: { width: DRAWER_WIDTH_RATIO * width },
        overlayColor: OVERLAY_COLOR,
        overlayAccessibilityLabel: t('drawer.close'),
        swipeEnabled: areTasksChecked && getActiveTab(route) === Routes.Dashboard,
      })}
    >
      <Drawer.Screen name={DRAWER_SCREEN} component={LoggedInStackWrapper} />
    </Drawer.Navigator>
  );
}
