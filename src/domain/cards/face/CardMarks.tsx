/*
 * Lays a logo in the top left corner of a card's face and, if there is a label, the label in the
 * top right. Both are positioned absolutely and come without a container, so the parent has to be
 * the box they are measured from.
 */
import { Image, StyleSheet, View } from 'react-native';
import { Text } from '#/designKit/text/Text';
import { getImage } from '#/designKit/theme/getImage';
import { Spacings } from '#/designKit/theme/Spacings';

/** The bank's name, and what the face says opposite it. */
export function CardMarks({ label }: { label?: string }) {
  return (
    <>
      <Image aria-hidden source={getImage('kivLogoWhiteBlue')} resizeMode="contain" style={styles.logo} />
      {label ? (
        <View style={styles.label}>
          <Text type="Label2MediumWhite" allowFontScaling={false}>
            {label}
          </Text>
        </View>
      ) : null}
    </>
  );
}

const styles = StyleSheet.create({
  logo: { position: 'absolute', top: Spacings.M, left: Spacings.M, width: 44, height: 24 },
  label: { position: 'absolute', top: Spacings.ML, right: Spacings.M },
});
