import { useEffect, useState } from 'react';
import { AvailableAuthenticatorsScreen } from '#/auth/factorPages/AvailableAuthenticatorsScreen';
import { shouldShowSetPasscodeReminder } from '#/auth/selfie/devicePasscodeReminder';
import { PasscodeReminderPopupAlert } from '#/auth/selfie/PasscodeReminderPopupAlert';
import { AvailableAuthenticatorChoice } from '#/core/identity/AvailableAuthenticatorChoice';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import { chooseSecondFactor } from '../actions/secondFactor';

const RebindingSecondFactorPresentableAuthenticators: readonly AvailableAuthenticatorChoice[] = [
  AvailableAuthenticatorChoice.SmsOtp,
  AvailableAuthenticatorChoice.ADoSFace,
];

const isPresentableChoice = (choice: AvailableAuthenticatorChoice) =>
  RebindingSecondFactorPresentableAuthenticators.includes(choice);

export function SecondAvailableAuthenticatorsScreen() {
  const dispatch = useTypedDispatch();
  const choices = useTypedSelector((state) => state.rebinding.availableSecondAuthenticators);
  const [isReminderOpen, setIsReminderOpen] = useState(false);

  useEffect(() => {
    void shouldShowSetPasscodeReminder().then(setIsReminderOpen);
  }, []);

  return (
    <>
      <AvailableAuthenticatorsScreen
        authenticators={choices.filter(isPresentableChoice)}
        onSelected={(choice) => void dispatch(chooseSecondFactor(choice))}
      />
      <PasscodeReminderPopupAlert isOpen={isReminderOpen} onClose={() => setIsReminderOpen(false)} />
    </>
  );
}
