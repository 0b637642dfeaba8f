import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import Animated, { interpolate, useAnimatedStyle, useReducedMotion } from 'react-native-reanimated';
import { Colors } from '#/designKit/colors/Colors';
import { KRVModal } from '#/designKit/modal/KRVModal';
import { KRV_MODAL_ANIMATED_VALUE_INPUT_RANGE } from '#/designKit/modal/modalAnimation';
import type { KRVModalBaseProps, ModalProgress } from '#/designKit/modal/types';
import { createDynamicStyleSheet } from '#/designKit/styleSheet/createDynamicStyleSheet';
import { GroundContext } from '#/designKit/styleThemes/ground';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { useComponentLayout } from '#/designKit/theme/useComponentLayout';
import { useDimensions } from '#/designKit/theme/useDimensions';
import { calculateModalTransformParameters, getCircleFinalDiameter, getCircleOriginalDiameter } from './geometry';
import { SVGCircle } from './SVGCircle';

const darkTheme = { color: Colors.Primary.black, blurType: 'light' } as const;
const lightTheme = { color: Colors.Primary.white, blurType: 'dark' } as const;
// The brand's soft tone: the dark texts and the brand button on this sheet are lost on its full one.
const trustTheme = { color: Colors.Supporting.selection, blurType: 'dark' } as const;
const THEMES = { Dark: darkTheme, Light: lightTheme, Trust: trustTheme };

export type BottomModalTheme = keyof typeof THEMES;

type BlurViewBottomModalProps = Pick<
  KRVModalBaseProps,
  'isVisible' | 'isDisabled' | 'onBackgroundPress' | 'onBackButtonPress' | 'afterDismiss' | 'aria-label'
> & {
  theme?: BottomModalTheme;
  /** Kept free above a tall sheet, for what stands out of it. */
  headroom?: number;
  contentContainerStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/** A bottom sheet whose top edge is a shallow dome. */
export function BlurViewBottomModal({
  theme = 'Dark',
  headroom = 0,
  contentContainerStyle,
  children,
  ...modal
}: BlurViewBottomModalProps) {
  const { color, blurType } = THEMES[theme];

  return (
    <KRVModal {...modal} isBackgroundBlurView blurType={blurType} isExclusive={false}>
      {(progress) => (
        <Sheet
          progress={progress}
          color={color}
          isDisabled={modal.isDisabled}
          headroom={headroom}
          contentContainerStyle={contentContainerStyle}
        >
          <GroundContext value={theme === 'Trust' ? 'tinted' : 'light'}>{children}</GroundContext>
        </Sheet>
      )}
    </KRVModal>
  );
}

export { BlurViewBottomModal as BlurViewBottomModalV2 };

type SheetProps = Pick<BlurViewBottomModalProps, 'isDisabled' | 'contentContainerStyle' | 'children'> & {
  headroom: number;
  progress: ModalProgress;
  color: string;
};

function Sheet({ progress, color, isDisabled, headroom, contentContainerStyle, children }: SheetProps) {
  const styles = useStyles();
  const { width, height, getResponsiveValue } = useDimensions();
  const { height: contentHeight, onLayout } = useComponentLayout();
  const marginTop = Theme.useStatusBarHeight() + Math.max(Spacings.L, headroom);
  const isReduced = useReducedMotion();

  const diameter = getCircleOriginalDiameter(height);
  const { initialTranslateY, finalTranslateY, initialModalScale, finalModalScale } = calculateModalTransformParameters(
    contentHeight,
    getCircleFinalDiameter(width, getResponsiveValue),
    diameter,
  );

  const domeStyle = useAnimatedStyle(() => {
    const growth = isReduced ? 1 : progress.get();
    return {
      opacity: isReduced ? progress.get() : 1,
      transform: [
        { translateY: interpolate(growth, [0, 1], [initialTranslateY, finalTranslateY]) },
        { scale: interpolate(growth, [0, 1], [initialModalScale, finalModalScale]) },
      ],
    };
  });

  const contentStyle = useAnimatedStyle(() => {
    const travel = isReduced ? 0 : 1.5 * contentHeight;
    return {
      opacity: interpolate(progress.get(), [0, 0.5, 1], [0, 0.2, 1]),
      transform: [{ translateY: interpolate(progress.get(), KRV_MODAL_ANIMATED_VALUE_INPUT_RANGE, [travel, 0]) }],
    };
  });

  return (
    <View style={[styles.sheet, { marginTop }]} onLayout={onLayout}>
      <Animated.View aria-hidden style={[styles.dome, domeStyle]}>
        <SVGCircle radius={diameter / 2} fill={color} />
        <View style={[styles.lowerPart, { backgroundColor: color }]} />
      </Animated.View>
      <Animated.View style={[styles.content, contentContainerStyle, contentStyle]}>{children}</Animated.View>
      {isDisabled && (
        <>
          <Animated.View style={[styles.dome, styles.veil, domeStyle]}>
            <View style={styles.veilShape} />
          </Animated.View>
          <View style={styles.tapCatcher} />
        </>
      )}
    </View>
  );
}

const useStyles = createDynamicStyleSheet(({ width, height, getResponsiveValue }) => {
  const diameter = getCircleOriginalDiameter(height);

  return {
    sheet: { flexShrink: 1 },
    dome: {
      position: 'absolute',
      left: (width - diameter) / 2,
      bottom: -diameter / 2,
      width: diameter,
      height: diameter,
      zIndex: 1,
      pointerEvents: 'none',
    },
    lowerPart: { position: 'absolute', top: diameter / 2, width: diameter, height: diameter },
    content: { flexShrink: 1, zIndex: 2, paddingTop: getResponsiveValue(52, 'height') },
    veil: { zIndex: 3 },
    veilShape: {
      height: 1.5 * diameter,
      borderTopLeftRadius: diameter / 2,
      borderTopRightRadius: diameter / 2,
      backgroundColor: Colors.Primary.white,
      opacity: 0.4,
    },
    tapCatcher: { position: 'absolute', inset: 0, zIndex: 3 },
  };
});
