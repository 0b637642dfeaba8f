import { Platform, Pressable, StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, withTiming } from 'react-native-reanimated';
import type { ButtonRecord } from '#/designKit/button/types';
import { Colors } from '#/designKit/colors/Colors';
import { LoadingIndicator } from '#/designKit/loadingWheel/LoadingIndicator';
import { Typography } from '#/designKit/text/Typography';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { useComponentLayout } from '#/designKit/theme/useComponentLayout';
import { useDimensions } from '#/designKit/theme/useDimensions';
import type { FontType } from '#/designKit/typography/FontType';

export const DEFAULT_PROGRESS_ANIMATION_DURATION = Theme.duration.calm;

export type OmittedButtonProps = Omit<ButtonRecord, 'type' | 'theme'> & {
  /** Shows a wheel in place of the label while `isLoading`. */
  enableLoadingWheel?: boolean;
};

type Props = {
  buttonProps: OmittedButtonProps;
  /** The filled share, from 0 to 1. */
  progress: number;
  animationDuration?: number;
};

/** A button that fills from the left, for example as a document is read. */
export function KRVProgressButton({
  buttonProps,
  progress,
  animationDuration = DEFAULT_PROGRESS_ANIMATION_DURATION,
}: Props) {
  const { label, onPress, isDisabled, isLoading, enableLoadingWheel, testID } = buttonProps;
  const { getResponsiveValue } = useDimensions();
  const { width, onLayout } = useComponentLayout();

  const height = 24 + 2 * getResponsiveValue(16, 'height');
  const share = Number.isNaN(progress) ? 0 : Math.min(1, Math.max(0, progress));
  const fill = useAnimatedStyle(() => ({ width: withTiming(`${share * 100}%`, { duration: animationDuration }) }));
  const hasWheel = isLoading && enableLoadingWheel;

  const face = (type: FontType, wheelColor: 'brand' | 'grey') => (
    <View style={[styles.face, { width, height }]}>
      {hasWheel ? (
        <LoadingIndicator size="LG" color={wheelColor} />
      ) : (
        <Typography type={type} numberOfLines={2} style={styles.label}>
          {label}
        </Typography>
      )}
    </View>
  );

  // The label is drawn twice, so that it stays legible on either side of the fill's edge.
  return (
    <Pressable
      role="button"
      // A browser names it by its one audible face; a label there would differ from the text, which stands twice.
      aria-label={Platform.OS === 'web' && !hasWheel ? undefined : label}
      aria-busy={isLoading}
      disabled={isDisabled || isLoading}
      onPress={() => onPress?.()}
      onLayout={onLayout}
      style={({ pressed }) => [styles.track, { height, borderRadius: height / 2 }, pressed && styles.pressed]}
      testID={testID}
    >
      {face(isDisabled ? 'H4MediumGrey700' : 'H4MediumBlack', 'brand')}
      <Animated.View aria-hidden style={[styles.fill, fill]}>
        {face('H4MediumWhite', 'grey')}
      </Animated.View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  track: { overflow: 'hidden', backgroundColor: Colors.Supporting.grey200 },
  pressed: { opacity: 0.85 },
  fill: { position: 'absolute', height: '100%', overflow: 'hidden', backgroundColor: Colors.Primary.brand },
  face: { position: 'absolute', justifyContent: 'center', paddingHorizontal: Spacings.L },
  label: { textAlign: 'center', userSelect: 'none' },
});
