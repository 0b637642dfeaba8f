import { HIDDEN_AMOUNT } from '#/components/amount/HIDDEN_AMOUNT';
import type { DateValue } from '#/components/dates/hongKongTime';
import { formatCurrency } from '#/components/numbers/money';
import { useTranslation } from '#/core/texts/useTranslation';
import { AccountItem, type AccountItemProps } from './AccountItem';
import { DaysLeft } from './DaysLeft';
import { getProgressRatio } from './getProgressRatio';
import { InsufficientBalance } from './InsufficientBalance';
import { RowNote } from './RowNote';
import './texts';

type Props = Omit<AccountItemProps, 'titleDescription' | 'amountDescription'> & {
  goalEndDate?: DateValue | null;
  targetAmount?: number | null;
};

export function SubAccountItem({ goalEndDate, targetAmount, ...row }: Props) {
  const t = useTranslation();
  const target = row.hasHiddenAccountBalance ? HIDDEN_AMOUNT : formatCurrency(targetAmount, row.currency);

  return (
    <AccountItem
      progress={row.hasHiddenAccountBalance ? undefined : getProgressRatio(row.balance, targetAmount)}
      {...row}
      titleDescription={goalEndDate ? <DaysLeft endDate={goalEndDate} /> : null}
      amountDescription={
        <>
          {targetAmount ? <RowNote>{t('accounts.drawer.ofGoal.label', { amount: target })}</RowNote> : null}
          {row.isDisabled && <InsufficientBalance />}
        </>
      }
    />
  );
}
