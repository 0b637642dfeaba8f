import { useTypedSelector } from '#/core/state/hooks';
import type { RootState } from '#/core/state/types';
import type { KivIconName } from '#/designKit/icon/KivIconName';
import { TopNavBar } from '#/designKit/topNavBar/TopNavBar';
import { getOnboardingJourneyConfig } from '#/domain/onboarding/journeys';

type Props = {
  canGoBack: boolean;
  onBackPress: () => void;
  leftIcon?: KivIconName;
  showProgressBar?: boolean;
  isDisabled?: boolean;
  onMorePress?: () => void;
};

function progressSelector({ onboarding: { journeyType, idDocumentType, currentState } }: RootState) {
  const { states } = getOnboardingJourneyConfig(journeyType, idDocumentType);
  return (states.indexOf(currentState) + 1) / states.length;
}

export function OnboardingNavBar({
  canGoBack,
  onBackPress,
  leftIcon = 'chevronBack',
  showProgressBar,
  isDisabled,
  onMorePress,
}: Props) {
  const progress = useTypedSelector(progressSelector);

  return (
    <TopNavBar
      leftComponent={canGoBack && { icon: leftIcon, onPress: onBackPress, isDisabled }}
      rightComponent={onMorePress && { icon: 'moreHz', onPress: onMorePress, isDisabled }}
      progress={showProgressBar ? progress : undefined}
    />
  );
}
