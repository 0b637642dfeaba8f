/*
 * Leads the customer through changing the passcode: enter the current one, choose a new one, then
 * see a confirmation. The step on show follows from two pieces of state, the current passcode held
 * in memory and the done flag. The new passcode goes to changePasscode, whose outcome either ends
 * the flow or returns to the first step with a message.
 */
import '../texts';
import { useState } from 'react';
import { PASSCODE_LENGTH } from '#/auth/authenticator/constants';
import { NewPasscodeScreen } from '#/auth/factorPages/NewPasscodeScreen';
import { useCodeEntry } from '#/auth/factorPages/useCodeEntry';
import { useNewPasscodeOutcome } from '#/auth/factorPages/useNewPasscodeOutcome';
import { NavigationService } from '#/core/navigation/NavigationService';
import { useBackHandler } from '#/core/navigation/useBackHandler';
import { useTranslation } from '#/core/texts/useTranslation';
import { ConfirmationTemplate } from '#/designKit/confirmationTemplate/ConfirmationTemplate';
import { PasscodeInput } from '#/designKit/numericInput/PasscodeInput';
import { BackButtonProps } from '#/designKit/topNavBar/slots';
import { TopNavBar } from '#/designKit/topNavBar/TopNavBar';
import { UserInputTemplate } from '#/designKit/userInputTemplate/UserInputTemplate';
import { changePasscode } from './changePasscode';

export function ChangePasswordFlowScreen() {
  const t = useTranslation();
  const doneDescription = useNewPasscodeOutcome(t('settings.changePasscode.done.description'));
  // Undefined means that the current passcode is still to be asked for; a value moves on to the
  // new one.
  const [current, setCurrent] = useState<string>();
  const [problem, setProblem] = useState<string>();
  const [isDone, setIsDone] = useState(false);
  const [isSending, setIsSending] = useState(false);
  // Active only while a change is being sent, the same time in which the top bar's back button is
  // disabled.
  useBackHandler({ isDisabled: !isSending });

  async function submit(old: string, next: string) {
    setIsSending(true);
    // Runs on failure as well, so the buttons come back and the entered passcode is dropped.
    // Clearing it also returns to the first step, where a problem can be shown.
    const outcome = await changePasscode(old, next).finally(() => {
      setIsSending(false);
      setCurrent(undefined);
    });
    // Has to come before the lines below: 'unknown' is a non-empty string and would otherwise pass
    // as a success.
    if (outcome.isChanged === 'unknown') return setProblem(t('settings.changePasscode.unanswered'));
    setIsDone(outcome.isChanged);
    if (outcome.isChanged) return;
    const { triesLeft } = outcome;
    // With 2 tries left the message counts them; with 0 it says that the passcode is locked.
    setProblem(
      triesLeft > 0 ? t('settings.changePasscode.wrong', { count: triesLeft }) : t('settings.changePasscode.locked'),
    );
  }

  async function takeCurrent(passcode: string) {
    // Removes the message of the previous attempt, so it can't reappear with the next one.
    setProblem(undefined);
    setCurrent(passcode);
  }

  if (isDone) {
    return (
      <ConfirmationTemplate
        headerDisplay={{
          iconName: 'tick',
          title: t('settings.changePasscode.done.title'),
          description: doneDescription,
        }}
        primaryBtn={{ label: t('common.cta.done'), onPress: NavigationService.goBack }}
      />
    );
  }

  return (
    <>
      <TopNavBar
        centerComponent={t('settings.menu.changePasscode')}
        leftComponent={{ ...BackButtonProps, isDisabled: isSending }}
      />
      {current === undefined ? (
        <CurrentPasscode problem={problem} onEntered={takeCurrent} />
      ) : (
        <NewPasscodeScreen onSubmit={(next) => submit(current, next)} />
      )}
    </>
  );
}

/**
 * Collects the current passcode and hands it to onEntered. The problem shows only while the field
 * is empty and disappears with the first digit typed.
 */
function CurrentPasscode({ problem, onEntered }: { problem?: string; onEntered: (passcode: string) => Promise<void> }) {
  const t = useTranslation();
  const entry = useCodeEntry(onEntered);

  return (
    <UserInputTemplate
      title={t('settings.changePasscode.current.title')}
      description={t('settings.changePasscode.current.description')}
    >
      <PasscodeInput
        {...entry}
        label={t('settings.changePasscode.current.label')}
        length={PASSCODE_LENGTH}
        errorMessage={entry.value ? undefined : problem}
      />
    </UserInputTemplate>
  );
}
