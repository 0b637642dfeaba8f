/*
 * Draws one time deposit as a compact account row that opens the deposit's detail screen. The days
 * come from getTimeDepositDays and feed both the note on the time left and the progress value, so
 * the two agree. The small functions above the component turn the reward and the days into words,
 * while the pill comes from the deposit's status and renewal setting. When balances are hidden,
 * that flag has to reach every part that could reveal the principal.
 */
import { useNow } from '#/components/dates/useNow';
import '../texts';
import { StyleSheet } from 'react-native';
import { HIDDEN_AMOUNT } from '#/components/amount/HIDDEN_AMOUNT';
import { COMPACT_ROW } from '#/components/listingCard/COMPACT_ROW';
import { formatDecimal } from '#/components/numbers/decimalText';
import { floatToPercentage } from '#/components/numbers/percentages';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { type TranslationFunction, useTranslation } from '#/core/texts/useTranslation';
import { Pill, PillType } from '#/designKit/pill/Pill';
import { Spacings } from '#/designKit/theme/Spacings';
import { AccountItemBase, ITEM_HEIGHT } from '#/domain/accounts/pickers/AccountItemBase';
import { getProgressRatio } from '#/domain/accounts/pickers/getProgressRatio';
import { HkdEquivalent } from '#/domain/accounts/pickers/HkdEquivalent';
import { RowNote } from '#/domain/accounts/pickers/RowNote';
import type { TimeDepositAccount } from '#/domain/deposits/useTimeDepositAccounts';
import { useTimeDepositProductLabel } from '#/domain/deposits/useTimeDepositProductLabel';
import { renewsAutomatically } from '../../timeDeposits/timeDepositRules';
import { formatDaysLeft, getPillLabelProps, getTimeDepositDays, getTimeDepositPattern } from './timeDepositRows';

/**
 * `beforeNavigate` is for owners that must do something before the detail screen opens; without it
 * a press just navigates.
 */
type Props = { deposit: TimeDepositAccount; hasHiddenAccountBalance: boolean; beforeNavigate?: () => void };

/**
 * A deposit earns either miles or interest here: a missing or zero `zephyrReward` falls back to
 * the rate. The rate stays visible when balances are hidden, since it says nothing about the
 * amount.
 */
function describeReward(t: TranslationFunction, { deposit, hasHiddenAccountBalance }: Props): string {
  if (!deposit.zephyrReward)
    return t('accounts.timeDeposit.card.rate', { rate: floatToPercentage(deposit.interestRate) });
  // The miles would give the principal away.
  const miles = hasHiddenAccountBalance ? HIDDEN_AMOUNT : formatDecimal(deposit.zephyrReward, 0);
  return t('accounts.timeDeposit.card.miles', { miles });
}

/**
 * Takes the exact fraction of days, not the rounded text, so that the last hours can be told from
 * maturity.
 */
function describeDaysLeft(t: TranslationFunction, daysLeft: number): string {
  // Exactly 0 is reached only because getTimeDepositDays clamps the count at maturity.
  if (daysLeft === 0) return t('accounts.timeDeposit.card.matured');
  // With 0.25 or 1 day to go this gives the singular text; 1.5 goes on to the plural and is
  // rounded up to 2.
  if (daysLeft <= 1) return t('accounts.timeDeposit.card.oneDayLeft');
  return t('accounts.timeDeposit.card.daysLeft', { days: formatDaysLeft(daysLeft) });
}

export function TimeDepositItem(props: Props) {
  const { deposit, hasHiddenAccountBalance, beforeNavigate } = props;
  const t = useTranslation();
  const term = useTimeDepositProductLabel(deposit);
  // Undefined while the deposit lacks a date. The row then leaves out the note on days and passes
  // undefined to getProgressRatio.
  const days = getTimeDepositDays(deposit, useNow());
  // Only the auto-renew pill comes with an icon, and the pill's type below is picked by that icon:
  // FREQUENCY with it, PROGRESS for the two pending states.
  const pill = getPillLabelProps(t, deposit.status, renewsAutomatically(deposit));

  return (
    <AccountItemBase
      {...COMPACT_ROW}
      itemHeight={ITEM_HEIGHT}
      title={term ?? ''}
      titleDescription={
        <>
          <RowNote>{describeReward(t, props)}</RowNote>
          {days && <RowNote>{describeDaysLeft(t, days.daysLeft)}</RowNote>}
        </>
      }
      balance={deposit.principalAmount}
      currency={deposit.currencyCode}
      amountDescription={
        <>
          <HkdEquivalent
            currency={deposit.currencyCode}
            hkdAmount={deposit.hkdEquivalentPrincipalAmount}
            isHidden={hasHiddenAccountBalance}
          />
          {pill && (
            <Pill
              type={pill.iconProps ? PillType.FREQUENCY : PillType.PROGRESS}
              text={pill.pillLabel}
              prefixiIconProps={pill.iconProps}
              containerStyle={styles.pill}
            />
          )}
        </>
      }
      backgroundPattern={getTimeDepositPattern(deposit)}
      icon="timeDeposit"
      progress={getProgressRatio(days?.daysSpend, days?.daysFullDuration)}
      hasHiddenAccountBalance={hasHiddenAccountBalance}
      onPress={() => {
        // Has to stay ahead of the navigation, as its name promises the owner.
        beforeNavigate?.();
        NavigationService.navigateWithParams(Routes.TimeDepositDetailStack, {
          screen: 'TimeDepositDetail',
          params: { id: deposit.id },
        });
      }}
    />
  );
}

const styles = StyleSheet.create({ pill: { alignSelf: 'flex-end', gap: Spacings.XS, marginTop: Spacings.XXS } });
