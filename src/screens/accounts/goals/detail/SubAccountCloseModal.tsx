/*
 * Asks for the final yes before a goal is closed, showing the amount that will move and that it
 * goes to the main account.
 */
import './texts';
import '#/domain/payments/rules/texts';
import '#/domain/accounts/data/texts';
import { KeyValueMenuModal } from '#/components/keyValueMenu/KeyValueMenuModal';
import { amountWithCurrency } from '#/components/numbers/money';
import { CurrencyCode } from '#/core/graphql/schema.generated';
import { useTranslation } from '#/core/texts/useTranslation';
import type { Closing } from './closeGoal';

type Props = { closing: Closing; isVisible: boolean; isLoading: boolean; onClose: () => void; onConfirm: () => void };

export function SubAccountCloseModal({ closing, onConfirm, ...modal }: Props) {
  const t = useTranslation();
  // Visibility, loading and dismissal are passed through untouched. Confirming just calls back, so
  // the caller has to hide the modal once the outcome is known. The amount comes from the closing
  // it is given, not from a fresh query.
  return (
    <KeyValueMenuModal
      cancelLabel={t('accounts.close.keep')}
      {...modal}
      menuTitle={t('accounts.close.heading', { name: closing.name })}
      menuDescription={t('accounts.close.final')}
      keyValues={[
        { keyTitle: t('payment.rules.field.amount'), value: amountWithCurrency(closing.balance, CurrencyCode.HKD) },
        { keyTitle: t('payment.rules.field.to'), value: t('accounts.accountName.main') },
      ]}
      primaryButton={{ label: t('common.cta.confirm'), onPress: onConfirm }}
    />
  );
}
