/*
 * Draws a fan of overlapping card backgrounds in one look. Each table entry picks a background,
 * while its index decides how far that card is shifted and tilted. The images are hidden from
 * screen readers, so the fan is pure decoration.
 */
import { Image, StyleSheet, View } from 'react-native';
import { Shadows } from '#/designKit/moduleShadows/Shadows';
import { createDynamicStyleSheet } from '#/designKit/styleSheet/createDynamicStyleSheet';
import { getImage } from '#/designKit/theme/getImage';
import { Theme } from '#/designKit/theme/Theme';
import { type CardLook, getBackgroundOf, getFanCardOffsetScale } from '../cards/cardBackgrounds';

/**
 * The entries double as React keys, so they must stay distinct.
 */
const PLACES_IN_TABLE = [3, 5, 4];
const ANGLE = 13;

/** Three cards, whatever the customer has. */
export function FanOfCards(look: CardLook) {
  const styles = useStyles();
  const cards = PLACES_IN_TABLE.map((place, index) => {
    const offset = getFanCardOffsetScale(index, PLACES_IN_TABLE.length);
    // One offset drives both the shift and the tilt: an offset of 1 means 44 to the right and 13
    // degrees clockwise, and -1 mirrors it.
    const cardRotation = { transform: [{ translateX: offset * 44 }, { rotate: `${offset * ANGLE}deg` }] };
    return (
      <View key={place} style={[styles.cardContainer, cardRotation]}>
        <Image aria-hidden source={getImage(getBackgroundOf(place, look))} style={styles.card} />
      </View>
    );
  });
  // Later siblings paint over earlier ones, so the reversal puts the first entry, 3, on top.
  return <View style={styles.root}>{cards.reverse()}</View>;
}

const useStyles = createDynamicStyleSheet(({ getResponsiveValue }) => {
  const size = { width: getResponsiveValue(99), height: getResponsiveValue(132) };
  return {
    root: { alignItems: 'center', justifyContent: 'center', height: getResponsiveValue(168) },
    cardContainer: {
      ...size,
      ...StyleSheet.flatten(Shadows.cardStackShadow),
      position: 'absolute',
      borderRadius: Theme.borderRadius.l,
    },
    card: { ...size, borderRadius: Theme.borderRadius.l },
  };
});
