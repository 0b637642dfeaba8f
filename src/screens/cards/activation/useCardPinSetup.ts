import { useState } from 'react';
import { CARD_PIN_LENGTH } from '#/auth/authenticator/constants';
import { hasConsecutiveDigits, hasRepeatedDigits } from '#/auth/factorPages/passcodeRules';
import { useTranslation } from '#/core/texts/useTranslation';
import { type InputMessageProps, MessageTypes } from '#/designKit/codeSetupTemplate/InputMessage';
import '#/domain/payments/payees/identifier/texts';
import './texts';

export function useCardPinSetup() {
  const t = useTranslation();
  const [firstPinValue, setFirstPin] = useState('');
  const [secondPinValue, setSecondPin] = useState('');

  const isComplete = firstPinValue.length === CARD_PIN_LENGTH;
  const hasRun = hasConsecutiveDigits(firstPinValue);
  const hasRepeat = hasRepeatedDigits(firstPinValue);
  const isFirstPinValid = isComplete && !hasRun && !hasRepeat;
  const isMismatch = secondPinValue.length === CARD_PIN_LENGTH && secondPinValue !== firstPinValue;

  function judge(isBroken: boolean) {
    if (isBroken) return MessageTypes.error;
    return isComplete ? MessageTypes.success : undefined;
  }
  const rules: InputMessageProps[] = [
    { message: t('cards.pin.rule.length'), type: judge(false) },
    { message: t('cards.pin.rule.consecutiveness'), type: judge(hasRun) },
    { message: t('cards.pin.rule.duplication'), type: judge(hasRepeat) },
  ];
  const repeatMessage = hasRepeat ? t('cards.pin.validation.duplication') : undefined;

  return {
    firstPinValue,
    secondPinValue,
    firstPinErrorMessage: hasRun ? t('cards.pin.validation.consecutiveness') : repeatMessage,
    secondPinErrorMessage: isMismatch ? t('cards.pin.validation.mismatch') : undefined,
    isFirstPinValid,
    isPinValid: isFirstPinValid && secondPinValue === firstPinValue,
    rules,
    onFirstPinChange(pin: string) {
      setFirstPin(pin);
      setSecondPin('');
    },
    onSecondPinChange: setSecondPin,
  };
}
