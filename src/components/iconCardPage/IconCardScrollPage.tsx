/*
 * Lays out a whole scrolling page around the icon card. The wrapper hands over an upper and a
 * lower part, and this code puts them, with the children in between, into one scroll view, which
 * may in turn sit in a pull-to-refresh. The remaining props go on to the wrapper, but `isInset`
 * and `backgroundComponent` are read here too, so that the middle of the card matches the parts
 * around it.
 */
import type { ComponentRef, ReactNode, Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { AnimatedTopNavBarAwareScrollView } from '#/designKit/animatedTopNavBar/AnimatedTopNavBarAwareScrollView';
import { Colors } from '#/designKit/colors/Colors';
import { PullToRefresh, type PullToRefreshProps } from '#/designKit/pullToRefresh/PullToRefresh';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { IconCardScrollableWrapper, type IconCardScrollableWrapperProps } from './IconCardScrollableWrapper';

interface IconCardScrollPageProps extends Omit<IconCardScrollableWrapperProps, 'children'> {
  isScrollEnabled?: boolean;
  /** Holds the whole content, to capture it as a picture. */
  viewShotRef?: Ref<ComponentRef<typeof View>>;
  /**
   * Its presence turns pull-to-refresh on. Adding or dropping it later changes the tree around the
   * scroll view, so React mounts the page anew and state inside it is lost.
   */
  pullToRefreshProps?: Omit<PullToRefreshProps, 'children'>;
  rawBottomContent?: ReactNode;
  /**
   * Drops `bottomContent` as well, which is in the lower part, and lets the middle grow into the
   * free height.
   */
  hideLowerPart?: boolean;
  children?: ReactNode;
}

export function IconCardScrollPage({
  isScrollEnabled,
  viewShotRef,
  pullToRefreshProps,
  rawBottomContent,
  hideLowerPart,
  children,
  ...wrapper
}: IconCardScrollPageProps) {
  const navBarHeight = Theme.useNavBarHeight();

  return (
    <IconCardScrollableWrapper {...wrapper}>
      {(upperPart, lowerPart) => {
        const page = (
          <AnimatedTopNavBarAwareScrollView scrollEnabled={isScrollEnabled} contentContainerStyle={styles.fill}>
            {/* A captured picture has nothing behind it. */}
            <View
              ref={viewShotRef}
              collapsable={false}
              style={[styles.fill, !wrapper.backgroundComponent && styles.ground]}
            >
              {upperPart}
              <View style={[wrapper.isInset && styles.margins, hideLowerPart && styles.fill]}>
                <View style={[styles.content, styles.fill]}>{children}</View>
              </View>
              {!hideLowerPart && lowerPart}
              {rawBottomContent}
            </View>
          </AnimatedTopNavBarAwareScrollView>
        );
        // The padding keeps the wheel below the floating bar; it comes before the spread, so the
        // given props can replace it.
        return pullToRefreshProps ? (
          <PullToRefresh loadingWheelPaddingTop={navBarHeight} {...pullToRefreshProps}>
            {page}
          </PullToRefresh>
        ) : (
          page
        );
      }}
    </IconCardScrollableWrapper>
  );
}

const styles = StyleSheet.create({
  fill: { flexGrow: 1 },
  ground: { backgroundColor: Colors.Supporting.background },
  margins: { paddingHorizontal: Spacings.M, backgroundColor: Colors.Supporting.background },
  content: { backgroundColor: Colors.Primary.white },
});
