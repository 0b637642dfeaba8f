import { AnimatedContentScreenTemplate } from './AnimatedContentScreenTemplate';
import { setNextState } from '#/store/onboarding/stateMachine';
import { useAnimatedContentScreen } from './useAnimatedContentScreen';
import { useTranslation } from '#/core/texts/useTranslation';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';

export function FewMoreSteps() {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  const content = useAnimatedContentScreen(useTypedSelector(({ onboarding }) => onboarding));

  return (
    <AnimatedContentScreenTemplate
      content={content}
      primaryBtn={{ label: t('common.continue'), onPress: () => dispatch(setNextState()) }}
    />
  );
}
