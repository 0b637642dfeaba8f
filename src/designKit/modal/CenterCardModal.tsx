/*
 * Shows a card with an optional picture, texts, custom content and up to two buttons in a centred
 * modal. The outer component steers the modal with the current props, while what the card shows
 * passes through useLastShown first. The modal's progress value then fades and scales the card in.
 * The scrolling body and the buttons are siblings, so the buttons don't scroll away with a long
 * text.
 */
import type { ReactNode } from 'react';
import { ScrollView, type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';
import Animated, { interpolate, useAnimatedStyle, useReducedMotion } from 'react-native-reanimated';
import type { ButtonRecord } from '#/designKit/button/types';
import { Colors } from '#/designKit/colors/Colors';
import { createDynamicStyleSheet } from '#/designKit/styleSheet/createDynamicStyleSheet';
import { Typography } from '#/designKit/text/Typography';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import type { FontType } from '#/designKit/typography/FontType';
import { ButtonStack } from './ButtonStack';
import { KRVModal } from './KRVModal';
import type { KRVModalBaseProps, ModalProgress } from './types';
import { useLastShown } from './useLastShown';

/**
 * The card grows from this fraction to its full size: at half the progress it stands at 0.97.
 */
const START_SCALE = 0.94;

/**
 * The parts of the card are optional, and an absent or empty one is left out together with its
 * margin. Buttons count as present when their record is given.
 */
export type CenterCardModalProps = Pick<KRVModalBaseProps, 'opensByItself' | 'isUninterrupted'> & {
  isVisible: boolean;
  isDisabled?: boolean;
  /** The backdrop, the back button or Escape. */
  onDismiss?: () => void;
  afterDismiss?: () => void;
  image?: ReactNode;
  title?: string;
  titleFontType?: FontType;
  description?: string;
  descriptionFontType?: FontType;
  descriptionStyle?: StyleProp<TextStyle>;
  primaryButton?: ButtonRecord;
  secondaryButton?: ButtonRecord;
  cardStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/** A white card in the middle of the dimmed screen. */
export function CenterCardModal(props: CenterCardModalProps) {
  const { isVisible, isDisabled, opensByItself, isUninterrupted, onDismiss, afterDismiss } = props;
  // The label for screen readers is taken from this result too, so it matches the title on the
  // card. Visibility and the callbacks come straight from the props.
  const card = useLastShown(isVisible, props);

  return (
    <KRVModal
      isVisible={isVisible}
      isDisabled={isDisabled}
      opensByItself={opensByItself}
      isUninterrupted={isUninterrupted}
      placement="center"
      aria-label={card.title}
      onBackgroundPress={onDismiss}
      onBackButtonPress={onDismiss}
      afterDismiss={afterDismiss}
    >
      {(progress) => <Card {...card} progress={progress} />}
    </KRVModal>
  );
}

export { CenterCardModal as CenterCardModalV2 };

/**
 * A component and not a part of the render function above, so that the hooks below are called in a
 * valid place. The default fonts apply when the caller leaves them undefined.
 */
function Card({
  progress,
  image,
  title,
  titleFontType = 'H3MediumBlack',
  description,
  descriptionFontType = 'BodyLightGrey700',
  descriptionStyle,
  primaryButton,
  secondaryButton,
  cardStyle,
  children,
}: CenterCardModalProps & { progress: ModalProgress }) {
  const styles = useStyles();
  // With reduced motion the scale runs from 1 to 1, so only the fade remains.
  const startScale = useReducedMotion() ? 1 : START_SCALE;
  // Reading the progress inside the animated style ties the style to it, so the card moves without
  // a React render for each frame.
  const entrance = useAnimatedStyle(() => ({
    opacity: progress.get(),
    transform: [{ scale: interpolate(progress.get(), [0, 1], [startScale, 1]) }],
  }));

  // The entrance comes last in the list, so an opacity or transform in cardStyle can't break the
  // animation.
  return (
    <Animated.View style={[styles.card, cardStyle, entrance]}>
      <ScrollView
        style={styles.body}
        contentContainerStyle={styles.content}
        alwaysBounceVertical={false}
        keyboardShouldPersistTaps="handled"
      >
        {image ? <View style={styles.image}>{image}</View> : null}
        {title ? (
          <Typography type={titleFontType} role="heading" style={styles.title}>
            {title}
          </Typography>
        ) : null}
        {description ? (
          <Typography type={descriptionFontType} style={[styles.description, descriptionStyle]}>
            {description}
          </Typography>
        ) : null}
        {children ? <View style={styles.customContent}>{children}</View> : null}
      </ScrollView>
      <ButtonStack
        primary={primaryButton}
        secondary={secondaryButton}
        style={[styles.buttons, secondaryButton && styles.underSecondary]}
      />
    </Animated.View>
  );
}

/**
 * The card may shrink and its body doesn't grow: a short text gives a low card, and a long one is
 * held to the space there is and scrolls. The vertical margin keeps a full card off the edges.
 */
const useStyles = createDynamicStyleSheet(({ getResponsiveValue: r }) => ({
  card: {
    flexShrink: 1,
    overflow: 'hidden',
    marginHorizontal: r(22),
    marginVertical: Spacings.XXL + Spacings.L,
    paddingBottom: r(24),
    borderRadius: Theme.borderRadius.xl,
    backgroundColor: Colors.Primary.white,
  },
  body: { flexGrow: 0 },
  content: { paddingTop: r(24), paddingHorizontal: r(17) },
  image: { alignItems: 'center', marginBottom: r(16) },
  title: { textAlign: 'center', marginBottom: r(8) },
  description: { textAlign: 'center', alignSelf: 'center', width: '90%' },
  customContent: { marginTop: r(24) },
  buttons: { marginTop: r(24), paddingHorizontal: r(17) + r(12), gap: r(8) },
  underSecondary: { marginBottom: r(8) },
}));
