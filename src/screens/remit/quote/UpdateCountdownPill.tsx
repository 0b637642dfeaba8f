import './texts';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/texts/useTranslation';
import { Pill, PillType } from '#/designKit/pill/Pill';
import { QuoteCountdown } from '#/domain/fx/flow/PillInfo';

/** Ticks by itself, so that a second redraws the pill and not the form. */
export function UpdateCountdownPill({ endsAt, hasRunOut }: { endsAt?: number; hasRunOut: boolean }) {
  const t = useTranslation();
  return (
    <View style={styles.centre}>
      {hasRunOut ? <Pill type={PillType.FAILED} text={t('remit.quote.runOut')} /> : <QuoteCountdown endsAt={endsAt} />}
    </View>
  );
}

const styles = StyleSheet.create({ centre: { alignSelf: 'center' } });
