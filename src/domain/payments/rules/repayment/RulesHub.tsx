import './texts';
import { ErrorCard } from '#/components/listingCard/ErrorCard';
import { NavigationService } from '#/core/navigation/NavigationService';
import { NavigationAnimation } from '#/core/navigation/navigationAnimation';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { RulesCard } from '../RulesCard';
import type { CreditRules } from './useCreditRules';

export function RulesHub({
  savingRules,
  isRepaymentLoading,
  isTriedAgain,
  rulesError,
  accountsError,
  onAddPress,
  ...retries
}: CreditRules) {
  const title = useTranslation()('lending.credit.rules.label');
  if (rulesError) return <ErrorCard title={title} refetch={retries.rulesRefetch} />;
  if (accountsError) return <ErrorCard title={title} refetch={retries.accountRefetch} />;
  if (savingRules.length === 0 && !isTriedAgain) return null;
  return (
    <RulesCard
      title="lending.credit.rules.label"
      rules={isRepaymentLoading ? undefined : savingRules}
      noItemsDescriptionTS="lending.credit.noRepaymentRule.title"
      addDescriptionTS="lending.credit.addRepaymentRule.description"
      addButtonLabelTS="lending.credit.addRepaymentRule"
      onHeaderPress={() =>
        NavigationService.navigateWithParams(Routes.CreditRules, { navAnimation: NavigationAnimation.FromSide })
      }
      onAddPress={onAddPress}
    />
  );
}
