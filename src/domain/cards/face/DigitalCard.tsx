/*
 * Draws a payment card at a fixed width: a white plate with the shadow, over it a rounded face
 * that clips its content, then the picture for the card type and lastly the caller's children. The
 * picture is positioned absolutely, so it takes no room from the children, and it comes first so
 * that they are drawn over it. `CardPicture` is exported too, and on its own it fills whatever box
 * holds it.
 */
import type { ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import type { ProductRef } from '#/core/graphql/schema.generated';
import { ASPECT_RATIO, CARD_SHADOW_INSET } from '#/designKit/card/cardPicture';
import { Colors } from '#/designKit/colors/Colors';
import { Shadows } from '#/designKit/moduleShadows/Shadows';
import { getImage } from '#/designKit/theme/getImage';
import { Theme } from '#/designKit/theme/Theme';
import { getCardFace, isMetalCard } from '../data/cardLooks';

export const MAIN_CARD_WIDTH = 265;

/**
 * When `getCardFace` gives nothing for the type, nothing is drawn and the parent's background
 * stays in sight.
 */
export function CardPicture({ cardType, blurRadius }: { cardType: ProductRef; blurRadius?: number }) {
  const face = getCardFace(cardType);
  return (
    face && (
      <Image
        aria-hidden
        source={getImage(face)}
        blurRadius={blurRadius}
        resizeMode="stretch"
        style={[styles.picture, isMetalCard(cardType) && styles.metal]}
      />
    )
  );
}

/** The frame of the payment card's face. Without a type the face stays grey. */
export function DigitalCard({ cardType, children }: { cardType?: ProductRef; children?: ReactNode }) {
  return (
    <View style={styles.frame}>
      <View style={[styles.plate, Shadows.moduleShadow]} />
      <View style={[styles.face, cardType && styles.printed]}>
        {cardType && <CardPicture cardType={cardType} />}
        {children}
      </View>
    </View>
  );
}

/**
 * The shadow has a plate of its own because the face needs `overflow: 'hidden'` for its round
 * corners, and on iOS that would cut the shadow off as well.
 */
const styles = StyleSheet.create({
  frame: { width: MAIN_CARD_WIDTH, height: MAIN_CARD_WIDTH / ASPECT_RATIO, alignSelf: 'center' },
  plate: {
    position: 'absolute',
    top: CARD_SHADOW_INSET,
    left: CARD_SHADOW_INSET,
    right: CARD_SHADOW_INSET,
    bottom: 0,
    borderRadius: Theme.borderRadius.l,
    backgroundColor: Colors.Primary.white,
  },
  face: { flex: 1, overflow: 'hidden', borderRadius: Theme.borderRadius.l, backgroundColor: Colors.Supporting.grey100 },
  printed: { backgroundColor: Colors.Gradients.DarkBlue },
  picture: { position: 'absolute', width: '100%', height: '100%' },
  // A picture that comes late doesn't turn a blue card into a black one.
  metal: { backgroundColor: Colors.Primary.black },
});
