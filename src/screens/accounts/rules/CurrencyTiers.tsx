import { StyleSheet, View } from 'react-native';
import { Flag } from '#/components/cornerIcon/Flag';
import { InfoRow } from '#/components/infoRow/InfoRow';
import { formatDecimal } from '#/components/numbers/decimalText';
import { floatToPercentage } from '#/components/numbers/percentages';
import { type TranslationFunction, useTranslation } from '#/core/texts/useTranslation';
import { Card } from '#/designKit/card/Card';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { useGetCurrencyLabel } from '#/screens/accounts/data/currencyTexts';
import type { CurrencyTiersFragment } from '#/screens/accounts/interest/interestRates.generated';
import './texts';

type Tier = CurrencyTiersFragment['tiers'][number];

function describeTier(t: TranslationFunction, { lowerBoundary, upperBoundary }: Tier): string {
  const bounds = { lower: formatDecimal(lowerBoundary, 0), upper: formatDecimal(upperBoundary, 0) };
  if (upperBoundary === null) {
    return lowerBoundary === 0 ? t('accounts.baseRate.tier.all') : t('accounts.baseRate.tier.above', bounds);
  }
  return t(lowerBoundary === 0 ? 'accounts.baseRate.tier.first' : 'accounts.baseRate.tier.between', bounds);
}

export function CurrencyTiers({ rates: { denomination, tiers } }: { rates: CurrencyTiersFragment }) {
  const t = useTranslation();
  const getCurrencyLabel = useGetCurrencyLabel();
  return (
    <Card disableShadow px="M" pt="M" pb="S">
      <View style={styles.heading}>
        <Flag currency={denomination} size={24} />
        <Text type="Label1BoldBlack" role="heading">
          {getCurrencyLabel(denomination)}
        </Text>
      </View>
      {tiers.map((tier) => (
        <InfoRow key={tier.lowerBoundary} label={describeTier(t, tier)} value={floatToPercentage(tier.effectiveRate)} />
      ))}
    </Card>
  );
}

const styles = StyleSheet.create({
  heading: { flexDirection: 'row', alignItems: 'center', gap: Spacings.S, marginBottom: Spacings.XS },
});
