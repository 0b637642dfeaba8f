import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ProductRef } from '#/core/graphql/schema.generated';
import { ASPECT_RATIO, CARD_SHADOW_INSET } from '#/designKit/card/cardPicture';
import { Colors } from '#/designKit/colors/Colors';
import { Illustration } from '#/designKit/emptyState/Illustration';
import { Theme } from '#/designKit/theme/Theme';
import { CardPicture } from '#/domain/cards/face/DigitalCard';

const SHADOW_ELEVATION = 8;

type Props = {
  cardType?: ProductRef;
  /** Until its type is known. A member of KivPlus most likely has a metal one. */
  isBlack?: boolean;
  children?: ReactNode;
};

/** The payment card as wide as its place. Without a type its face stays plain. */
export function DigitalCardV2({ cardType, isBlack, children }: Props) {
  return (
    <View style={styles.frame}>
      <View style={styles.shadow} />
      <View style={[styles.face, !cardType && isBlack && styles.black]}>
        {cardType && <CardPicture cardType={cardType} />}
        {children}
      </View>
    </View>
  );
}

export function KivPlusDigitalCard() {
  return (
    <View style={styles.frame}>
      <View style={styles.face}>
        <Illustration imageType="kivPlusCard" style={styles.picture} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { width: '100%', aspectRatio: ASPECT_RATIO },
  shadow: {
    position: 'absolute',
    top: CARD_SHADOW_INSET,
    left: CARD_SHADOW_INSET,
    right: CARD_SHADOW_INSET,
    bottom: 0,
    elevation: SHADOW_ELEVATION,
  },
  face: {
    flex: 1,
    overflow: 'hidden',
    borderRadius: Theme.borderRadius.l,
    backgroundColor: Colors.Gradients.DarkBlue,
  },
  black: { backgroundColor: Colors.Primary.black },
  picture: { width: '100%', height: '100%', borderRadius: Theme.borderRadius.l },
});
