/*
 * Prepares two sets of rows for the stock details: report scores out of ten for ordinary stocks,
 * and past price changes for funds. The presence of etfData decides between them, so a quote never
 * gets both. A missing figure keeps its row and is shown as unknown, so the layout does not depend
 * on which figures arrived.
 */
import '../texts';
import { InvestmentSecuritiesType } from '#/core/graphql/schema.generated';
import { useTranslation } from '#/core/texts/useTranslation';
import type { KeyValueProps } from '#/designKit/keyValueField/KeyValueField';
import { FONT_VALUE } from '#/designKit/keyValueField/keyValueFieldStyles';
import { Text } from '#/designKit/text/Text';
import { DeltaLabel } from '../../common/DeltaLabel';

type Translate = ReturnType<typeof useTranslation>;
type Score = number | null | undefined;

/**
 * Only the fields read here, each optional, so different query results can be passed in. The
 * content of etfData is never looked into, only whether it is there.
 */
type Quote = {
  etfData?: unknown;
  srPlusScore?: Score;
  earningScore?: Score;
  fundamentalScore?: Score;
  relativeValuationScore?: Score;
  riskScore?: Score;
  priceMomentumScore?: Score;
  insiderTradingScore?: Score;
};

const HIGHEST_SCORE = 10;

/**
 * Rounds to a whole number: 7.6 becomes "8/10". A score of 0 is a real score and gives "0/10",
 * because the type is tested and not the truthiness.
 */
const formatScore = (score: Score, t: Translate): string =>
  typeof score === 'number' ? `${Math.round(score)}/${HIGHEST_SCORE}` : t('investments.stockDetails.unknown');

/** Only of ordinary stocks. */
export function useScoreReportPlusStats({
  quotes,
  info,
}: {
  quotes: Quote | null | undefined;
  info: { securitiesType?: InvestmentSecuritiesType | null } | null | undefined;
}): KeyValueProps[] | undefined {
  const t = useTranslation();
  // Stays below useTranslation so that the hook runs on every render. Both conditions are needed,
  // since etfData rules out the rows even when the type says ordinary stock. A missing quote does
  // not: an ordinary stock without one gets all seven rows, each unknown.
  if (info?.securitiesType !== InvestmentSecuritiesType.OrdinaryStock || quotes?.etfData) return undefined;
  // The order of the array is the order of the rows.
  return [
    { keyTitle: t('investments.stockDetails.srScore.sr'), value: formatScore(quotes?.srPlusScore, t) },
    { keyTitle: t('investments.stockDetails.srScore.earnings'), value: formatScore(quotes?.earningScore, t) },
    { keyTitle: t('investments.stockDetails.srScore.fundamental'), value: formatScore(quotes?.fundamentalScore, t) },
    {
      keyTitle: t('investments.stockDetails.srScore.relativeValuation'),
      value: formatScore(quotes?.relativeValuationScore, t),
    },
    { keyTitle: t('investments.stockDetails.srScore.risk'), value: formatScore(quotes?.riskScore, t) },
    { keyTitle: t('investments.stockDetails.srScore.prMomentum'), value: formatScore(quotes?.priceMomentumScore, t) },
    {
      keyTitle: t('investments.stockDetails.srScore.insiderTrading'),
      value: formatScore(quotes?.insiderTradingScore, t),
    },
  ];
}

/** A change that did not come as a number is unknown, not zero. */
export function EtfPastPerformanceValueLabel({ value }: { value: unknown }) {
  const t = useTranslation();
  // Tests the type, so a change of 0 goes on to the delta label, while null, undefined and numbers
  // sent as strings are shown as unknown.
  if (typeof value !== 'number') return <Text type={FONT_VALUE}>{t('investments.stockDetails.unknown')}</Text>;
  return (
    <DeltaLabel deltaPercentage={value} fontType="Label1BoldGrey700" showPercentageSign showDeltaTriangle={false} />
  );
}

/**
 * The changes are typed unknown because the label checks them itself before use.
 */
type PastChanges = {
  etfData?: unknown;
  percentageChange1Month?: unknown;
  percentageChange3Months?: unknown;
  percentageChange1Year?: unknown;
};

/**
 * Returns elements as values, not strings, so that each change can be drawn by its own label
 * component.
 */
export function useEtfPastPerformanceStats({ quotes }: { quotes: PastChanges | null | undefined }): KeyValueProps[] {
  const t = useTranslation();
  // Gives an empty list for anything but a fund, whereas useScoreReportPlusStats gives undefined
  // when it does not apply. Callers have to treat the two differently if they test for absence.
  if (!quotes?.etfData) return [];
  return [
    {
      keyTitle: t('investments.stockDetails.stats.etfPastPerformance.1m'),
      value: <EtfPastPerformanceValueLabel value={quotes.percentageChange1Month} />,
    },
    {
      keyTitle: t('investments.stockDetails.stats.etfPastPerformance.3m'),
      value: <EtfPastPerformanceValueLabel value={quotes.percentageChange3Months} />,
    },
    {
      keyTitle: t('investments.stockDetails.stats.etfPastPerformance.1y'),
      value: <EtfPastPerformanceValueLabel value={quotes.percentageChange1Year} />,
    },
  ];
}
