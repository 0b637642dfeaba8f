/*
 * Asks whether the customer has experience in trading virtual assets, saves the answer and pops
 * back to the details screen. The button stays disabled until one of the two answers is chosen. A
 * failed save shows an alert and keeps the choice, so it can be sent again.
 */
import './texts';
import { useState } from 'react';
import { ErrorService } from '#/core/errors/ErrorService';
import { useErrorAlert } from '#/core/errors/useErrorAlert';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes, type ScreenProps } from '#/core/navigation/routes';
import { useRunInFront } from '#/core/navigation/useRunInFront';
import { useTranslation } from '#/core/texts/useTranslation';
import { InsightsBox } from '#/designKit/insightsBox/InsightsBox';
import { BackButtonProps } from '#/designKit/topNavBar/slots';
import { TopNavBar } from '#/designKit/topNavBar/TopNavBar';
import { UserInputTemplate } from '#/designKit/userInputTemplate/UserInputTemplate';
import { useSaveVaTradingExperienceMutation } from '#/domain/investments/virtualAssets/virtualAssets.generated';
import {
  VATradingExperienceInputView,
  type VaTradingExperienceState,
} from '../../profile/inputs/VATradingExperienceInputView';

/** Asks an older customer once, and goes back to the asset, whose checks then know the answer. */
export function InvestmentsVATradingExperienceScreen({ route }: ScreenProps<'InvestmentsVATradingExperienceScreen'>) {
  const t = useTranslation();
  // Null means not answered yet, while `false` is a full answer: it is saved just as `true` is,
  // and also brings up the notice under the input. Tests for an answer therefore compare with null
  // and don't rely on truthiness.
  const [hasExperience, setHasExperience] = useState<VaTradingExperienceState>(null);
  const [save, { loading }] = useSaveVaTradingExperienceMutation();
  const { errorAlert, openErrorAlert } = useErrorAlert();
  const runInFront = useRunInFront();

  async function next() {
    // Besides stopping a press without an answer, this narrows the state to a boolean, as the
    // mutation's input needs.
    if (hasExperience === null) return;
    try {
      await save({ variables: { input: { hasExperience } } });
      // Runs only after the save has succeeded, since the details screen is to find the answer in
      // place. The original params go along, so it is still about the same asset.
      runInFront(() => NavigationService.popTo(Routes.InvestmentsVADetailsScreen, route.params));
    } catch (error) {
      openErrorAlert({ errorCodeToTranslate: ErrorService.getErrorCode(error) });
    }
  }

  return (
    <>
      <TopNavBar leftComponent={BackButtonProps} />
      <UserInputTemplate
        title={t('investments.va.tradingExperience.title')}
        description={t('investments.va.tradingExperience.description')}
        primaryBtn={{
          label: t('common.cta.continue'),
          isDisabled: hasExperience === null,
          isLoading: loading,
          onPress: () => void next(),
        }}
      >
        <VATradingExperienceInputView
          aria-label={t('investments.va.tradingExperience.title')}
          value={hasExperience}
          onChange={setHasExperience}
        />
        <InsightsBox isVisible={hasExperience === false} description={t('investments.va.onboard.age.refused')} />
      </UserInputTemplate>
      {errorAlert}
    </>
  );
}
