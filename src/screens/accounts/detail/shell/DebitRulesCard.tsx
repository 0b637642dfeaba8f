import '#/screens/accounts/rules/texts';
import { NavigationService } from '#/core/navigation/NavigationService';
import { type ParamsOf, Routes } from '#/core/navigation/routes';
import { MoneyInInsightsBox } from '#/screens/accounts/rules/MoneyInInsightsBox';
import { RulesCard } from '#/screens/accounts/rules/RulesCard';
import { useShowSavingRulesMoneyInTip } from '#/screens/accounts/rules/useShowSavingRulesMoneyInTip';
import type { ActivityListFilter } from '#/screens/activity/list/ActivityListFilter';
import type { Rule } from '#/screens/payments/rules/Rule';

/** All but the action are absent while the account loads. */
type Props = {
  rules: readonly Rule[] | undefined;
  accountParams: ParamsOf<'AccountRules'> | undefined;
  activitiesFilter: ActivityListFilter | undefined;
  onAddRulePress?: () => void;
};

export function DebitRulesCard({ rules, accountParams, activitiesFilter, onAddRulePress }: Props) {
  const showTip = useShowSavingRulesMoneyInTip({ rules, activitiesFilter });
  return (
    <RulesCard
      rules={rules}
      noItemsDescriptionTS="accounts.noRules.title"
      addButtonLabelTS="accounts.noRules.button.label"
      onAddPress={onAddRulePress}
      onHeaderPress={() => accountParams && NavigationService.navigateWithParams(Routes.AccountRules, accountParams)}
    >
      <MoneyInInsightsBox isVisible={showTip} />
    </RulesCard>
  );
}
