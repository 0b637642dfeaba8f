import { ScrollView, StyleSheet, View } from 'react-native';
import { ScrollableAnimatedTabs } from '#/components/animatedTabs/ScrollableAnimatedTabs';
import type { TabItem } from '#/components/animatedTabs/types';
import { Colors } from '#/designKit/colors/Colors';
import { RectangleLoadingSkeleton } from '#/designKit/skeleton/RectangleLoadingSkeleton';
import { Spacings } from '#/designKit/theme/Spacings';

type Props<Key extends string> = {
  isLoading?: boolean;
  items: readonly TabItem<Key>[];
  selectedTab: Key;
  onTabPress: (key: Key) => void;
};

const PLACEHOLDERS = ['first', 'second', 'third', 'fourth', 'fifth'];

export function Tabs<Key extends string>({ isLoading, items, selectedTab, onTabPress }: Props<Key>) {
  if (isLoading) {
    return (
      <ScrollView horizontal showsHorizontalScrollIndicator={false} style={styles.strip}>
        <View style={styles.placeholders}>
          {PLACEHOLDERS.map((key) => (
            <RectangleLoadingSkeleton
              key={key}
              width={65}
              height={24}
              borderRadius="m"
              containerStyle={styles.placeholder}
            />
          ))}
        </View>
      </ScrollView>
    );
  }
  return (
    <ScrollableAnimatedTabs
      items={items}
      selectedTab={selectedTab}
      onTabPress={onTabPress}
      fontFocused="H4BoldBlack"
      fontNotFocused="H4LightBlack"
      containerStyle={styles.strip}
    />
  );
}

const styles = StyleSheet.create({
  strip: { flexGrow: 0, paddingBottom: 6, backgroundColor: Colors.Primary.white },
  placeholders: { flexDirection: 'row', minHeight: 44, alignItems: 'center', paddingHorizontal: Spacings.M },
  placeholder: { marginHorizontal: Spacings.S },
});
