/*
 * Shows a stock's short, medium and long term signals side by side, handing each score to its own
 * small indicator.
 */
import './texts';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/texts/useTranslation';
import { Spacings } from '#/designKit/theme/Spacings';
import { TradingSignalIndicator } from './TradingSignalIndicator';

/**
 * A term may be absent, null or without a score; each of these ends up as no signal.
 */
type Term = { score?: number | null } | null;

export type TechnicalSummary = { shortTerm?: Term; mediumTerm?: Term; longTerm?: Term };

/** The three horizons of a stock's trading signals, as small pills. */
export function TradingSignalSimplified({ technicalSummary }: { technicalSummary?: TechnicalSummary | null }) {
  const t = useTranslation();
  // The empty object sends a missing summary down the same path, so three indicators are drawn
  // even then.
  const { shortTerm, mediumTerm, longTerm } = technicalSummary ?? {};

  return (
    <View style={styles.row}>
      <TradingSignalIndicator
        size="S"
        title={t('investments.tradingSignalSimplified.shortTerm')}
        score={shortTerm?.score}
      />
      <TradingSignalIndicator
        size="S"
        title={t('investments.tradingSignalSimplified.mediumTerm')}
        score={mediumTerm?.score}
      />
      <TradingSignalIndicator
        size="S"
        title={t('investments.tradingSignalSimplified.longTerm')}
        score={longTerm?.score}
      />
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', gap: Spacings.XS } });
