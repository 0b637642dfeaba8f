import { StyleSheet, View } from 'react-native';
import { Flag } from '#/components/cornerIcon/Flag';
import { InvestmentExchangeCountryCode } from '#/core/graphql/schema.generated';

const SIZE = 32;
const SIZE_OF_TWO = 24;
const OVERLAP = 8;

/** The markets that a figure covers. */
export function Flags({ exchangeCountry }: { exchangeCountry: InvestmentExchangeCountryCode | 'ALL' }) {
  if (exchangeCountry === InvestmentExchangeCountryCode.Hk) return <Flag currency="HKD" size={SIZE} borderWidth={0} />;
  if (exchangeCountry === InvestmentExchangeCountryCode.Us) return <Flag currency="USD" size={SIZE} borderWidth={0} />;
  if (exchangeCountry !== 'ALL') return null;
  return (
    <View style={styles.pair}>
      <View style={styles.front}>
        <Flag currency="HKD" size={SIZE_OF_TWO} borderWidth={0} />
      </View>
      <View style={styles.behind}>
        <Flag currency="USD" size={SIZE_OF_TWO} borderWidth={0} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  pair: { flexDirection: 'row', width: 2 * SIZE_OF_TWO - OVERLAP },
  front: { zIndex: 1 },
  behind: { marginLeft: -OVERLAP },
});
