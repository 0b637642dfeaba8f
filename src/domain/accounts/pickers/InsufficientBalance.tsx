import { useTranslation } from '#/core/texts/useTranslation';
import { RowNote } from './RowNote';
import './texts';

export function InsufficientBalance() {
  const t = useTranslation();
  return <RowNote>{t('payment.payment.selectAccountDrawer.insufficientBalance')}</RowNote>;
}
