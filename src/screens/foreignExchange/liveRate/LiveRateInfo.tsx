/*
 * Shows the live rate of a currency pair on one line, with a button to flip its direction.
 * LiveRateInfo fetches the rate and passes it to LiveRateLine, which can also be given a rate that
 * its parent already holds, as TargetRateField does.
 */
import './texts';
import { StyleSheet, View } from 'react-native';
import type { CurrencyCode } from '#/core/graphql/schema.generated';
import { useTranslation } from '#/core/texts/useTranslation';
import { Button } from '#/designKit/button/Button';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { Skeleton } from '#/domain/fx/flow/rows';
import { SwitchButton } from '#/domain/fx/rates/CurrencyRate';
import { formatRate } from '#/domain/fx/rates/useRateInfo';
import { useLiveRate } from './useLiveRate';
import { useLiveRateInfo } from './useLiveRateInfo';

type Props = { buyCurrency: CurrencyCode; sellCurrency: CurrencyCode };

/** Asks for the rate itself, so that a tick redraws this line alone. */
export function LiveRateInfo(pair: Props) {
  return <LiveRateLine {...pair} live={useLiveRate(pair)} />;
}

/**
 * Takes the whole result of useLiveRate, so a parent that needs the rate itself can ask once, with
 * its own options, and share it.
 */
export function LiveRateLine({ live, ...pair }: Props & { live: ReturnType<typeof useLiveRate> }) {
  const t = useTranslation();
  const { liveRate, isLoading, hasError, refetch } = live;
  // Decides which currency stands on which side and the figure to match. The text reads as 1 of
  // the right currency equals displayRate of the left, so the three must be used together.
  const { leftCurrency, rightCurrency, displayRate, flipCurrencies } = useLiveRateInfo({
    ...pair,
    rate: liveRate?.rate,
  });

  // During a retry isLoading takes the error away, and the usual line comes back, with a skeleton
  // if there is no rate yet.
  if (hasError && !isLoading) {
    return (
      <View style={styles.line}>
        <Text type="Label1LightGrey700">{t('accounts.fx.liveRate.error')}</Text>
        <Button type="tertiary" size="SM" label={t('common.tryAgain')} onPress={refetch} />
      </View>
    );
  }
  return (
    <View style={styles.line}>
      <Text type="Label1LightGrey700">{t('accounts.fx.liveRate.label')}</Text>
      {displayRate === undefined ? (
        <Skeleton />
      ) : (
        <>
          <Text
            type="Label1BoldBlack"
            hasTabularFigures
          >{`1 ${rightCurrency} = ${formatRate(displayRate)} ${leftCurrency}`}</Text>
          <SwitchButton onPress={flipCurrencies} />
        </>
      )}
    </View>
  );
}

/**
 * The minimum height keeps the line from jumping between skeleton, rate and error; wrapping leaves
 * room for long texts.
 */
const styles = StyleSheet.create({
  line: {
    minHeight: Spacings.XXL,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    alignContent: 'center',
    justifyContent: 'center',
    columnGap: Spacings.S,
  },
});
