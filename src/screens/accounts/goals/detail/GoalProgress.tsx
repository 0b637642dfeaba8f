/*
 * Draws the target part of a goal's header: a progress bar, the end date and the target amount,
 * each shown just when the goal has it. It respects the customer's choice to hide balances by
 * masking the amount and dropping the bar.
 */
import './texts';
import { StyleSheet, View } from 'react-native';
import { HIDDEN_AMOUNT } from '#/components/amount/HIDDEN_AMOUNT';
import { useDayjsi18n } from '#/components/calendar/useDayjsi18n';
import { amountWithCurrency } from '#/components/numbers/money';
import { CurrencyCode } from '#/core/graphql/schema.generated';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { colorOfOpacity } from '#/designKit/colors/colorOfOpacity';
import { Icon } from '#/designKit/icon/Icon';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { KRVProgressBar } from '#/designKit/topNavBar/KRVProgressBar';
import { useHideAccountBalance } from '#/domain/accounts/data/useHideAccountBalance';
import { getProgressRatio } from '#/domain/accounts/pickers/getProgressRatio';
import type { Goal } from './useGoal';

export function GoalProgress({ goal: { totalBalanceInHKD, targetAmount, goalEndDate } }: { goal: Goal }) {
  const t = useTranslation();
  const dates = useDayjsi18n();
  const { hasHiddenAccountBalance: isHidden } = useHideAccountBalance();
  // Without a target or a date there is nothing to draw, and null spares the header an empty block
  // with its margin. A target of 0 counts as none here.
  if (!targetAmount && !goalEndDate) return null;
  // The mask keeps the currency, so the target line still reads as an amount.
  const amount = isHidden ? `${HIDDEN_AMOUNT} ${CurrencyCode.HKD}` : amountWithCurrency(targetAmount, CurrencyCode.HKD);

  // The bar goes away altogether when balances are hidden, since its length would still give away
  // how full the goal is. If no ratio can be worked out, it is drawn empty. The end date is no
  // balance and stays visible.
  return (
    <View style={styles.block}>
      {targetAmount !== null && !isHidden && (
        <KRVProgressBar
          aria-label={t('accounts.goal.progress')}
          progress={getProgressRatio(totalBalanceInHKD, targetAmount) ?? 0}
          height={Spacings.S}
          isBgRoundCornered
          filledColor={Colors.Primary.white}
          unfilledColor={colorOfOpacity(Colors.Primary.white, 0.3)}
        />
      )}
      <View style={styles.row}>
        {goalEndDate !== null && (
          <>
            <Icon name="date" size={16} color={Colors.Primary.white} />
            <Text type="Label2MediumWhite">{dates.getLocalisedFormat('dayMonthYear', goalEndDate)}</Text>
          </>
        )}
        {targetAmount !== null && (
          <View style={styles.target}>
            <Text type="Label2MediumWhite">{t('accounts.goal.target', { amount })}</Text>
          </View>
        )}
      </View>
    </View>
  );
}

/**
 * The automatic left margin pushes the target to the right edge, with or without a date beside it.
 * Wrapping lets a long amount move to a second line.
 */
const styles = StyleSheet.create({
  block: { gap: Spacings.S, marginTop: Spacings.SM },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: Spacings.XS },
  target: { marginLeft: 'auto' },
});
