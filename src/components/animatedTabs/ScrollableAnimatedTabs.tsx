/*
 * Draws tabs as wide as their labels in a row that scrolls sideways, and keeps the selected one
 * near the middle. Only widths are measured; from them the position of each label is added up,
 * which places the indicator and gives the scroll offset. A new selection, a changed width or a
 * resized viewport therefore moves both without further calls.
 */
import { type ComponentRef, useEffect, useRef, useState } from 'react';
import { type ScrollView, StyleSheet, View } from 'react-native';
import Animated, { useReducedMotion } from 'react-native-reanimated';
import { Colors } from '#/designKit/colors/Colors';
import { SidewaysScrollView } from '#/designKit/sidewaysScroll/SidewaysScrollView';
import { Tab, TabList } from '#/designKit/tabView/TabList';
import { interpolateGeometry, type TabGeometry } from '#/designKit/tabView/tabGeometry';
import { useTabIndicator } from '#/designKit/tabView/useTabIndicator';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { useComponentLayout } from '#/designKit/theme/useComponentLayout';
import type { TabsProps } from './types';

const MIN_ITEM_WIDTH = 20;
const TAB_PADDING = Spacings.SM;
/**
 * The first tab adds its own padding to that of the row, so its label starts exactly `Spacings.L`
 * from the edge.
 */
const ROW_PADDING = Spacings.L - TAB_PADDING;

// Worked out from the widths: a browser does not report a tab that its neighbour's bolder label pushed along.
function layOutLabels(tabWidths: readonly number[]): TabGeometry[] {
  // With a row padding and a tab padding of 12 each, say, tabs of 80 and 100 give labels at 24, 56
  // wide, and at 104, 76 wide. A tab not yet measured counts as 0, and its label is kept from a
  // negative width.
  let start = ROW_PADDING;
  return tabWidths.map((width) => {
    const label = { x: start + TAB_PADDING, width: Math.max(width - 2 * TAB_PADDING, 0) };
    start += width;
    return label;
  });
}

export function ScrollableAnimatedTabs<Key extends string>({
  items,
  selectedTab,
  onTabPress,
  fontFocused = 'H4BoldBlack',
  fontNotFocused = 'H4LightBlack',
  containerStyle,
}: TabsProps<Key>) {
  const scrollView = useRef<ComponentRef<typeof ScrollView>>(null);
  const viewport = useComponentLayout();
  const isMotionReduced = useReducedMotion();
  const [widths, setWidths] = useState<Record<string, number>>({});

  const keys = items.map(({ key }) => key);
  const selectedIndex = keys.indexOf(selectedTab);
  const labels = layOutLabels(keys.map((key) => widths[key] ?? 0));
  const { indicatorStyle } = useTabIndicator(labels, selectedIndex, MIN_ITEM_WIDTH);

  const selected = interpolateGeometry(labels, selectedIndex);
  // In a viewport of 300, a label at 400 that is 60 wide gives 400 + (60 - 300) / 2 = 280, which
  // puts its centre at 150. Labels near the start would give a negative offset and stay at 0, as
  // does everything until the viewport is measured.
  const centredOffset = viewport.width > 0 ? Math.max(selected.x + (selected.width - viewport.width) / 2, 0) : 0;
  // Runs when the offset changes and not when the customer scrolls, so a row moved by hand stays
  // where it is until then.
  useEffect(() => {
    scrollView.current?.scrollTo({ x: centredOffset, animated: !isMotionReduced });
  }, [centredOffset, isMotionReduced]);

  function measureTab(key: Key, width: number) {
    setWidths((known) => ({ ...known, [key]: width }));
  }

  // The indicator sits inside the scrolled content, so it shares the coordinates of the labels and
  // moves along with them.
  return (
    <View style={containerStyle}>
      <SidewaysScrollView ref={scrollView} hasArrows={false} onLayout={viewport.onLayout}>
        <TabList tabKeys={keys} selectedTab={selectedTab} onSelect={onTabPress} style={styles.row}>
          {items.map(({ key, label }) => (
            <Tab
              key={key}
              isSelected={key === selectedTab}
              onPress={() => onTabPress(key)}
              onLayout={(event) => measureTab(key, event.nativeEvent.layout.width)}
              style={styles.tab}
            >
              <Text type={key === selectedTab ? fontFocused : fontNotFocused}>{label}</Text>
            </Tab>
          ))}
        </TabList>
        <Animated.View style={[styles.indicator, indicatorStyle]} />
      </SidewaysScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', paddingHorizontal: ROW_PADDING },
  tab: { paddingHorizontal: TAB_PADDING },
  indicator: {
    position: 'absolute',
    left: 0,
    bottom: 0,
    height: 4,
    borderRadius: 10,
    backgroundColor: Colors.Primary.brand,
  },
});
