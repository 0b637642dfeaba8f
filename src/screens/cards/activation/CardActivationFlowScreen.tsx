import { useState } from 'react';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes, type ScreenProps } from '#/core/navigation/routes';
import { useBackHandler } from '#/core/navigation/useBackHandler';
import { useRunInFront } from '#/core/navigation/useRunInFront';
import { rememberOwner } from '#/core/state/flow/flowOwners';
import { useOwnFlow } from '#/core/state/flow/useOwnFlow';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { BackButtonProps } from '#/designKit/topNavBar/slots';
import {
  approximateCardActivationStepOrder,
  CardActivationSteps,
  TransitionTypes,
} from '#/domain/cards/activation/activationFlow';
import { popActivationStepHistory, resetFlow } from '#/domain/cards/cardsSlice';
import { useCardErrorAlert } from '#/domain/cards/data/useCardErrorAlert';
import { CardPage } from '../CardPage';
import { CardPin } from './CardPin';
import { ManualActivation } from './ManualActivation';
import { moveToNextStep } from './moveToNextStep';
import { useActivateCard } from './useActivateCard';
import { useVerifyActivationCode } from './useVerifyActivationCode';
import '../texts';
import './texts';

export function CardActivationFlowScreen({ route }: ScreenProps<'CardActivation'>) {
  const { cardId, sourceScreen } = route.params;
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  const step = useTypedSelector((state) => state.cards.activationFlowState.currentStep);
  const runInFront = useRunInFront();
  const { errorAlert, report } = useCardErrorAlert();
  const { isLoading: isVerifying, verifyActivationCode } = useVerifyActivationCode();
  const [{ isLoading }, { activateCard }] = useActivateCard();
  const [checked, setChecked] = useState<{ code: string; isRight: boolean }>();
  const activationCode = step === CardActivationSteps.PIN_SET && checked?.isRight ? checked.code : undefined;

  useOwnFlow('cards.activationFlowState', resetFlow);

  function goBack() {
    if (isLoading) return;
    if (activationCode) dispatch(popActivationStepHistory());
    else NavigationService.goBack();
  }
  useBackHandler({ backHandler: goBack, isDisabled: !activationCode });

  async function checkCode(code: string) {
    const isStillOwn = dispatch(rememberOwner('cards.activationFlowState'));
    const isRight = await verifyActivationCode({ input: { cardId, activationCode: code } });
    setChecked({ code, isRight });
    if (isRight && isStillOwn()) dispatch(moveToNextStep(TransitionTypes.OK));
  }

  const showSuccess = () => runInFront(() => NavigationService.replace(Routes.CardActivationSuccess, { sourceScreen }));

  return (
    <CardPage
      isForm
      title={t('cards.activation.title')}
      leftComponent={{ ...BackButtonProps, onPress: goBack, isDisabled: isLoading }}
      progress={(approximateCardActivationStepOrder.indexOf(step) + 1) / approximateCardActivationStepOrder.length}
    >
      {activationCode ? (
        <CardPin
          title={t('cards.activation.pin.title')}
          description={t('cards.activation.pin.description')}
          nextButtonLabel={t('cards.activate')}
          isLoading={isLoading}
          onButtonPressed={(pin) => activateCard({ cardId, pin, activationCode }).then(showSuccess, report)}
        />
      ) : (
        <ManualActivation
          isLoading={isVerifying}
          refusedCode={checked?.isRight ? undefined : checked?.code}
          onSubmit={(code) => checkCode(code).catch(report)}
        />
      )}
      {errorAlert}
    </CardPage>
  );
}
