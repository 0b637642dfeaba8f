/*
 * Shows which questions are still to come, choosing the content from the onboarding position in
 * the store. The button dispatches setNextState, so the state machine and not this screen decides
 * which step follows.
 */
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { setNextState } from '#/domain/onboarding/stateMachine';
import { AnimatedContentScreenTemplate } from './AnimatedContentScreenTemplate';
import { useAnimatedContentScreen } from './useAnimatedContentScreen';

export function FewMoreSteps() {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  const content = useAnimatedContentScreen(useTypedSelector(({ onboarding }) => onboarding));

  return (
    <AnimatedContentScreenTemplate
      content={content}
      primaryBtn={{ label: t('common.cta.continue'), onPress: () => dispatch(setNextState()) }}
    />
  );
}
