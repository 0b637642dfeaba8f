/*
 * Shows a row of titles with a bar that slides under the selected one. Each title reports its
 * place once it is laid out, and the places are kept here by key. They go to the indicator in the
 * order of the tabs, so a removed tab's place is no longer read. Both a press and an arrow key end
 * in `onTabChange`.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { Colors } from '#/designKit/colors/Colors';
import { DEFAULT_HORIZONTAL_PADDING, Theme } from '#/designKit/theme/Theme';
import { TabList } from './TabList';
import { type TitleFont, TitleView, type TitleViewProps } from './TitleView';
import type { TabGeometry } from './tabGeometry';
import { useTabIndicator } from './useTabIndicator';

const BAR_HEIGHT = 4;

export interface TabViewHeaderProps {
  tabs: readonly { key: string; title: TitleViewProps['title'] }[];
  selectedTab: string;
  onTabChange: (key: string) => void;
  titleFont?: TitleFont;
}

export function TabViewHeader({ tabs, selectedTab, onTabChange, titleFont }: TabViewHeaderProps) {
  const [geometries, setGeometries] = useState<Record<string, TabGeometry>>({});
  const tabKeys = tabs.map(({ key }) => key);
  // A tab not yet measured counts as zero wide, which leaves the bar invisible under it. An
  // unknown `selectedTab` gives index -1, which hides the bar.
  const { indicatorStyle } = useTabIndicator(
    tabKeys.map((key) => geometries[key] ?? { x: 0, width: 0 }),
    tabKeys.indexOf(selectedTab),
  );

  return (
    <View>
      <TabList tabKeys={tabKeys} selectedTab={selectedTab} onSelect={onTabChange} style={styles.titles}>
        {tabs.map(({ key, title }) => (
          <TitleView
            key={key}
            title={title}
            titleFont={titleFont}
            isBold={key === selectedTab}
            onPress={() => onTabChange(key)}
            onSetGeometryInfo={(geometry) => setGeometries((known) => ({ ...known, [key]: geometry }))}
          />
        ))}
      </TabList>
      <Animated.View style={[styles.bar, indicatorStyle]} />
    </View>
  );
}

/**
 * Each title adds a margin of 8 to this padding of 24 - 8 = 16, so the first one starts at 24, in
 * line with the default padding.
 */
const styles = StyleSheet.create({
  titles: { flexDirection: 'row', paddingHorizontal: DEFAULT_HORIZONTAL_PADDING - Theme.spacing.s },
  bar: {
    position: 'absolute',
    left: 0,
    bottom: 0,
    height: BAR_HEIGHT,
    borderRadius: BAR_HEIGHT / 2,
    backgroundColor: Colors.Primary.brand,
  },
});
