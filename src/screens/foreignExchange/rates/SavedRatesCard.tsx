import './texts';
import { Image, StyleSheet, View } from 'react-native';
import { ListingCard } from '#/components/listingCard/ListingCard';
import { CurrencyCode } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { Button } from '#/designKit/button/Button';
import { Divider } from '#/designKit/divider/Divider';
import { Error as ErrorBlock } from '#/designKit/errorBlock/Error';
import { Text } from '#/designKit/text/Text';
import { getImage } from '#/designKit/theme/getImage';
import { Spacings } from '#/designKit/theme/Spacings';
import { CurrencyRatesList, CurrencyRatesLoading } from './CurrencyRatesList';
import type { useSavedRates } from './useHubRates';

const onAddNewRate = () =>
  NavigationService.navigateWithParams(Routes.ForeignExchangeRateDetail, {
    initBuyCurrency: CurrencyCode.USD,
    initSellCurrency: CurrencyCode.HKD,
    showExchangeButton: false,
  });

type Props = Pick<ReturnType<typeof useSavedRates>, 'savedRates' | 'historicalRates' | 'hasError' | 'refetch'>;

export function SavedRatesCard({ savedRates, historicalRates, hasError, refetch }: Props) {
  const t = useTranslation();
  const addButton = (
    <Button type="secondary" size="SM" label={t('accounts.fx.savedRates.card.button')} onPress={onAddNewRate} />
  );

  if (savedRates?.length === 0) {
    return (
      <ListingCard title={t('accounts.fx.savedRates.card.title')}>
        <View style={styles.row}>
          <Image source={getImage('exchangeRate')} style={styles.image} aria-hidden />
          <View style={styles.words}>
            <Text type="Label1LightGrey700">{t('accounts.fx.savedRates.card.description')}</Text>
            {addButton}
          </View>
        </View>
      </ListingCard>
    );
  }
  return (
    <ListingCard
      title={t('accounts.fx.savedRates.card.title')}
      headerButtons={[
        {
          icon: 'edit',
          'aria-label': t('common.cta.edit'),
          onPress: () => NavigationService.navigateWithParams(Routes.SavedRatesCustomization),
        },
      ]}
    >
      {historicalRates && (
        <CurrencyRatesList historicalRates={historicalRates} showExchangeButton={false} showSellCurrency />
      )}
      {!historicalRates &&
        (hasError ? <ErrorBlock imageSize="MODULE" onRetryPress={refetch} /> : <CurrencyRatesLoading count={1} />)}
      <Divider mx="M" />
      <View style={styles.row}>
        <View style={styles.words}>
          <Text type="Label1LightGrey700">{t('accounts.fx.savedRates.card.footer')}</Text>
        </View>
        {addButton}
      </View>
    </ListingCard>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacings.SM, padding: Spacings.M },
  words: { flex: 1, alignItems: 'flex-start', gap: Spacings.SM },
  image: { width: 119, height: 119 },
});
