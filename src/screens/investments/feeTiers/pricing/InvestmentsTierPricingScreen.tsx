import '../texts';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { CenteredLoadingWheel } from '#/components/centeredLoadingWheel/CenteredLoadingWheel';
import { combineQueries } from '#/core/graphql/useQueryState';
import type { ScreenProps } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { Error as ErrorBlock } from '#/designKit/errorBlock/Error';
import { BackButtonProps } from '#/designKit/topNavBar/slots';
import { TopNavBar } from '#/designKit/topNavBar/TopNavBar';
import { findMutualFundTierDataFromId, isRankedTier, MIN_TIER_VALUE, type RankedTier } from '../tiers';
import { useInvestmentAccountTierProgress } from '../useInvestmentAccountTierProgress';
import { useInvestmentTierRequirementBenefits } from '../useInvestmentTierRequirementBenefits';
import { InvestmentsTierPricingBottomSection } from './InvestmentsTierPricingBottomSection';
import { InvestmentsTierPricingTopSection } from './InvestmentsTierPricingTopSection';

export function InvestmentsTierPricingScreen({ route }: ScreenProps<'InvestmentsTierPricing'>) {
  const t = useTranslation();
  const { bottom } = useSafeAreaInsets();
  const [chosenTier, setChosenTier] = useState<RankedTier>();
  const { data: progress, ...progressQuery } = useInvestmentAccountTierProgress();
  const tiers = useInvestmentTierRequirementBenefits();

  const ownTier = route.params?.currentTier ?? progress?.tierId;
  const tier = chosenTier ?? (isRankedTier(ownTier) ? ownTier : MIN_TIER_VALUE);
  const { isLoading, hasError, refetch } = combineQueries(progressQuery, {
    ...tiers,
    refetch: async () => void (await tiers.refetchAll()),
  });

  function renderBody() {
    if (isLoading) return <CenteredLoadingWheel />;
    if (hasError || !tiers.tierPricingRequirementsData) return <ErrorBlock onRetryPress={refetch} />;
    return (
      <ScrollView contentContainerStyle={styles.content}>
        <InvestmentsTierPricingTopSection
          tier={tier}
          onSelectTier={setChosenTier}
          progress={progress}
          requirements={tiers.tierPricingRequirementsData}
        />
        <InvestmentsTierPricingBottomSection
          tier={tier}
          benefits={tiers.tierPricingBenefitsData?.find(({ tierId }) => tierId === tier)}
          fundBenefits={findMutualFundTierDataFromId(tier, tiers.mutualFundsTierPricingBenefitsData)}
        />
        <View style={[styles.end, { height: bottom }]} />
      </ScrollView>
    );
  }

  return (
    <View style={styles.screen}>
      <TopNavBar leftComponent={BackButtonProps} centerComponent={t('investments.fee.tier.page.title')} />
      {renderBody()}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.Primary.white },
  content: { flexGrow: 1 },
  end: { backgroundColor: Colors.Primary.white },
});
