/*
 * Explains the marks in a stock row by showing a sample row, arrows pointing down from it, and one
 * box of text for each horizon. The arrows and the boxes are both drawn from HORIZONS, which keeps
 * their number and order the same. A link below opens a drawer with a table of the scores, and its
 * visibility is the only state.
 */
import '../../texts';
import { StyleSheet, View } from 'react-native';
import { InvestmentCurrency } from '#/core/graphql/schema.generated';
import { useTranslation } from '#/core/texts/useTranslation';
import { PressableOpacity } from '#/designKit/button/PressableOpacity';
import { Icon } from '#/designKit/icon/Icon';
import { Markdown } from '#/designKit/markdown/Markdown';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { ScrollViewDrawer } from '#/designKit/scrollViewDrawer/ScrollViewDrawer';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { InvestmentStockListItemView } from '../../../lists/rows/InvestmentStockListItemView';
import { HORIZONS } from '../signalScores';
import { SAMPLE_QUOTE } from './sampleQuote';
import { boxColors } from './slideStyles';

/** What the three marks beside a stock's name stand for. */
export function WhatSlide() {
  const t = useTranslation();
  // The link shows the drawer and the drawer's own dismissal hides it, both through this one
  // object.
  const scores = useIsVisible();
  // The sample is spread first so that the props after it win: the plain currency string is
  // replaced by the schema's enum value, and the English name stands in for the Chinese one the
  // row takes. The arrows are hidden from screen readers because the boxes below already say
  // everything in words.
  return (
    <View style={styles.slide}>
      <View style={[styles.sample, boxColors]}>
        <InvestmentStockListItemView
          {...SAMPLE_QUOTE}
          currency={InvestmentCurrency.Usd}
          stockNameZhHk={SAMPLE_QUOTE.stockNameEn}
          isTechnicalSummaryEnabled
        />
      </View>
      <View aria-hidden style={styles.arrows}>
        {HORIZONS.map((horizon) => (
          <Icon key={horizon} name="arrowDown" size={24} />
        ))}
      </View>
      <View style={styles.horizons}>
        {HORIZONS.map((horizon) => (
          <View key={horizon} style={[styles.horizon, boxColors]}>
            <Text type="Label1BoldBlack" textAlign="center">
              {t(`investments.tradingSignal.horizon.${horizon}`)}
            </Text>
            <Text type="Label2LightGrey700" textAlign="center">
              {t(`investments.tradingSignal.splash.what.${horizon}`)}
            </Text>
          </View>
        ))}
      </View>
      <PressableOpacity onPress={scores.show} rootStyle={styles.link}>
        <Text type="Label1MediumBrand">{t('investments.tradingSignal.splash.what.scores')}</Text>
      </PressableOpacity>
      <ScrollViewDrawer
        isVisible={scores.isVisible}
        title={t('investments.tradingSignal.splash.what.scores')}
        onDismiss={scores.hide}
        contentContainerStyle={styles.drawer}
      >
        <Markdown>{t('investments.tradingSignal.splash.what.table')}</Markdown>
      </ScrollViewDrawer>
    </View>
  );
}

/**
 * Three boxes of 31% take 93% of the width, and space-between splits the other 7% into two gaps of
 * 3.5%. The arrows, spread with space-around, centre at about 17%, 50% and 83%, close to the
 * middles of the boxes at 15.5%, 50% and 84.5%. A change to the width or the number of horizons
 * upsets this match.
 */
const styles = StyleSheet.create({
  slide: { gap: Spacings.M },
  sample: { padding: Spacings.M, borderWidth: 1, borderRadius: 6 },
  arrows: { flexDirection: 'row', justifyContent: 'space-around' },
  horizons: { flexDirection: 'row', justifyContent: 'space-between' },
  horizon: { width: '31%', gap: Spacings.XS, padding: Spacings.S, borderWidth: 1, borderRadius: 12 },
  link: { alignSelf: 'center' },
  drawer: { paddingHorizontal: Spacings.L },
});
