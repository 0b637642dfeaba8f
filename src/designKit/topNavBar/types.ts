import type { ReactElement, ReactNode } from 'react';
import type { ImageSourcePropType, StyleProp, ViewStyle } from 'react-native';
import type { DerivedValue } from 'react-native-reanimated';
import type { KivIconName } from '#/designKit/icon/KivIconName';
import type { ContentTheme } from '#/designKit/theme/types';

/** A slot's button. Not the component of the same name. */
export type IconButton = {
  icon: KivIconName;
  onPress: () => void;
  isDisabled?: boolean;
  isHidden?: boolean;
  /** For screen readers, where the icon has no common meaning. */
  label?: string;
  testID?: string;
};

export type TopNavBarSlot = IconButton | ReactElement | { isHidden: true } | false | null | undefined;

export type TopNavBarProps = {
  leftComponent?: TopNavBarSlot;
  centerComponent?: ReactNode;
  centerTestID?: string;
  rightComponent?: TopNavBarSlot;
  headerBackgroundColor?: string;
  isTransparent?: boolean;
  theme?: ContentTheme;
  /** 0 to 1. */
  progress?: number;
  translucentStatusBar?: boolean;
  /** The screen sets the status bar itself. */
  withManagedStatusBar?: boolean;
  /** Sets the status bar in spite of `withManagedStatusBar`. */
  refreshStatusBar?: boolean;
  style?: StyleProp<ViewStyle>;
};

export type AnimatedItem = 'left' | 'center' | 'right' | 'background';

export type AnimatedTopNavBarComponentProps = TopNavBarProps & {
  /** 0 (hidden) to 1. Without it nothing animates. */
  visibility?: DerivedValue<number>;
  /** The parts that follow `visibility`; all of them when not given. */
  animatedItems?: readonly AnimatedItem[];
  headerBackgroundImage?: ImageSourcePropType;
  headerBackgroundView?: ReactNode;
  hasBottomShadow?: boolean;
};
