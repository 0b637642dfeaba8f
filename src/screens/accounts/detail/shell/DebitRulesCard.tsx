/*
 * Fills the shared rules card with the rules of one account, the texts for an empty list, and an
 * insights box that depends on the rules and the activities filter together. Both may be undefined
 * during loading and are passed on as they are.
 */
import '#/domain/accounts/texts';
import '../../rules/texts';
import { NavigationService } from '#/core/navigation/NavigationService';
import { type ParamsOf, Routes } from '#/core/navigation/routes';
import type { ActivityListFilter } from '#/domain/activities/list/ActivityListFilter';
import type { Rule } from '#/domain/payments/rules/Rule';
import { RulesCard } from '#/domain/payments/rules/RulesCard';
import { MoneyInInsightsBox } from '../../rules/MoneyInInsightsBox';
import { useShowSavingRulesMoneyInTip } from '../../rules/useShowSavingRulesMoneyInTip';

/** All but the action are absent while the account loads. */
type Props = {
  rules: readonly Rule[] | undefined;
  /**
   * Without it a press on the card's header does nothing, since the route needs an `accountId`.
   */
  accountParams: ParamsOf<'AccountRules'> | undefined;
  activitiesFilter: ActivityListFilter | undefined;
  onAddRulePress?: () => void;
};

export function DebitRulesCard({ rules, accountParams, activitiesFilter, onAddRulePress }: Props) {
  const shortAccount = useShowSavingRulesMoneyInTip({ rules, activitiesFilter });
  return (
    <RulesCard
      rules={rules}
      noItemsDescriptionTS="accounts.noRules.title"
      addButtonLabelTS="accounts.noRules.button.label"
      onAddPress={onAddRulePress}
      onHeaderPress={() => accountParams && NavigationService.navigateWithParams(Routes.AccountRules, accountParams)}
    >
      <MoneyInInsightsBox shortAccount={shortAccount} />
    </RulesCard>
  );
}
