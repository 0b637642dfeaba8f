import { StyleSheet, View } from 'react-native';
import { InfoButton } from '#/components/cornerIcon/InfoButton';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { SwitchButton } from '../rates/CurrencyRate';
import { formatRate, useRateInfo } from '../rates/useRateInfo';
import { InfoRow, Skeleton } from './rows';

type RateProps = {
  sellCurrency: string;
  buyCurrency: string;
  rate: number;
  originalRate?: number;
  textDecorationLine?: 'underline' | 'line-through';
};

type Props = Omit<RateProps, 'rate'> & {
  title: string;
  rate: number | undefined;
  showRateDetails: () => void;
  asciiSymbol?: string;
  hasVerticalMargin?: boolean;
  hideInfoButton?: boolean;
};

/** A rate below one is shown the other way round, and then multiplies. */
export const getRateSymbol = (rate = 1) => (rate < 1 ? '×' : '÷');

export function RateRows({
  title,
  rate,
  showRateDetails,
  asciiSymbol,
  hasVerticalMargin,
  hideInfoButton,
  ...pair
}: Props) {
  return (
    <InfoRow
      asciiSymbol={asciiSymbol}
      hasVerticalMargin={hasVerticalMargin}
      left={
        <>
          <Text type="Label2LightGrey700" textAlign="right">
            {title}
          </Text>
          {!hideInfoButton && rate !== undefined && (
            <InfoButton about={title} paddingLeft={Spacings.XS} onPress={showRateDetails} />
          )}
        </>
      }
      right={<View style={styles.rate}>{rate === undefined ? <Skeleton /> : <Rate {...pair} rate={rate} />}</View>}
    />
  );
}

export function Rate({ textDecorationLine, ...pair }: RateProps) {
  const { leftCurrency, rightCurrency, displayRate, displayOriginalRate, flipCurrencies } = useRateInfo(pair);

  return (
    <View style={styles.rate}>
      <Figure figure="1" currency={leftCurrency} />
      <SwitchButton onPress={flipCurrencies} />
      <View>
        {displayOriginalRate !== undefined && (
          <Figure figure={formatRate(displayOriginalRate)} currency={rightCurrency} textDecorationLine="line-through" />
        )}
        <Figure figure={formatRate(displayRate)} currency={rightCurrency} textDecorationLine={textDecorationLine} />
      </View>
    </View>
  );
}

export function Figure({
  figure,
  currency,
  textDecorationLine,
}: { figure: string; currency: string } & Pick<RateProps, 'textDecorationLine'>) {
  const isFormer = textDecorationLine === 'line-through';
  return (
    <Text
      type={isFormer ? 'Label1LightGrey700' : 'Label1BoldBlack'}
      aria-hidden={isFormer}
      hasTabularFigures
      textDecorationLine={textDecorationLine}
    >
      {figure} <Text type="Label1LightGrey700">{currency}</Text>
    </Text>
  );
}

const styles = StyleSheet.create({
  rate: { flexDirection: 'row', alignItems: 'center', gap: Spacings.S, minHeight: Spacings.XXL },
});
