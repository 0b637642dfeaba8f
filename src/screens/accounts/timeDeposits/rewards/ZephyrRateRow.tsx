/*
 * Draws a picture beside a city name and the miles for a return trip. It keeps no state, and the
 * caller chooses the language of the name and the address of the picture.
 */
import { Image, StyleSheet, View } from 'react-native';
import { Colors } from '#/designKit/colors/Colors';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { toRoundTripString } from '#/domain/deposits/products/miles';
import { ZephyrText } from '#/domain/rewards/zephyr/ZephyrText';

const IMAGE_SIZE = 44;
const ICON_SIZE = 9;

/** A destination. `miles` are for one way, and shown for the return trip. */
export function ZephyrRateRow({ city, imageUrl, miles }: { city: string; imageUrl: string; miles: number }) {
  // Screen readers skip the picture, as the city beside it says enough. Its fixed size and
  // background colour hold its place until it loads.
  return (
    <View style={styles.row}>
      <Image aria-hidden source={{ uri: imageUrl }} style={styles.image} />
      <View>
        <Text type="Label2MediumBlack">{city}</Text>
        <ZephyrText
          iconSize={ICON_SIZE}
          iconColor={Colors.Supporting.grey700}
          fontType="Label2LightGrey700"
          postIconText={toRoundTripString(miles)}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacings.SM },
  image: {
    width: IMAGE_SIZE,
    height: IMAGE_SIZE,
    borderRadius: Theme.borderRadius.ml,
    backgroundColor: Colors.Supporting.selection,
  },
});
