import { useTranslation } from '#/core/texts/useTranslation';
import { KivAccountCard } from '#/domain/payments/receiving/KivAccountCard';
import { ScrollPage } from '../detail/ScrollPage';
import './texts';
import { Text } from '#/designKit/text/Text';

export function PayrollDetailScreen() {
  const t = useTranslation();
  return (
    <ScrollPage title={t('accounts.payroll.detail.title')}>
      <Text type="Label1LightGrey700" mx="XS">
        {t('accounts.payroll.detail.description')}
      </Text>
      <KivAccountCard />
    </ScrollPage>
  );
}
