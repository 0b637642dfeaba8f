/*
 * Draws what a customer without plans sees in place of the list. FirstTimeState chooses by what
 * can be offered: only a notice when there is nothing, otherwise an invitation followed by the
 * module for starting a plan. Both notices come from NoInvestmentRulesModule, which changes its
 * words and keeps the same image.
 */
import './texts';
import { View } from 'react-native';
import { ImageType } from '#/assets/images/imageTable';
import type { InvestmentRuleProductType } from '#/core/graphql/schema.generated';
import { useTranslation } from '#/core/texts/useTranslation';
import { Spacer } from '#/designKit/divider/Spacer';
import { NoItemsView } from '#/designKit/emptyState/NoItemsView';
import { Module } from '#/designKit/moduleContainer/Module';
import { Spacings } from '#/designKit/theme/Spacings';
import { CreationNewInvestmentRulesModule } from './CreationNewInvestmentRulesModule';

export function NoInvestmentRulesModule({ isOffered }: { isOffered: boolean }) {
  const t = useTranslation();

  return (
    <Module>
      <NoItemsView
        imageType={ImageType.noRule}
        imageSize="MODULE"
        title={t(isOffered ? 'investments.recurringRule.none.title' : 'investments.recurringRule.notOffered.title')}
        description={t(
          isOffered ? 'investments.recurringRule.none.description' : 'investments.recurringRule.notOffered.description',
        )}
      />
    </Module>
  );
}

/** For a customer without any plan. */
export function FirstTimeState({
  availableProductTypes,
}: {
  availableProductTypes: readonly InvestmentRuleProductType[];
}) {
  // With no type to offer, the creation module would have nothing to list, so it is left out.
  if (availableProductTypes.length === 0) return <NoInvestmentRulesModule isOffered={false} />;
  // Without any plan, no available type can have an active one, so the types are passed on
  // unfiltered.
  return (
    <View>
      <NoInvestmentRulesModule isOffered />
      <Spacer size={Spacings.L} />
      <CreationNewInvestmentRulesModule productTypesWithoutExistingActiveRules={availableProductTypes} />
    </View>
  );
}
