import '#/screens/accounts/statements/texts';
import { useTranslation } from '#/core/texts/useTranslation';
import { CardsPage } from '#/screens/payments/rules/manage/CardsPage';
import { CreditRulesList } from './CreditRulesList';
import { useCreditRules } from './useCreditRules';

export function CreditRulesScreen() {
  const t = useTranslation();
  const rules = useCreditRules();
  return (
    <CardsPage title={t('lending.credit.rules.label')} onPullToRefresh={[rules.rulesRefetch, rules.accountRefetch]}>
      <CreditRulesList rules={rules} />
    </CardsPage>
  );
}
