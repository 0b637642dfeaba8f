import { CARD_PIN_LENGTH } from '#/auth/authenticator/constants';
import { useTranslation } from '#/core/texts/useTranslation';
import { CodeSetupTemplate } from '#/designKit/codeSetupTemplate/CodeSetupTemplate';
import { useCardPinSetup } from './useCardPinSetup';
import './texts';

type Props = {
  title: string;
  description: string;
  nextButtonLabel: string;
  onButtonPressed?: (pin: string) => void;
  isLoading?: boolean;
};

export function CardPin({ title, description, nextButtonLabel, onButtonPressed, isLoading = false }: Props) {
  const t = useTranslation();
  const setup = useCardPinSetup();
  const canSubmit = setup.isPinValid && !isLoading;

  return (
    <CodeSetupTemplate
      title={title}
      description={description}
      submitButtonLabel={nextButtonLabel}
      firstInputLabel={t('cards.pin.set.enter')}
      secondInputLabel={t('cards.pin.set.reEnter')}
      inputLength={CARD_PIN_LENGTH}
      keyboardType="number-pad"
      autofocus
      firstInputValue={setup.firstPinValue}
      secondInputValue={setup.secondPinValue}
      onFirstInputChange={setup.onFirstPinChange}
      onSecondInputChange={setup.onSecondPinChange}
      firstInputErrorMessage={setup.firstPinErrorMessage}
      secondInputErrorMessage={setup.secondPinErrorMessage}
      rules={setup.rules}
      isFirstInputValid={setup.isFirstPinValid}
      isCodeValid={setup.isPinValid}
      isLoading={isLoading}
      isSubmitButtonDisabled={!canSubmit}
      onSubmit={() => canSubmit && onButtonPressed?.(setup.firstPinValue)}
    />
  );
}
