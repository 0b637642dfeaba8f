/*
 * Lists a fund's positions, each with its share and a bar drawn to scale, and the date they were
 * reported for. One query feeds it, and its state picks between an error block with retry, a
 * skeleton and the list.
 */
import '../texts';
import { StyleSheet, View } from 'react-native';
import { useDayjsi18n } from '#/components/calendar/useDayjsi18n';
import { formatPercentage } from '#/components/numbers/percentages';
import { useQueryState } from '#/core/graphql/useQueryState';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { Error as ErrorBlock } from '#/designKit/errorBlock/Error';
import { Module } from '#/designKit/moduleContainer/Module';
import { RectangleLoadingSkeleton } from '#/designKit/skeleton/RectangleLoadingSkeleton';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { useInvestmentLocale } from '#/domain/investments/instruments/markets';
import { useTopEtfHoldingsQuery } from '../product.generated';

/**
 * Reserved while loading and after an error too, so the modules below move less when the list
 * arrives. The skeleton takes 240 - 48 = 192 of it.
 */
const MIN_BODY_HEIGHT = 240;

/** The largest positions of an exchange-traded fund. */
export function TopEtfHoldings({ ric }: { ric: string }) {
  const t = useTranslation();
  const dates = useDayjsi18n();
  const supportedLanguage = useInvestmentLocale();
  const { data, hasError, refetch } = useQueryState(
    useTopEtfHoldingsQuery({ variables: { input: { ric, supportedLanguage } } }),
    ({ topEtfHoldings }) => topEtfHoldings,
  );
  // Hides the module only when an answer came back with no positions. While loading or after a
  // failure data is undefined, the comparison is false, and the skeleton or the error still shows.
  if (data?.holdings.length === 0) return null;
  // The bars are scaled to the first position, which therefore has to be the largest: shares of 8
  // and 6 give widths of 100% and 75%. A first share of 0 gives every bar a width of 0 and avoids
  // dividing by zero.
  const largest = data?.holdings[0]?.percentage ?? 0;

  // Rows are keyed by name, so the names within one fund have to differ.
  return (
    <Module headerTitle={t('investments.stockDetails.topHoldings.title')} moduleBodyStyle={styles.body}>
      {hasError && <ErrorBlock imageSize="MODULE" hideDescription onRetryPress={refetch} />}
      {!data && !hasError && <RectangleLoadingSkeleton width="100%" height={MIN_BODY_HEIGHT - 48} borderRadius="m" />}
      {data && (
        <>
          {data.holdings.map(({ name, percentage }) => (
            <View key={name} style={styles.holding}>
              <View style={styles.row}>
                <Text type="Label1MediumBlack">{name}</Text>
                <Text type="Label1BoldBlack" hasTabularFigures>
                  {formatPercentage(percentage)}
                </Text>
              </View>
              <View style={[styles.share, { width: `${largest ? (percentage / largest) * 100 : 0}%` }]} />
            </View>
          ))}
          <Text type="Label2LightGrey700">
            {t('investments.stockDetails.topHoldings.asOf', {
              date: dates.getLocalisedFormat('dayMonthYear', data.asOfDate),
            })}
          </Text>
        </>
      )}
    </Module>
  );
}

const styles = StyleSheet.create({
  body: { minHeight: MIN_BODY_HEIGHT, gap: Spacings.M },
  holding: { gap: Spacings.XS },
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: Spacings.M },
  share: { height: 4, borderRadius: 4, backgroundColor: Colors.Primary.brand },
});
