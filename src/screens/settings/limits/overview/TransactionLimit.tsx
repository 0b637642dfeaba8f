/*
 * Turns one limit into a pressable row with today's amount and a line of notes below it. The
 * amount shown is the one that counts today, which differs from the limit's own amount outside its
 * period. Both that amount and the period are judged by the same day, so they cannot disagree
 * around midnight.
 */
import { useHongKongToday } from '#/components/dates/useHongKongToday';
import '#/domain/payments/limits/texts';
import { Decimal } from 'decimal.js';
import { StyleSheet } from 'react-native';
import { amountWithCurrency, formatCurrency } from '#/components/numbers/money';
import { NavigationService } from '#/core/navigation/NavigationService';
import { useTranslation } from '#/core/texts/useTranslation';
import { PressableOpacity } from '#/designKit/button/PressableOpacity';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import type { EditableCategory } from '../limitCategories';
import { LIMIT_CATEGORIES } from '../limitCategories';
import { getLimitOfToday, periodOf, useDescribePeriod } from '../limitPeriod';
import type { CategoryLimitFragment } from '../limitSettings.generated';
import { TransactionLimitDetails } from './TransactionLimitDetails';
import '../texts';

type Props = { category: EditableCategory; limit: CategoryLimitFragment };

/** One limit, with what is left of it today. It opens the limit's own screen. */
export function TransactionLimit({ category, limit }: Props) {
  const t = useTranslation();
  const today = useHongKongToday();
  const describePeriod = useDescribePeriod();
  const { name, route } = LIMIT_CATEGORIES[category];
  const period = periodOf(limit, today);
  const amount = getLimitOfToday(limit, today);
  // Kept at 0 when more was spent than today's amount allows, for example 700 spent with a limit
  // of 600.
  const left = Decimal.max(Decimal.sub(amount, limit.spent), 0).toNumber();
  // The amount per day is noted only for a period still to come: with 5000 from tomorrow and a
  // usual 600, the row shows 600 and the note 5000. Once the period runs, the two amounts are
  // equal and only its dates remain. Entries that do not apply are falsy and filtered out before
  // joining.
  const notes = [
    amount === 0 && t('settings.limits.off'),
    limit.spent > 0 && t('settings.limits.left', { amount: amountWithCurrency(left, 'HKD') }),
    period &&
      amount !== limit.amount &&
      t('settings.limits.perDay', { amount: amountWithCurrency(limit.amount, 'HKD') }),
    period && describePeriod(period),
  ].filter(Boolean);

  return (
    <PressableOpacity viewStyle={styles.row} onPress={() => NavigationService.navigateWithParams(route)}>
      <TransactionLimitDetails
        orientation="horizontal"
        label={t(`settings.limits.${name}.label`)}
        amount={formatCurrency(amount, 'HKD')}
        currency="HKD"
      />
      {notes.length > 0 && <Text type="Label2LightGrey700">{notes.join(' · ')}</Text>}
    </PressableOpacity>
  );
}

const styles = StyleSheet.create({ row: { padding: Spacings.M } });
