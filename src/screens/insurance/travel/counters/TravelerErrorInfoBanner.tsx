/*
 * Draws a message with an icon on a coloured strip that looks like a continuation of the card next
 * to it.
 */
import { StyleSheet, View } from 'react-native';
import { Colors } from '#/designKit/colors/Colors';
import { Icon } from '#/designKit/icon/Icon';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';

export type TravelersError = { errorMessage: string; variant: 'error' | 'warning' };

/**
 * Says on which side of the card the banner sticks out.
 */
type Props = TravelersError & { position?: 'top' | 'bottom' };

/** Tucked under a card, which has to be drawn after it. */
export function TravelerErrorInfoBanner({ errorMessage, variant, position = 'bottom' }: Props) {
  return (
    <View style={[styles.banner, styles[variant], styles[position]]}>
      <Icon name="risk" size={Spacings.ML} />
      <View style={styles.message}>
        <Text type="Label1MediumBlack" role="alert">
          {errorMessage}
        </Text>
      </View>
    </View>
  );
}

/**
 * The negative margin slides the banner under the card, and the larger padding on that side makes
 * up for the hidden part. Were L 24 and SM 12, bottom would move up by 24 and pad by 36, leaving
 * 12 between card and message. The variant and position values are looked up here as keys, so the
 * names must match.
 */
const styles = StyleSheet.create({
  banner: { flexDirection: 'row', alignItems: 'center', gap: Spacings.ML, padding: Spacings.M },
  message: { flex: 1 },
  error: { backgroundColor: Colors.Label.negative },
  warning: { backgroundColor: Colors.Label.progress },
  bottom: {
    marginTop: -Spacings.L,
    paddingTop: Spacings.L + Spacings.SM,
    borderBottomLeftRadius: Spacings.L,
    borderBottomRightRadius: Spacings.L,
  },
  top: {
    marginBottom: -Spacings.L,
    paddingBottom: Spacings.XXL,
    borderTopLeftRadius: Spacings.L,
    borderTopRightRadius: Spacings.L,
  },
});
