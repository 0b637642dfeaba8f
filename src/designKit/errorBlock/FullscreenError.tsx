/*
 * Fills the screen with the error block on the ground's background colour, under an optional
 * transparent navigation bar. The texts and the refetch function go straight to the block, which
 * picks its own words where they are undefined and leaves out the retry button without a refetch.
 */
import { StyleSheet, View } from 'react-native';
import { useGroundColors } from '#/designKit/styleThemes/ground';
import { Spacings } from '#/designKit/theme/Spacings';
import { NAV_BAR_HEIGHT } from '#/designKit/theme/Theme';
import { BackButtonProps, CloseButtonProps } from '#/designKit/topNavBar/slots';
import { TopNavBar } from '#/designKit/topNavBar/TopNavBar';
import { Error as ErrorBlock } from './Error';

type Props = {
  refetch?: () => unknown;
  /** In place of the common words. */
  title?: string;
  description?: string;
  /**
   * Without it no bar is drawn and leftButtonType has no effect.
   */
  withNavbar?: boolean;
  /**
   * Anything but "close", undefined included, gives the back button.
   */
  leftButtonType?: 'back' | 'close';
  bgColor?: string;
};

export function FullscreenError({ refetch, title, description, withNavbar, leftButtonType, bgColor }: Props) {
  // Read on each render even if bgColor replaces it, because a hook cannot be called
  // conditionally.
  const { background } = useGroundColors();

  return (
    <View style={[styles.screen, { backgroundColor: bgColor ?? background }]} testID="FullscreenError">
      {withNavbar && (
        <TopNavBar isTransparent leftComponent={leftButtonType === 'close' ? CloseButtonProps : BackButtonProps} />
      )}
      <View style={styles.content}>
        <ErrorBlock
          imageSize="FULL_PAGE"
          titleWhenOnline={title}
          descriptionWhenOnline={description}
          onRetryPress={refetch}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  // The room below balances the bar above, so that the block stands in the middle of the screen.
  content: { flex: 1, paddingHorizontal: Spacings.L, paddingBottom: NAV_BAR_HEIGHT },
});
