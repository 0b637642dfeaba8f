/*
 * Connects the benefit hooks to the tile component, so that a parent can place a finished
 * indicator without passing data. Interest and cashback share one adapter; KivPicks has its own
 * because its press handler must first be given a source.
 */
import { StyleSheet } from 'react-native';
import { useIsRewardsHub2Enabled } from '#/screens/rewards/hub/useIsRewardsHub2Enabled';
import { BenefitIndicatorComponent } from './BenefitIndicatorComponent';
import { useCashbackBenefit } from './useCashbackBenefit';
import { useInterestBenefit } from './useInterestBenefit';
import { useKivPickBenefit } from './useKivPickBenefit';

type Benefit = ReturnType<typeof useInterestBenefit | typeof useCashbackBenefit>;

/**
 * The hooks call the background `gradient`, while the tile expects `backgroundGradient`; the other
 * fields pass through unchanged.
 */
function RateIndicator({ gradient, ...benefit }: Benefit) {
  const hasRewardsHub2 = useIsRewardsHub2Enabled();
  return (
    <BenefitIndicatorComponent
      {...benefit}
      backgroundGradient={gradient}
      containerStyles={!hasRewardsHub2 && styles.centred}
    />
  );
}

export const InterestBenefitIndicator = () => <RateIndicator {...useInterestBenefit()} />;

export const CashbackBenefitIndicator = () => <RateIndicator {...useCashbackBenefit()} />;

export function KivPickBenefitIndicator() {
  // Here `onPress` is a function that returns the handler, so it is taken out of the spread and
  // called with the source.
  const { gradient, onPress, ...benefit } = useKivPickBenefit();
  return <BenefitIndicatorComponent {...benefit} backgroundGradient={gradient} onPress={onPress('DASHBOARD')} />;
}

const styles = StyleSheet.create({ centred: { alignItems: 'center' } });
