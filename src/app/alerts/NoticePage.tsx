/*
 * Lays out a full page with a scrolling middle and buttons fixed below it. The page pads itself by
 * the safe area, so its parent must not do so as well. It also sets dark status bar content, to be
 * read on its white background.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { ButtonRecord } from '#/designKit/button/types';
import { Colors } from '#/designKit/colors/Colors';
import { Illustration } from '#/designKit/emptyState/Illustration';
import { ButtonStack } from '#/designKit/modal/ButtonStack';
import { Text } from '#/designKit/text/Text';
import type { ImageType } from '#/designKit/theme/ImageType';
import { Spacings } from '#/designKit/theme/Spacings';
import { IMAGE_SIZE_MULTIPLIER_2X } from '#/designKit/theme/screenDimensions';
import { useDimensions } from '#/designKit/theme/useDimensions';
import { useStatusBar } from '#/designKit/topNavBar/statusBar';

const SECURITY_ICON_SIZE = 190;

type Props = {
  image: ImageType;
  title: string;
  description: string;
  primaryButton?: ButtonRecord;
  /**
   * Drawn in the stack's tertiary style, despite its name.
   */
  secondaryButton?: ButtonRecord;
  /** Shown under the texts. */
  children?: ReactNode;
};

/** A whole page that says one thing: a picture, its words, and the ways on at the foot. */
export function NoticePage({ image, title, description, primaryButton, secondaryButton, children }: Props) {
  const { top, bottom } = useSafeAreaInsets();
  const { select } = useDimensions();
  // The picture is square: 190 wide and high, or 190 times the multiplier at the 2x size.
  const size = select(SECURITY_ICON_SIZE, { '2x': SECURITY_ICON_SIZE * IMAGE_SIZE_MULTIPLIER_2X });
  useStatusBar('dark-content');

  // The bottom takes the larger of the two, not their sum: with an inset of 0 the buttons still
  // keep Spacings.L from the edge.
  return (
    <View style={[styles.page, { paddingTop: top, paddingBottom: Math.max(bottom, Spacings.L) }]}>
      <ScrollView alwaysBounceVertical={false} contentContainerStyle={styles.content}>
        <Illustration imageType={image} style={[styles.illustration, { width: size, height: size }]} />
        <Text type="H2BoldBlack" role="heading" textAlign="center" mt="L">
          {title}
        </Text>
        <Text type="BodyLightGrey700" textAlign="center" mt="S">
          {description}
        </Text>
        {children}
      </ScrollView>
      <ButtonStack primary={primaryButton} tertiary={secondaryButton} style={styles.buttons} />
    </View>
  );
}

/**
 * The page fills its parent by absolute position. In the content, flexGrow lets a short text be
 * centred in the free height, while a long one grows past it and scrolls.
 */
const styles = StyleSheet.create({
  page: { position: 'absolute', inset: 0, backgroundColor: Colors.Primary.white },
  content: { flexGrow: 1, justifyContent: 'center', padding: Spacings.L },
  illustration: { alignSelf: 'center' },
  buttons: { paddingHorizontal: Spacings.L },
});
