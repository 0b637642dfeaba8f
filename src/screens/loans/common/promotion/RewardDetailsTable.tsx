/*
 * Draws the reward tiers as a framed table: a heading row, then one block per loan amount with a
 * line for each range of months and its rebate. The exported table decides what can be shown and
 * the list item only formats it. Tiers come from a generated query fragment whose fields may be
 * null, so they are checked before an item is made.
 */
import './texts';
import { Fragment } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { Divider } from '#/designKit/divider/Divider';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { inWholeHkd } from '../loanAmounts';
import type { RewardTierFragment } from './promotions.generated';

/**
 * Strips null from the two fields, so the item needs no checks; the table may only render it after
 * testing both.
 */
type ItemProps = { [Field in 'amountRange' | 'tenorRanges']: NonNullable<RewardTierFragment[Field]> };

function RewardTableListItem({ amountRange, tenorRanges }: ItemProps) {
  const t = useTranslation();
  // The lines are keyed by the lower bound in months, so two ranges of one tier must not start at
  // the same month. A range with min 6 and max 12 reads "6 to 12 months" in English.
  return (
    <View testID="RewardTableListItem" style={styles.item}>
      <Text type="Label1MediumBlack">
        {t('loanOnCard.cashLoc.calculator.cashLoanPromotionDetails.from', { amount: inWholeHkd(amountRange.min) })}
      </Text>
      {tenorRanges.map(({ min, max, rebateAmount }) => (
        <View key={min} style={styles.row}>
          <Text type="Label1LightGrey700">
            {t('loanOnCard.cashLoc.calculator.cashLoanPromotionDetails.tenors', { min, max })}
          </Text>
          <Text type="Label1MediumBlack" hasTabularFigures>
            {inWholeHkd(rebateAmount)}
          </Text>
        </View>
      ))}
    </View>
  );
}

export function RewardDetailsTable({ tiers, style, ...frame }: ViewProps & { tiers?: readonly RewardTierFragment[] }) {
  const t = useTranslation();
  // Covers both missing and empty tiers; otherwise the column titles would stand over nothing. It
  // comes after the hook, since hooks must run on every render.
  if (!tiers?.length) return null;
  // The caller's style comes last and so wins over the frame's. A tier without an amount range or
  // without tenor ranges renders nothing. Dividers go between tiers: with three complete ones,
  // after index 0 and 1 but not after 2.
  return (
    <View {...frame} style={[styles.frame, style]}>
      <View style={styles.row}>
        <Text type="Label2LightGrey700">
          {t('loanOnCard.cashLoc.calculator.cashLoanPromotionDetails.loanAmountColumnTitle')}
        </Text>
        <Text type="Label2LightGrey700">
          {t('loanOnCard.cashLoc.calculator.cashLoanPromotionDetails.cashRewardColumnTitle')}
        </Text>
      </View>
      {tiers.map(
        ({ amountRange, tenorRanges }, index) =>
          amountRange &&
          tenorRanges && (
            <Fragment key={amountRange.min}>
              <RewardTableListItem amountRange={amountRange} tenorRanges={tenorRanges} />
              {index < tiers.length - 1 && <Divider />}
            </Fragment>
          ),
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: {
    gap: Spacings.SM,
    paddingHorizontal: Spacings.M,
    paddingVertical: Spacings.L,
    borderWidth: 1,
    borderColor: Colors.Supporting.grey200,
    borderRadius: Theme.borderRadius.xl,
  },
  item: { gap: Spacings.XS },
  row: { flexDirection: 'row', justifyContent: 'space-between' },
});
