import { Journey, Squad } from '#/core/log/logTags';
import { useDynamicTranslation } from '#/core/texts/useDynamicTranslation';
import { PaymentFeatureLockSteps, zuzuvOvuvCheckboxSteps } from './paymentFeatureLockSlice';
import '../texts';

export type ZuzuvOvuvStep = { step: PaymentFeatureLockSteps; checkboxKey: string; titleKey: string };

const LOOK_UP = {
  fallback: '',
  squad: Squad.FX_AND_DEPOSITS,
  journey: Journey.DEPOSIT_BALANCE,
  logNamespace: 'useZuzuvOvuvProgress',
};

/** A statement that the editors have emptied takes its step away. */
export function useZuzuvOvuvProgress() {
  const translate = useDynamicTranslation();
  const checkboxStepDetails: ZuzuvOvuvStep[] = zuzuvOvuvCheckboxSteps
    .map((step, index) => ({
      step,
      checkboxKey: `settings.paymentFeature.zuzuvOvuv.checkboxes.${index + 1}`,
      titleKey: `settings.paymentFeature.zuzuvOvuv.checkboxes.title.${index + 1}`,
    }))
    .filter(({ checkboxKey }) => translate(checkboxKey, LOOK_UP).trim());

  const progressOrder = [...checkboxStepDetails.map(({ step }) => step), PaymentFeatureLockSteps.MONEY_SAFE_LOCK_FUNDS];
  return { checkboxStepDetails, progressOrder };
}
