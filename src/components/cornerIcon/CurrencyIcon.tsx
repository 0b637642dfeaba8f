/*
 * Shows a currency's flag, with a second one placed over it for a pair.
 */
import { View } from 'react-native';
import { circularIconStyles } from '#/designKit/iconSizes/circularIconStyles';
import { imageWrapperDynamicStyle } from './cornerPlacement';
import { Flag } from './Flag';

interface CurrencyIconProps {
  primaryCurrency: string;
  secondaryCurrency?: string;
  size: number;
}

/**
 * The second flag has half the size of the first, and its placement is worked out from that same
 * half: a `size` of 32 gives a flag of 16.
 */
export function CurrencyIcon({ primaryCurrency, secondaryCurrency, size }: CurrencyIconProps) {
  return (
    <View style={[circularIconStyles.container, { width: size }]}>
      <Flag currency={primaryCurrency} size={size} />
      {secondaryCurrency ? (
        <View style={imageWrapperDynamicStyle(size / 2)}>
          <Flag currency={secondaryCurrency} size={size / 2} />
        </View>
      ) : null}
    </View>
  );
}
