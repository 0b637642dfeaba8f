/*
 * Draws a stock's logo centred in a fixed circle with a thin grey border, and clips whatever would
 * reach past the round edge.
 */
import { StyleSheet, View } from 'react-native';
import { Colors } from '#/designKit/colors/Colors';
import { StockCompanyLogo } from '#/domain/investments/instruments/StockCompanyLogo';

/**
 * The corner radius is derived from this as well: 40 / 2 = 20 turns the square into a full circle,
 * whatever the size.
 */
const DIAMETER = 40;

/** A company's logo in a thin ring. */
export function LogoCircle({ ticker }: { ticker: string }) {
  return (
    <View style={styles.circle}>
      <StockCompanyLogo ticker={ticker} size="SM" fallbackIconBackgroundColor={Colors.Primary.transparent} />
    </View>
  );
}

const styles = StyleSheet.create({
  circle: {
    alignItems: 'center',
    justifyContent: 'center',
    width: DIAMETER,
    height: DIAMETER,
    borderWidth: 1,
    borderColor: Colors.Supporting.grey200,
    borderRadius: DIAMETER / 2,
    overflow: 'hidden',
  },
});
