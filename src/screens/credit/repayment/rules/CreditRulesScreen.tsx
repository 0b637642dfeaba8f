import '#/domain/payments/rules/repayment/texts';
import { CardsPage } from '#/components/cardPage/CardsPage';
import { useTranslation } from '#/core/texts/useTranslation';
import { useCreditRules } from '#/domain/payments/rules/repayment/useCreditRules';
import { CreditRulesList } from './CreditRulesList';

export function CreditRulesScreen() {
  const t = useTranslation();
  const rules = useCreditRules();
  return (
    <CardsPage title={t('lending.credit.rules.label')} onPullToRefresh={[rules.rulesRefetch, rules.accountRefetch]}>
      <CreditRulesList rules={rules} />
    </CardsPage>
  );
}
