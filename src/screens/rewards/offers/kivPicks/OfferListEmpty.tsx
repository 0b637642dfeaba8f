/*
 * Shows a centred picture with a title below it, as a placeholder for a list without entries; the
 * caller's containerStyle comes after the column style and so wins over its padding, and the
 * picture is hidden from screen readers.
 */
import { Image, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { useImages } from '#/designKit/theme/useImages';

export function OfferListEmpty({ title, containerStyle }: { title: string; containerStyle?: StyleProp<ViewStyle> }) {
  const images = useImages();
  return (
    <View style={[styles.column, containerStyle]}>
      <Image aria-hidden source={images?.getImage('announcement')} resizeMode="contain" style={styles.picture} />
      <Text type="H3MediumBlack" textAlign="center" mt="S">
        {title}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { alignItems: 'center', paddingVertical: 56, paddingHorizontal: Spacings.ML },
  picture: { width: 120, height: 120 },
});
