/*
 * Explains how tiers are reached and what they bring, under two tabs. One hook supplies the data
 * of both, and the chosen tab only decides which table renderTables draws from it. The title,
 * introduction, tabs and disclaimer stay on the screen while the part between them loads or fails.
 */
import '../texts';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { CenteredLoadingWheel } from '#/components/centeredLoadingWheel/CenteredLoadingWheel';
import { commonTabOptionConfig, TapToggle } from '#/components/toggle/TapToggle';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { Error as ErrorBlock } from '#/designKit/errorBlock/Error';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { BackButtonProps } from '#/designKit/topNavBar/slots';
import { TopNavBar } from '#/designKit/topNavBar/TopNavBar';
import { TierCriteriaTypes } from '../tiers';
import { useInvestmentTierRequirementBenefits } from '../useInvestmentTierRequirementBenefits';
import { BenefitsTable } from './BenefitsTable';
import { CriteriaTable } from './CriteriaTable';
import { HeaderSection } from './HeaderSection';
import { TierCriteriaSeparator } from './TierCriteriaSeparator';

/**
 * Serves as the type of both the state and the toggle's keys, so a tap can only set a tab that
 * renderTables knows.
 */
type InfoTab = 'criteria' | 'benefits';

export function InvestmentsTierPricingInfoScreen() {
  const t = useTranslation();
  const { bottom } = useSafeAreaInsets();
  const [tab, setTab] = useState<InfoTab>('criteria');
  const tiers = useInvestmentTierRequirementBenefits();
  const requirements = tiers.tierPricingRequirementsData;

  // The order of the checks matters. Requirements may also be absent while they load, so testing
  // for them first would show an error during a normal start. Past both checks they are known to
  // exist, which the criteria tables rely on.
  function renderTables() {
    if (tiers.isLoading) return <CenteredLoadingWheel />;
    // Requirements that are absent without an error count as a failure too, and for both tabs, as
    // this comes before the choice of tab.
    if (tiers.hasError || !requirements) return <ErrorBlock imageSize="MODULE" onRetryPress={tiers.refetchAll} />;
    // Benefits that are absent do not stop the table: from an empty list it still draws the tiers,
    // with blank trading fees.
    if (tab === 'benefits') {
      return (
        <BenefitsTable
          benefits={tiers.tierPricingBenefitsData ?? []}
          fundBenefits={tiers.mutualFundsTierPricingBenefitsData}
        />
      );
    }
    // Both tables get the same list, and each picks its own field from it by its criterion.
    return (
      <>
        <CriteriaTable criterion={TierCriteriaTypes.TRANSACTION_VOLUME} requirements={requirements} />
        <TierCriteriaSeparator />
        <CriteriaTable criterion={TierCriteriaTypes.AUM_HOLDINGS} requirements={requirements} />
      </>
    );
  }

  // The bottom inset goes into the scrolled content, not around the scroll view. Content can thus
  // pass beneath the system's bar while the disclaimer still ends above it: an inset of 34 gives
  // 34 + Spacings.XL, in place of the general padding on that side.
  return (
    <View style={styles.screen}>
      <TopNavBar leftComponent={BackButtonProps} centerComponent={t('investments.fee.tier.learnMore.page.title')} />
      <ScrollView contentContainerStyle={[styles.content, { paddingBottom: bottom + Spacings.XL }]}>
        <HeaderSection headerContent={t('investments.fee.tier.learnMore.page.header')} />
        <TapToggle<InfoTab>
          options={[
            { key: 'criteria', label: t('investments.fee.tier.learnMore.page.tab.criteria'), ...commonTabOptionConfig },
            { key: 'benefits', label: t('investments.fee.tier.learnMore.page.tab.benefits'), ...commonTabOptionConfig },
          ]}
          selectedKey={tab}
          onPressTap={setTab}
        />
        {renderTables()}
        <Text type="Label2LightGrey700" textAlign="center">
          {t('investments.fee.tier.learnMore.page.disclaimer')}
        </Text>
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.Primary.white },
  content: { gap: Spacings.L, padding: Spacings.L },
});
