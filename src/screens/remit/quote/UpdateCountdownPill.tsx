/*
 * Shows the countdown of a quote and, once the quote has run out, puts a failed pill in its place,
 * worded for an estimate or for a rate. The caller decides when it has run out; the end time is
 * not checked here.
 */
import './texts';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/texts/useTranslation';
import { Pill, PillType } from '#/designKit/pill/Pill';
import { QuoteCountdown } from '#/domain/fx/flow/PillInfo';

type Props = { endsAt?: number; hasRunOut: boolean; isEstimate: boolean };

/** Ticks by itself, so that a second redraws the pill and not the form. */
export function UpdateCountdownPill({ hasRunOut, ...countdown }: Props) {
  const t = useTranslation();
  return (
    <View style={styles.centre}>
      {hasRunOut ? (
        <Pill
          type={PillType.FAILED}
          text={t(countdown.isEstimate ? 'remit.quote.estimateRunOut' : 'remit.quote.runOut')}
          textProps={{ role: 'alert' }}
        />
      ) : (
        <QuoteCountdown endsAt={undefined} {...countdown} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ centre: { alignSelf: 'center' } });
