import './texts';
import type { InvestmentRuleProductType } from '#/core/graphql/schema.generated';
import { useTranslation } from '#/core/texts/useTranslation';
import { Module } from '#/designKit/moduleContainer/Module';
import { CreationNewInvestmentRulesView } from './CreationNewInvestmentRulesView';

type Props = { productTypesWithoutExistingActiveRules: readonly InvestmentRuleProductType[] };

export function CreationNewInvestmentRulesModule(props: Props) {
  const t = useTranslation();

  return (
    <Module headerTitle={t('investments.recurringRule.createNewPlan.title')}>
      <CreationNewInvestmentRulesView {...props} />
    </Module>
  );
}
