/*
 * Builds a drawer from a modal and a sheet that can be dragged down by its header. `KRVDrawer`
 * sets up the modal, which hands a `progress` value to `Sheet`. That one value is shared: the
 * slide style is made from it, and the drag hook writes it while the finger moves. The owner
 * decides on visibility, so a tap outside, the back button, the close button and a drag only call
 * back, and the owner must then set `isVisible` to false.
 */
import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated from 'react-native-reanimated';
import { Colors } from '#/designKit/colors/Colors';
import { IconButton } from '#/designKit/iconButton/IconButton';
import { KRVModal } from '#/designKit/modal/KRVModal';
import { useSlideUpStyle } from '#/designKit/modal/modalAnimation';
import type { ModalProgress } from '#/designKit/modal/types';
import { createDynamicStyleSheet } from '#/designKit/styleSheet/createDynamicStyleSheet';
import { Typography } from '#/designKit/text/Typography';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { DRAWER_HEADER_HEIGHT, getMaxContentContainerHeight, getMaxDrawerHeight } from './geometry';
import { useDragToDismiss } from './useDragToDismiss';

export type KRVDrawerProps = {
  isVisible: boolean;
  title?: string;
  /** A tap outside the sheet, its close button, or a drag down. */
  onDismiss?: () => void;
  /** `onDismiss` when left out. */
  onBackButtonPress?: () => void;
  afterOpen?: () => void;
  afterDismiss?: () => void;
  /** Takes the place of the close button. */
  actionButton?: ReactNode;
  /**
   * How long, in milliseconds, a newly measured sheet height waits before the drag uses it.
   * Another layout within that time replaces the waiting one. Left out, it is 0.
   */
  debouncedLayoutInterval?: number;
  drawerContainerStyle?: StyleProp<ViewStyle>;
  drawerContentContainerStyle?: StyleProp<ViewStyle>;
  testID?: string;
  children?: ReactNode;
};

/**
 * `isVisible`, `title` and `onDismiss` stay in `sheet` because the modal and the sheet both need
 * them. The three props taken out here concern the modal alone.
 */
export function KRVDrawer({ onBackButtonPress, afterOpen, afterDismiss, ...sheet }: KRVDrawerProps) {
  return (
    <KRVModal
      isVisible={sheet.isVisible}
      isBackgroundBlurView
      aria-label={sheet.title}
      onBackgroundPress={sheet.onDismiss}
      onBackButtonPress={onBackButtonPress ?? sheet.onDismiss}
      afterOpen={afterOpen}
      afterDismiss={afterDismiss}
    >
      {(progress) => <Sheet {...sheet} progress={progress} />}
    </KRVModal>
  );
}

/**
 * Both names stand for the same component, so a change to it reaches the users of either.
 */
export { KRVDrawer as KRVDrawerV1, KRVDrawer as KRVDrawerV2 };

/**
 * A null `actionButton` still gives the close button, while `false` leaves the box empty. Without
 * `onDismiss` there is no close button, and a drag still moves the sheet, but it slides back on
 * release because `isVisible` stays true.
 */
function Sheet({
  progress,
  isVisible,
  title,
  onDismiss,
  actionButton,
  debouncedLayoutInterval,
  drawerContainerStyle,
  drawerContentContainerStyle,
  testID,
  children,
}: KRVDrawerProps & { progress: ModalProgress }) {
  const styles = useStyles();
  const statusBarHeight = Theme.useStatusBarHeight();
  const slide = useSlideUpStyle(progress);
  // A sheet 600 high needs the smaller of 600 * 0.4 = 240 and 160, so 160. A drag of 100 released
  // at 500 per second counts as 100 + 500 * 0.15 = 175 and dismisses; released at rest it counts
  // as 100 and the sheet returns.
  const { gesture, onLayout } = useDragToDismiss({ progress, isVisible, onDismiss, debouncedLayoutInterval });

  // The order of the sheet's styles matters: `drawerContainerStyle` may replace the height limit
  // and top margin, but the slide comes last so that a caller's style cannot override it. The
  // detector wraps the header alone, so scrolling the content does not drag the sheet.
  // `collapsable={false}` keeps the header a native view, which the gesture needs to attach to.
  return (
    <Animated.View
      style={[styles.sheet, { marginTop: statusBarHeight }, drawerContainerStyle, slide]}
      onLayout={onLayout}
      testID={testID}
    >
      <GestureDetector gesture={gesture}>
        <View style={styles.header} collapsable={false} testID="KRVDrawerDragArea">
          <View style={styles.titleArea}>
            {title ? (
              <Typography type="H4BoldBlack" role="heading" numberOfLines={2}>
                {title}
              </Typography>
            ) : null}
          </View>
          <View style={styles.buttonBox}>
            {actionButton ??
              (onDismiss && (
                <IconButton
                  icon="close"
                  size={Spacings.M}
                  padding={Spacings.S}
                  backgroundColor={Colors.Supporting.grey200}
                  onPress={onDismiss}
                />
              ))}
          </View>
        </View>
      </GestureDetector>
      <View style={[styles.content, drawerContentContainerStyle]}>{children}</View>
    </Animated.View>
  );
}

/**
 * Shared by the sheet and its content: the white content has its own rounded top against the grey
 * of the header, and needs `overflow: 'hidden'` to clip its children to it.
 */
const roundedTop = { borderTopLeftRadius: 24, borderTopRightRadius: 24 };

// The sheet and its content shrink for the keyboard and for a tall status bar.
const useStyles = createDynamicStyleSheet(({ height, getResponsiveValue }) => ({
  sheet: {
    ...roundedTop,
    flexShrink: 1,
    maxHeight: getMaxDrawerHeight(height, getResponsiveValue),
    backgroundColor: Colors.Supporting.grey100,
  },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    height: getResponsiveValue(DRAWER_HEADER_HEIGHT),
    paddingHorizontal: Spacings.SM,
  },
  titleArea: { flex: 1, paddingLeft: Spacings.SM },
  buttonBox: { minWidth: 48, alignItems: 'center' },
  content: {
    ...roundedTop,
    flexShrink: 1,
    overflow: 'hidden',
    maxHeight: getMaxContentContainerHeight(height, getResponsiveValue),
    backgroundColor: Colors.Primary.white,
  },
}));
