/*
 * Draws the button that opens the discover screen and marks it with a dot when there is news.
 * Unlike an icon that is handed its action, this one navigates by itself, so callers choose only
 * its colours.
 */
import './texts';
import { StyleSheet, View } from 'react-native';
import { TouchableIcon } from '#/components/cornerIcon/TouchableIcon';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import type { GradientColors } from '#/designKit/colors/Gradients';
import { getDashboardIconSize } from '#/designKit/styleSheet/getDashboardIconSize';
import { useDimensions } from '#/designKit/theme/useDimensions';
import { useHasDiscoverNews } from './useHasDiscoverNews';

const openDiscover = () => NavigationService.navigateWithParams(Routes.DiscoverHome);

export function DiscoverIcon(props: { color?: string; gradient?: GradientColors }) {
  const t = useTranslation();
  const { selectOnScreenSize } = useDimensions();
  const hasNews = useHasDiscoverNews();

  // The dot says nothing to a screen reader, so the label changes along with it. Both depend on
  // hasNews and must stay in step.
  return (
    <TouchableIcon
      iconName="insight"
      accessibilityLabel={t(hasNews ? 'dashboard.discover.news' : 'dashboard.discover')}
      size={getDashboardIconSize(selectOnScreenSize)}
      onPress={openDiscover}
      {...props}
    >
      {hasNews && <View testID="DiscoverMarker" style={styles.marker} />}
    </TouchableIcon>
  );
}

/**
 * The radius is half of this, 4.5 for a side of 9, which turns the square into a circle. Width,
 * height and radius all derive from it, so the shape survives a change of size.
 */
const MARKER_SIZE = 9;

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
