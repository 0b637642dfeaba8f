/*
 * Draws a row of equally wide tabs between two optional side controls, with an indicator that
 * slides along a track at the bottom. Each tab reports its place on layout, the row reports its
 * own, and the two together tell `useTabIndicator` where the indicator belongs. The selection is
 * owned by the caller: a press only calls `onTabPress`, and the tabs follow once `selectedTab`
 * changes. Through the ref a caller can send the indicator ahead of that.
 */
import { type ReactNode, type Ref, useImperativeHandle, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated from 'react-native-reanimated';
import { Colors } from '#/designKit/colors/Colors';
import { ColorsHex } from '#/designKit/colors/ColorsHex';
import { useStyleTheme } from '#/designKit/styleThemes/useStyleTheme';
import { Tab, TabList } from '#/designKit/tabView/TabList';
import type { TabGeometry } from '#/designKit/tabView/tabGeometry';
import { useTabIndicator } from '#/designKit/tabView/useTabIndicator';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import type { ContentTheme } from '#/designKit/theme/types';
import { useDimensions } from '#/designKit/theme/useDimensions';
import { getSideComponentWidth } from '#/designKit/topNavBar/topNavBarStyles';
import type { TabItem, TabsProps } from './types';

export interface AnimatedTabsHandle<Key extends string = string> {
  /** Starts the indicator on its way before `selectedTab` follows. */
  moveIndicatorToTab: (key: Key) => void;
}

export interface AnimatedTabsProps<Key extends string> extends TabsProps<Key> {
  items: readonly (TabItem<Key> & { badge?: ReactNode; isDisabled?: boolean })[];
  tabsContainerStyle?: StyleProp<ViewStyle>;
  tabContainerStyle?: StyleProp<ViewStyle>;
  lineBackgroundColor?: string;
  /**
   * The thickness of the track, used as its height.
   */
  lineWidth?: number;
  /**
   * Names the colour of the content, not of the background: "light" gives white labels, for use on
   * something dark.
   */
  theme?: ContentTheme;
  leftComponent?: ReactNode;
  rightComponent?: ReactNode;
  ref?: Ref<AnimatedTabsHandle<Key>>;
}

export function BaseAnimatedTabs<Key extends string>({
  items,
  selectedTab,
  onTabPress,
  theme = 'dark',
  fontFocused,
  fontNotFocused,
  containerStyle,
  tabsContainerStyle,
  tabContainerStyle,
  lineBackgroundColor,
  lineWidth = 3,
  leftComponent,
  rightComponent,
  ref,
}: AnimatedTabsProps<Key>) {
  const { getResponsiveValue } = useDimensions();
  const styleTheme = useStyleTheme();
  // Tabs are measured from the start of their row, but the indicator moves along a track as wide
  // as the whole container. With a row that starts at 48, a tab at 100 puts the indicator at 148.
  const [rowStart, setRowStart] = useState(0);
  const [geometries, setGeometries] = useState<Record<string, TabGeometry>>({});
  const keys = items.map(({ key }) => key);

  // Built from all items, disabled ones included, so that positions in this list match those in
  // `keys`. A tab not yet measured has no width.
  const { indicatorStyle, slideTo } = useTabIndicator(
    keys.map((key) => ({ x: rowStart + (geometries[key]?.x ?? 0), width: geometries[key]?.width ?? 0 })),
    keys.indexOf(selectedTab),
  );
  // Has no dependency list, so the handle is renewed on each render and looks keys up in the
  // current items.
  useImperativeHandle(ref, () => ({ moveIndicatorToTab: (key) => slideTo(keys.indexOf(key)) }));

  function measureTab(key: Key, { x = 0, width = 0 }: Partial<TabGeometry>) {
    // Several tabs can report in one batch; merging into the known state keeps them from
    // overwriting each other.
    setGeometries((known) => ({ ...known, [key]: { x, width } }));
  }

  const isLight = theme === 'light';
  const accentOnDark = styleTheme.name === 'kivPlus' ? styleTheme.colors.accent : ColorsHex.HIGHLIGHT;
  // Fonts given by the caller win over those of the theme.
  const focusedFont = fontFocused ?? (isLight ? 'H4BoldWhite' : 'H4BoldBlack');
  const otherFont = fontNotFocused ?? (isLight ? 'H4LightWhite' : 'H4LightBlack');
  // Both sides keep their room if one has a control, so that the tabs stay centred.
  const sideStyle = [
    styles.side,
    { width: leftComponent || rightComponent ? getSideComponentWidth(getResponsiveValue) : 0 },
  ];

  // Disabled tabs are drawn but left out of `tabKeys`, the keys the list selects from. The track
  // comes last and is positioned absolutely, so it takes no room in the row.
  return (
    <View style={[styles.container, containerStyle]}>
      <View style={sideStyle}>{leftComponent}</View>
      <TabList
        // A browser reports a new size but not a new place: measure again when the tabs change.
        key={keys.join()}
        tabKeys={items.filter(({ isDisabled }) => !isDisabled).map(({ key }) => key)}
        selectedTab={selectedTab}
        onSelect={onTabPress}
        style={[styles.tabs, tabsContainerStyle]}
        onLayout={(event) => setRowStart(event.nativeEvent.layout.x)}
      >
        {items.map(({ key, label, badge, isDisabled }) => (
          <Tab
            key={key}
            isSelected={key === selectedTab}
            isDisabled={isDisabled}
            onPress={() => onTabPress(key)}
            onLayout={(event) => measureTab(key, event.nativeEvent.layout)}
            style={[styles.tab, tabContainerStyle]}
          >
            <View style={styles.label}>
              <Text type={key === selectedTab ? focusedFont : otherFont} numberOfLines={2} textAlign="center">
                {label}
              </Text>
              {badge ? <View style={styles.badge}>{badge}</View> : null}
            </View>
          </Tab>
        ))}
      </TabList>
      <View style={sideStyle}>{rightComponent}</View>
      <View style={[styles.track, { height: lineWidth, backgroundColor: lineBackgroundColor }]}>
        <Animated.View style={[styles.indicator, isLight && { backgroundColor: accentOnDark }, indicatorStyle]} />
      </View>
    </View>
  );
}

/**
 * The container's bottom padding makes room for the track, so a `lineWidth` above 6 reaches into
 * the row. The badge hangs from the top right corner of the label, pulled 30 back over it, and
 * lets touches through to the tab.
 */
const styles = StyleSheet.create({
  container: { flexDirection: 'row', alignItems: 'center', paddingBottom: 6 },
  side: { alignSelf: 'stretch', alignItems: 'center', justifyContent: 'center' },
  tabs: { flex: 1, flexDirection: 'row' },
  tab: { flex: 1, paddingHorizontal: Spacings.XS },
  label: { flexShrink: 1 },
  badge: { position: 'absolute', bottom: '100%', left: '100%', width: 100, marginLeft: -30, pointerEvents: 'none' },
  track: { position: 'absolute', left: 0, right: 0, bottom: 0 },
  indicator: { height: '100%', borderRadius: 10, backgroundColor: Colors.Primary.brand },
});
