import './texts';
import { StyleSheet, View } from 'react-native';
import type { InvestmentRuleProductType } from '#/core/graphql/schema.generated';
import { useTranslation } from '#/core/texts/useTranslation';
import type { Visibility } from '#/designKit/popupAlert/useIsVisible';
import { ScrollViewDrawer } from '#/designKit/scrollViewDrawer/ScrollViewDrawer';
import { Spacings } from '#/designKit/theme/Spacings';
import { CreationNewInvestmentRulesView } from './CreationNewInvestmentRulesView';

type Props = { productTypesWithoutExistingActiveRules: readonly InvestmentRuleProductType[]; drawer: Visibility };

export function CreationNewInvestmentRulesModal({ drawer, ...choice }: Props) {
  const t = useTranslation();

  return (
    <ScrollViewDrawer
      title={t('investments.recurringRule.createNewPlan.modal.title')}
      isVisible={drawer.isVisible}
      onDismiss={drawer.hide}
      onBackButtonPress={drawer.hide}
    >
      <View style={styles.inset}>
        <CreationNewInvestmentRulesView {...choice} onLeave={drawer.hide} />
      </View>
    </ScrollViewDrawer>
  );
}

const styles = StyleSheet.create({ inset: { marginHorizontal: Spacings.L } });
