/*
 * Shows the icon that opens the Discover page, with a dot when there is something new. The same
 * flag picks the label, so screen readers learn of the news as well.
 */
import './texts';
import { StyleSheet, View } from 'react-native';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { TopBarIcon, type TopBarIconProps } from './TopBarIcon';
import { useHasDiscoverNews } from './useHasDiscoverNews';

const openDiscover = () => NavigationService.navigateWithParams(Routes.DiscoverHome);

/**
 * The type leaves out onPress because the icon brings its own. The other props are spread last and
 * win over the defaults.
 */
export function DiscoverIcon(props: Omit<TopBarIconProps, 'onPress'>) {
  const t = useTranslation();
  const hasNews = useHasDiscoverNews();

  return (
    <TopBarIcon
      iconName="insight"
      accessibilityLabel={t(hasNews ? 'dashboard.discover.news' : 'dashboard.discover')}
      onPress={openDiscover}
      {...props}
    >
      {hasNews && <View testID="DiscoverMarker" style={styles.marker} />}
    </TopBarIcon>
  );
}

/**
 * Half of this is the radius, 4.5, which makes the square a circle.
 */
const MARKER_SIZE = 9;

/**
 * The dot is placed absolutely, so its coming and going does not move the icon.
 */
const styles = StyleSheet.create({
  marker: {
    position: 'absolute',
    top: 6,
    right: 7,
    width: MARKER_SIZE,
    height: MARKER_SIZE,
    borderRadius: MARKER_SIZE / 2,
    backgroundColor: Colors.Primary.brand,
  },
});
