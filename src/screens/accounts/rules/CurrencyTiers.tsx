/*
 * Shows the interest tiers of one currency in a card, under its flag and label.
 */
import { StyleSheet, View } from 'react-native';
import { Flag } from '#/components/cornerIcon/Flag';
import { Card } from '#/designKit/card/Card';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { useGetCurrencyLabel } from '#/domain/accounts/data/currencyTexts';
import { InterestTiersList } from '../interest/InterestTiersList';
import type { CurrencyTiersFragment } from '../interest/interestRates.generated';

/**
 * The denomination picks the flag and the label and is also handed to the list, so heading and
 * tiers speak of the same currency. The hook returns a lookup function, which is then called with
 * the denomination.
 */
export function CurrencyTiers({ rates: { denomination, tiers } }: { rates: CurrencyTiersFragment }) {
  const getCurrencyLabel = useGetCurrencyLabel();
  return (
    <Card disableShadow px="M" pt="M" pb="S">
      <View style={styles.heading}>
        <Flag currency={denomination} size={24} />
        <Text type="Label1BoldBlack" role="heading">
          {getCurrencyLabel(denomination)}
        </Text>
      </View>
      <InterestTiersList tiers={tiers} currency={denomination} />
    </Card>
  );
}

/**
 * The margin sets the heading apart from the tiers, and the gap separates flag and label.
 */
const styles = StyleSheet.create({
  heading: { flexDirection: 'row', alignItems: 'center', gap: Spacings.S, marginBottom: Spacings.XS },
});
