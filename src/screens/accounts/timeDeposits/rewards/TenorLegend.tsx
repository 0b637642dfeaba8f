/*
 * Writes a line of explanation for a mark when at least one of the given terms calls for it. It
 * reads the same customer flag as the tiles and repeats their tests, so a change to when a tile
 * shows a mark has to be made here as well. With the flag, new funds and the lock have separate
 * lines; without it, one line covers both special tiers.
 */
import './texts';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useIsCustomerFeatureFlagEnabled } from '#/core/flags/useIsCustomerFeatureFlagEnabled';
import { useTranslation } from '#/core/texts/useTranslation';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import type { CashTenor } from '#/domain/deposits/products/getEffectiveRewards';
import { LockMark, NewFundsMark, SpecialRateMark } from './CashRewardChildren';

/** Explains the marks that the cash tiles carry just now. */
export function TenorLegend({ tenors, bestRateFrom }: { tenors: readonly CashTenor[]; bestRateFrom?: string }) {
  const t = useTranslation();
  const hasPills = useIsCustomerFeatureFlagEnabled('time_deposit_v2_phase_2');
  const hasNewFunds = tenors.some(({ isNewFunds }) => isNewFunds);
  const hasHighTicket = tenors.some(({ isHighTicket }) => isHighTicket);
  // The same comparison as for the lock in the pill. One term at 0.03 against 0.04 is enough.
  const hasLock = tenors.some(({ effectiveRate, upToTotalRate }) => effectiveRate !== upToTotalRate);

  return (
    <>
      {hasPills && hasNewFunds && (
        <Line mark={<NewFundsMark />} text={t('accounts.timeDeposit.openingV2.tenor.legend.newFunds')} />
      )}
      {hasPills && hasLock && bestRateFrom && (
        <Line
          mark={<LockMark />}
          text={t('accounts.timeDeposit.openingV2.tenor.legend.locked', { amount: bestRateFrom })}
        />
      )}
      {!hasPills && (hasNewFunds || hasHighTicket) && (
        <Line mark={<SpecialRateMark />} text={t('accounts.timeDeposit.openingV2.tenor.legend.special')} />
      )}
    </>
  );
}

function Line({ mark, text }: { mark: ReactNode; text: string }) {
  return (
    <View style={styles.line}>
      <View style={styles.mark}>{mark}</View>
      <Text type="Label2LightGrey700">{text}</Text>
    </View>
  );
}

/**
 * The marks differ in size, 16 and 14, so a column of fixed width keeps the texts aligned.
 */
const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: Spacings.S, marginTop: Spacings.S },
  mark: { width: Spacings.M, alignItems: 'center' },
});
