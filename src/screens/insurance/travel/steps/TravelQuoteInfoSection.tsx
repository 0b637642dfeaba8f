import { StyleSheet, View } from 'react-native';
import { inHkd } from '#/components/numbers/inHkd';
import { SpokenValue } from '#/components/spokenValue/SpokenValue';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { RectangleLoadingSkeleton } from '#/designKit/skeleton/RectangleLoadingSkeleton';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { useFont } from '#/designKit/typography/useFont';
import { QuoteFailure } from '../../common/purchase/QuoteFailure';
import { useTravelersError } from '../counters/useTravelersError';
import { useTravelFormValues } from '../journey/TravelFormValuesProvider';
import type { TravelPricing } from '../quote/useTravelQuote';
import '../texts';

export function TravelQuoteInfoSection({ quote, isLoading, hasError, refetch }: TravelPricing) {
  const t = useTranslation();
  const { lineHeight } = useFont('Label1LightGrey700');
  const error = useTravelersError();
  const { endDate, isRegionChosen } = useTravelFormValues();

  function drawContent() {
    if (isLoading) return <RectangleLoadingSkeleton width={180} height={lineHeight} borderRadius="m" />;
    if (hasError) return <QuoteFailure onRetry={refetch} />;
    if (!quote) {
      const missing = t(`insurance.travel.quote.${endDate && !isRegionChosen ? 'needsRegion' : 'needsDates'}`);
      const reason = error?.variant === 'error' ? error.errorMessage : missing;
      return <Text type="Label1LightGrey700">{reason}</Text>;
    }
    return (
      <>
        <View style={styles.prices}>
          <Text type="H3BoldBlack" hasTabularFigures testID="travelQuoteAmount">
            {inHkd(quote.amount)}
          </Text>
          {quote.discount > 0 && (
            <>
              <View style={styles.divider} />
              <Text type="Label1LightGrey700" textDecorationLine="line-through" hasTabularFigures aria-hidden>
                {inHkd(quote.fullAmount)}
              </Text>
            </>
          )}
        </View>
        <View style={styles.prices}>
          <Text type="Label2LightGrey700">{t('insurance.travel.quote.total')}</Text>
          {quote.discount > 0 && (
            <Text type="Label2BoldPositive">
              {t('insurance.travel.quote.discount', { amount: inHkd(quote.discount) })}
            </Text>
          )}
        </View>
      </>
    );
  }

  return (
    <View style={styles.section}>
      {drawContent()}
      <SpokenValue>{quote && !isLoading && !hasError ? inHkd(quote.amount) : undefined}</SpokenValue>
    </View>
  );
}

const styles = StyleSheet.create({
  section: { minHeight: 48, justifyContent: 'center' },
  prices: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: Spacings.S },
  divider: { width: 1, height: Spacings.SM, backgroundColor: Colors.Supporting.grey300 },
});
