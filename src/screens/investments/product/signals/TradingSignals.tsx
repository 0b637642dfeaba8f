/*
 * Shows a row of three cards, one for each horizon, on top of a technical summary fetched by a
 * hook. The hook supplies both the scores and the press handlers, and this component pairs each
 * horizon with its own. Nothing is rendered while there is no summary.
 */
import '../texts';
import { StyleSheet, View } from 'react-native';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { Module } from '#/designKit/moduleContainer/Module';
import { Spacings } from '#/designKit/theme/Spacings';
import { ChartType } from '../chart/ChartType';
import { useTechnicalSummary } from '../stats/useTechnicalSummary';
import { getTechnicalSummaryScoreFromChartType } from './signalScores';
import { TradingSignalIndicatorCard } from './TradingSignalIndicatorCard';

/**
 * The type is taken from the hook's first parameter, so it follows any change there.
 */
type Props = { ric: string; quote: Parameters<typeof useTechnicalSummary>[0] };

/** The stock page's signals. Nothing for an instrument that nobody analyses. */
export function TradingSignals({ ric, quote }: Props) {
  const t = useTranslation();
  const { technicalSummary, onPressShortTerm, onPressMediumTerm, onPressLongTerm } = useTechnicalSummary(quote, ric);
  // Must stay below the hooks, which React needs to run in the same order on every render.
  if (!technicalSummary) return null;
  // The handler beside each horizon has to name the same term that
  // getTechnicalSummaryScoreFromChartType reads for it. The OneYear card, for example, shows
  // mediumTerm.score and opens with onPressMediumTerm.
  const cards = [
    { horizon: ChartType.ThreeMonths, onPress: onPressShortTerm },
    { horizon: ChartType.OneYear, onPress: onPressMediumTerm },
    { horizon: ChartType.TwoYears, onPress: onPressLongTerm },
  ];
  return (
    <Module
      headerTitle={t('investments.tradingSignal.title')}
      headerButtonIcon="moreInfo"
      onHeaderButtonPress={() => NavigationService.navigateWithParams(Routes.StockTradingSignalInfo)}
    >
      <View style={styles.cards}>
        {cards.map(({ horizon, onPress }) => (
          <TradingSignalIndicatorCard
            key={horizon}
            horizon={horizon}
            score={getTechnicalSummaryScoreFromChartType(technicalSummary, horizon)}
            onPress={onPress}
          />
        ))}
      </View>
    </Module>
  );
}

const styles = StyleSheet.create({ cards: { flexDirection: 'row', gap: Spacings.S } });
