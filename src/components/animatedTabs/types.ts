/*
 * Shapes the props of a tab row whose owner holds the selection; the items' keys fix the type of
 * `selectedTab` and `onTabPress`.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import type { FontType } from '#/designKit/typography/FontType';

export interface TabItem<Key extends string = string> {
  key: Key;
  label: string;
}

export interface TabsProps<Key extends string> {
  items: readonly TabItem<Key>[];
  selectedTab: Key;
  onTabPress: (key: Key) => void;
  fontFocused?: FontType;
  fontNotFocused?: FontType;
  containerStyle?: StyleProp<ViewStyle>;
}
