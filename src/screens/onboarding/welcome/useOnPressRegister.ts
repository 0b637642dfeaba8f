import { useState } from 'react';
import type { OnboardingJourneyType } from '#/core/graphql/schema.generated';
import { useTypedDispatch } from '#/core/state/hooks';
import type { AppThunk } from '#/core/state/types';
import { useTranslation } from '#/core/texts/useTranslation';

const loadActions = () => import('./startOnboarding');

/** The code of the sign-up arrives with the press, whose button shows the wait. */
export function useOnPressRegister() {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  const [reminder, setReminder] = useState<{ isVisible: boolean; journeyType?: OnboardingJourneyType }>();

  const startOnboarding = async (journeyType = reminder?.journeyType) =>
    dispatch((await loadActions()).startOnboarding(journeyType));

  const onPressRegister =
    (journeyType?: OnboardingJourneyType): AppThunk<Promise<void>> =>
    async () => {
      const actions = await loadActions();
      if (await dispatch(actions.prepareRegistration(journeyType, t))) dispatch(actions.startOnboarding(journeyType));
      else setReminder({ isVisible: true, journeyType });
    };

  return {
    /** Undefined until the reminder is first needed. */
    isPasscodeReminderVisible: reminder?.isVisible,
    closePasscodeReminder: () => setReminder({ ...reminder, isVisible: false }),
    startOnboarding,
    onPressRegister,
  };
}
