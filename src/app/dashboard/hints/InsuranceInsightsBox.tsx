import '#/screens/insurance/hub/notices/texts';
import { use } from 'react';
import { useTranslation } from '#/core/texts/useTranslation';
import { navigateToPolicyDetails } from '#/screens/insurance/policies/navigateToPolicyDetails';
import { HintBox } from './HintBox';
import { HintsContext } from './HintsContext';
import { policyStatusToAppStringKey, useKeyForInsightBoxAppStrings } from './policyInsight';

export function InsuranceInsightsBox() {
  const t = useTranslation();
  const { policy } = use(HintsContext);
  const texts = useKeyForInsightBoxAppStrings(policy && policyStatusToAppStringKey(policy.policyStatus));
  if (!policy || !texts) return null;

  return (
    <HintBox
      {...texts}
      type="yellow"
      buttons={[{ label: t('insurance.insightsBox.viewPolicy'), onPress: () => navigateToPolicyDetails(policy) }]}
    />
  );
}
