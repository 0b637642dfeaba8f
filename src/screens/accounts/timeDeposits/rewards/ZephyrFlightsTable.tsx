/*
 * Lists destinations with the miles for a return trip and the deposit that would earn them on the
 * product's terms. The flights come from a hook that knows nothing of the cabin, so a change of
 * cabin just picks another figure from the same data. Until there are flights, the space holds a
 * loading wheel, or an error with a retry.
 */
import './texts';
import { StyleSheet, View } from 'react-native';
import { amountWithCurrency } from '#/components/numbers/money';
import { SupportedLanguages } from '#/core/texts/languages';
import { useLocale } from '#/core/texts/useLocale';
import { useTranslation } from '#/core/texts/useTranslation';
import { Error as ErrorBlock } from '#/designKit/errorBlock/Error';
import { LoadingWheel } from '#/designKit/loadingWheel/LoadingWheel';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { type Cabin, calculatePrincipalFromZephyr, getMiles, toRoundTrip } from '#/domain/deposits/products/miles';
import type { TimeDepositProductV5 } from '#/domain/deposits/products/types';
import { getZephyrImageUrl } from './getZephyrImageUrl';
import { useZephyrFlights } from './useZephyrFlights';
import { ZephyrRateRow } from './ZephyrRateRow';

/** Room for six destinations, so that the drawer keeps its height while they load and from cabin to cabin. */
const TABLE_HEIGHT = 344;

export function ZephyrFlightsTable({ cabin, product }: { cabin: Cabin; product: TimeDepositProductV5 }) {
  const t = useTranslation();
  // City names come with the flight data, not from the texts, so the language is chosen here. Any
  // locale but traditional Chinese gets flight.city.
  const isChinese = useLocale() === SupportedLanguages.ZhHant;
  const { data: flights, hasError, refetch } = useZephyrFlights();

  // Data is tested before the error, so flights that are already there stay on show if hasError is
  // set.
  if (!flights) {
    return (
      <View style={[styles.table, styles.centred]}>
        {hasError ? <ErrorBlock imageSize="MODULE" onRetryPress={() => refetch()} /> : <LoadingWheel />}
      </View>
    );
  }

  return (
    <View style={styles.table}>
      {flights.map((flight) => {
        // This is 0 for a cabin that the flight lacks and undefined for an unknown one. Both leave
        // the row out.
        const miles = getMiles(flight, cabin);
        if (!miles) return null;
        // The miles are for one way. ZephyrRateRow converts them itself and must get the single
        // figure, while the deposit is worked out from the return trip: 15,000 miles at 0.25 a
        // dollar need 60,000. The key is flight.city in either language, so it must be unique
        // among the flights.
        return (
          <View key={flight.city} style={styles.row}>
            <ZephyrRateRow
              city={isChinese ? flight.cityTC : flight.city}
              imageUrl={getZephyrImageUrl(flight.countryCode)}
              miles={miles}
            />
            <View style={styles.deposit}>
              <Text type="Label1MediumBlack" hasTabularFigures>
                {amountWithCurrency(calculatePrincipalFromZephyr(toRoundTrip(miles), product), product.denomination)}
              </Text>
              <Text type="Label2LightGrey700">{t('accounts.timeDeposit.zephyr.drawer.depositNeeded')}</Text>
            </View>
          </View>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  table: { minHeight: TABLE_HEIGHT, gap: Spacings.M },
  centred: { alignItems: 'center', justifyContent: 'center' },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  deposit: { alignItems: 'flex-end' },
});
