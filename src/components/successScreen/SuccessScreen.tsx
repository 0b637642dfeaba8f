/*
 * Lays out a closing page with a picture, a title, an optional subtitle and a button footer,
 * either in place or on a cover layer. The picture's size follows the screen height, and a shared
 * scale value drives its entrance.
 */
import { type ReactNode, useEffect } from 'react';
import { ScrollView, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withSpring } from 'react-native-reanimated';
import type { ButtonRecord } from '#/designKit/button/types';
import { Colors } from '#/designKit/colors/Colors';
import { Illustration } from '#/designKit/emptyState/Illustration';
import { CoverLayer } from '#/designKit/modal/CoverLayer';
import { createDynamicStyleSheet } from '#/designKit/styleSheet/createDynamicStyleSheet';
import { Text } from '#/designKit/text/Text';
import type { ImageType } from '#/designKit/theme/ImageType';
import { Spacings } from '#/designKit/theme/Spacings';
import { CtaFooter } from '#/designKit/userInputTemplate/CtaFooter';
import { useStepFocus } from '#/platform/accessibility/useStepFocus';

const START_SCALE = 0.6;
/**
 * A damping ratio below 1 lets the picture grow slightly past full size before it settles.
 */
const POP = { duration: 450, dampingRatio: 0.6 };

type SuccessScreenProps = {
  image: ImageType;
  title: string;
  subtitle?: string;
  primaryBtn: ButtonRecord;
  secondaryBtn?: ButtonRecord;
  /** Shown above the buttons, across the full width. */
  footer?: ReactNode;
  /** Whether the picture pops in. */
  animate?: boolean;
};

/** The page that a flow ends on. */
export function SuccessScreen({
  image,
  title,
  subtitle,
  primaryBtn,
  secondaryBtn,
  footer,
  animate = true,
}: SuccessScreenProps) {
  const styles = useStyles();
  const page = useStepFocus(title, true);
  // The start value counts on the first render only. Without animation it is already 1, so the
  // spring below has nowhere to go and the picture stands still.
  const scale = useSharedValue(animate ? START_SCALE : 1);
  const pop = useAnimatedStyle(() => ({ transform: [{ scale: scale.get() }] }));
  // Runs after mounting. The shared value keeps its identity between renders, so a new title or a
  // later change of `animate` does not replay the pop.
  useEffect(() => scale.set(withSpring(1, POP)), [scale]);

  return (
    <View ref={page} style={styles.page}>
      <ScrollView alwaysBounceVertical={false} contentContainerStyle={styles.content}>
        <Animated.View style={pop}>
          <Illustration imageType={image} style={styles.picture} />
        </Animated.View>
        <Text type="H2BoldBlack" role="heading" textAlign="center" mt="M">
          {title}
        </Text>
        {subtitle ? (
          <Text type="BodyLightGrey700" textAlign="center" mt="S">
            {subtitle}
          </Text>
        ) : null}
      </ScrollView>
      <CtaFooter
        isBlurred={false}
        topContent={footer}
        primaryBtn={primaryBtn}
        secondaryBtn={secondaryBtn}
        footerStyle={styles.footer}
      />
    </View>
  );
}

/**
 * Nothing stays mounted while it is hidden, so every opening starts a new page and plays the pop
 * again unless `animate` is false.
 */
export function SuccessScreenModal({ isVisible, ...page }: SuccessScreenProps & { isVisible: boolean }) {
  if (!isVisible) return null;
  return (
    <CoverLayer>
      <SuccessScreen {...page} />
    </CoverLayer>
  );
}

const useStyles = createDynamicStyleSheet(({ getResponsiveValue }) => {
  // One measure sets both the picture and the room above it: a side of 240 gives a top padding of
  // 80.
  const side = getResponsiveValue(240, 'height');

  return {
    page: { flex: 1, backgroundColor: Colors.Primary.white },
    content: { alignItems: 'center', paddingTop: side / 3, paddingHorizontal: Spacings.L },
    picture: { width: side, height: side },
    footer: { position: 'relative' },
  };
});
