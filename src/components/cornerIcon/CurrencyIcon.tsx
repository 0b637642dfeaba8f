import { View } from 'react-native';
import { circularIconStyles } from '#/designKit/iconSizes/circularIconStyles';
import { imageWrapperDynamicStyle } from './cornerPlacement';
import { Flag } from './Flag';

interface CurrencyIconProps {
  currency: string;
  secondCurrency?: string;
  size: number;
}

export function CurrencyIcon({ currency, secondCurrency, size }: CurrencyIconProps) {
  return (
    <View style={[circularIconStyles.container, { width: size }]}>
      <Flag currency={currency} size={size} />
      {secondCurrency ? (
        <View style={imageWrapperDynamicStyle(size / 2)}>
          <Flag currency={secondCurrency} size={size / 2} />
        </View>
      ) : null}
    </View>
  );
}
