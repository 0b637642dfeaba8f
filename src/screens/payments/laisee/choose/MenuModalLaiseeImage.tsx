/*
 * Draws the chosen cover above the top edge of a menu sheet, once for a single laisee and twice
 * for a pair.
 */
import { StyleSheet, View } from 'react-native';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { CoverPicture } from '../CoverPicture';
import { isPairKey } from '../laiseeRules';

/**
 * Half of this is taken off each side of a cover, so two neighbours 72 wide have their centres 54
 * apart.
 */
const OVERLAP = 18;
const HEIGHT = 120;

/** Stands out of the sheet's top edge. A pair is the single cover twice, fanned out. */
export function MenuModalLaiseeImage({ imageKey }: { imageKey: string }) {
  // The angles double as React keys and must differ. The reversed row puts the first, turned by 15
  // degrees, on the right, so the pair opens upwards.
  const turns = isPairKey(imageKey) ? ['15deg', '-15deg'] : ['0deg'];
  return (
    <View style={styles.row}>
      {turns.map((rotate) => (
        <CoverPicture
          key={rotate}
          imageKey={imageKey.replace('Pair', '')}
          style={[styles.cover, { transform: [{ rotate }] }]}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row-reverse',
    justifyContent: 'center',
    marginTop: -HEIGHT - Spacings.ML,
    marginBottom: Spacings.M,
  },
  cover: { width: 72, height: HEIGHT, marginHorizontal: -OVERLAP / 2, borderRadius: Theme.borderRadius.m },
});
