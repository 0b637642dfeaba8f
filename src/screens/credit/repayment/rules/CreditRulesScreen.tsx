import { CardsPage } from '#/screens/payments/rules/manage/CardsPage';
import { CreditRulesList } from './CreditRulesList';
import { useCreditRules } from './useCreditRules';
import { useTranslation } from '#/core/texts/useTranslation';

export function CreditRulesScreen() {
  const t = useTranslation();
  const rules = useCreditRules();
  return (
    <CardsPage title={t('lending.credit.rules.label')} onPullToRefresh={[rules.rulesRefetch, rules.accountRefetch]}>
      <CreditRulesList rules={rules} />
    </CardsPage>
  );
}
