/*
 * Shows a score with its breakdown, or past returns when there are no scores, or nothing when
 * there are neither. Both sets are worked out from the quote at each render, the scores with the
 * help of `info` too, and the scores win when both exist.
 */
import '../texts';
import { StyleSheet, View } from 'react-native';
import { InformationDrawer } from '#/components/informationDrawer/InformationDrawer';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { Module } from '#/designKit/moduleContainer/Module';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import type { GetInvestmentStockInfoQuery, GetInvestmentStockQuotesV2Query } from '../quotes/quotes.generated';
import { useEtfPastPerformanceStats, useScoreReportPlusStats } from '../stats/scoreAndPerformance';
import { TwoColumnLabelValues } from './TwoColumnLabelValues';

const MIN_BODY_HEIGHT = 240;

type Props = {
  quotes: GetInvestmentStockQuotesV2Query['stockQuotesV2'];
  info: GetInvestmentStockInfoQuery['stockInfo'];
};

/** The scores of a company, or the past returns of a fund. */
export function Stats({ quotes, info }: Props) {
  // All the hooks run before the first return, whichever module is drawn, because their order has
  // to be the same at each render.
  const t = useTranslation();
  const explanation = useIsVisible();
  const scores = useScoreReportPlusStats({ quotes, info });
  const performance = useEtfPastPerformanceStats({ quotes });

  // The order of the list matters: the first entry becomes the large figure and the rest go into
  // the two columns. `overall` may be undefined as far as the types know, hence the `?.`. The
  // drawer stands beside the module, and the button in the header opens it through `explanation`.
  if (scores) {
    const [overall, ...breakdown] = scores;
    return (
      <>
        <Module
          headerTitle={t('investments.stockDetails.srScore.title')}
          headerButtonIcon="moreInfo"
          onHeaderButtonPress={explanation.show}
          moduleBodyStyle={styles.body}
        >
          <View style={styles.score}>
            <Text type="H1BoldBlack" hasTabularFigures>
              {overall?.value}
            </Text>
            <Text type="Label1LightGrey700">{overall?.keyTitle}</Text>
          </View>
          <View style={styles.breakdown}>
            <TwoColumnLabelValues keyValueProps={breakdown} />
          </View>
        </Module>
        <InformationDrawer modal={explanation} title={t('investments.stockDetails.srScore.info.title')}>
          <Text type="BodyLightGrey700">{t('investments.stockDetails.srScore.info.description')}</Text>
        </InformationDrawer>
      </>
    );
  }
  // Returning null also leaves out the title, so no empty module is seen.
  if (performance.length === 0) return null;
  return (
    <Module headerTitle={t('investments.stockDetails.stats.etfPastPerformance.title')}>
      <TwoColumnLabelValues keyValueProps={performance} />
    </Module>
  );
}

/**
 * Only the scores use these styles. The minimum height keeps their module from shrinking when the
 * breakdown is short.
 */
const styles = StyleSheet.create({
  body: { minHeight: MIN_BODY_HEIGHT, gap: Spacings.M },
  score: { alignItems: 'center' },
  breakdown: {
    paddingHorizontal: Spacings.M,
    paddingVertical: Spacings.S,
    borderRadius: Theme.borderRadius.l,
    backgroundColor: Colors.Supporting.grey100,
  },
});
