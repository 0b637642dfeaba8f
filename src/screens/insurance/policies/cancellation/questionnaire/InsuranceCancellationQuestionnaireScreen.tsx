import { useEffect, useRef } from 'react';
import { Tagger } from '#/core/analytics/Tagger';
import { NavigationService } from '#/core/navigation/NavigationService';
import type { ScreenProps } from '#/core/navigation/routes';
import { Plan } from '#/domain/insurance/insuranceConstants';
import { generalInsuranceTagging, InsuranceGeneralMoEnageEventNames } from '../../../common/insuranceTaggings';
import { getPolicyAttributes } from '../../getPolicyAttributes';
import type { CancellationAnswer } from './formatAndValidateResponse';
import { PolicyCancellationSurvey } from './PolicyCancellationSurvey';

export function InsuranceCancellationQuestionnaireScreen({
  route,
}: ScreenProps<'InsuranceCancellationQuestionnaireScreen'>) {
  const { product, planId = Plan.B1, onSubmit } = route.params;
  const isOrphaned = !onSubmit;
  const hasLeft = useRef(false);

  useEffect(() => {
    if (isOrphaned) NavigationService.goBack();
  }, [isOrphaned]);

  function onPressConfirm(answer: CancellationAnswer) {
    if (hasLeft.current) return;
    hasLeft.current = true;
    onSubmit?.(answer);
    NavigationService.goBack();
  }

  function onNavigateBack() {
    if (hasLeft.current) return;
    hasLeft.current = true;
    NavigationService.goBack();
    const exit = generalInsuranceTagging[InsuranceGeneralMoEnageEventNames.EXIT_POLICY_CANCELLATION_GEIN];
    Tagger.track(exit, getPolicyAttributes(product, planId));
  }

  return <PolicyCancellationSurvey product={product} onPressConfirm={onPressConfirm} onNavigateBack={onNavigateBack} />;
}
