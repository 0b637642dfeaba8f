import { StyleSheet, View } from 'react-native';
import { amountWithCurrency } from '#/components/numbers/money';
import { PressableOpacity } from '#/designKit/button/PressableOpacity';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { StockCompanyLogo } from '#/domain/investments/instruments/StockCompanyLogo';
import { DeltaLabel } from '../../common/DeltaLabel';

type Props = {
  ticker: string;
  name: string;
  price: number;
  decimalPlaces: number;
  currency: string;
  percentageChange: number | null;
  onPress: () => void;
};

export function AssetRow({ ticker, name, price, decimalPlaces, currency, percentageChange, onPress }: Props) {
  return (
    <PressableOpacity onPress={onPress} viewStyle={styles.row}>
      <StockCompanyLogo ticker={ticker} size="SM" />
      <View style={styles.names}>
        <Text type="BodyMediumBlack">{ticker}</Text>
        <Text type="Label2LightGrey700" numberOfLines={2}>
          {name}
        </Text>
      </View>
      <View style={styles.price}>
        <Text type="BodyMediumBlack" hasTabularFigures>
          {amountWithCurrency(price, currency, decimalPlaces)}
        </Text>
        {percentageChange === null ? null : <DeltaLabel deltaPercentage={percentageChange} />}
      </View>
    </PressableOpacity>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacings.SM,
    paddingVertical: Spacings.SM,
    paddingHorizontal: Spacings.L,
  },
  names: { flex: 1 },
  price: { alignItems: 'flex-end' },
});
