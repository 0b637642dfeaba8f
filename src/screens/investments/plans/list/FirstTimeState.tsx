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

export function NoInvestmentRulesModule() {
  const t = useTranslation();

  return (
    <Module>
      <NoItemsView
        imageType={ImageType.noRule}
        imageSize="MODULE"
        title={t('investments.recurringRule.none.title')}
        description={t('investments.recurringRule.none.description')}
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
  return (
    <View>
      <NoInvestmentRulesModule />
      <Spacer size={Spacings.L} />
      <CreationNewInvestmentRulesModule productTypesWithoutExistingActiveRules={availableProductTypes} />
    </View>
  );
}
