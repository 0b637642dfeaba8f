import '#/domain/orders/texts';
import './texts';
import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { EventTaggingAttributeName } from '#/core/analytics/EventTaggingAttributeName';
import { Tagger } from '#/core/analytics/Tagger';
import { useErrorAlert } from '#/core/errors/useErrorAlert';
import { apolloClient } from '#/core/graphql/apolloClient';
import { refetchActivitiesAndBalances } from '#/core/graphql/refetchActivitiesAndBalances';
import { NavigationService } from '#/core/navigation/NavigationService';
import { NavigationAnimation } from '#/core/navigation/navigationAnimation';
import { Routes } from '#/core/navigation/routes';
import { done, type Submission } from '#/core/submission/Submission';
import { useSubmission } from '#/core/submission/useSubmission';
import { useTranslation } from '#/core/texts/useTranslation';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { BancassurancePolicyListDocument } from '#/domain/insurance/insurance.generated';
import { hasStatusIn, InsuranceProduct, toInsuranceProduct } from '#/domain/insurance/insuranceConstants';
import { PolicyStatus } from '#/domain/insurance/insuranceEnums';
import { generalInsuranceTagging, InsuranceGeneralMoEnageEventNames } from '../../common/insuranceTaggings';
import { getPolicyAttributes } from '../getPolicyAttributes';
import { CancelInsurancePolicyDocument, type PolicyDetailsFragment } from '../policies.generated';
import type { CancellationAnswer } from './questionnaire/formatAndValidateResponse';

type Order = { policyId: string; reviewedRefund: boolean } & Partial<CancellationAnswer>;

const isCancelled = hasStatusIn([
  PolicyStatus.IN_FORCE_CANCELING,
  PolicyStatus.CANCELED,
  PolicyStatus.CANCELED_FROM_INCEPTION,
]);

export const cancelPolicy: Submission<Order, string> = {
  name: 'CancelInsurancePolicy',
  title: 'order.cancelPolicy',
  tellsApart: {
    policyId: true,
    reviewedRefund: false,
    questionnaireAnswerId: false,
    questionnaireAnswerText: false,
    questionnaireAnswerFreeText: false,
  },
  isDoneOnce: true,
  async send(order, requestId) {
    const { data } = await apolloClient.mutate({
      mutation: CancelInsurancePolicyDocument,
      variables: { input: { ...order, requestId } },
    });
    return data?.cancelInsurancePolicy && done(order.policyId);
  },
  async find({ order }) {
    const { data } = await apolloClient.query({ query: BancassurancePolicyListDocument, fetchPolicy: 'no-cache' });
    const policy = data?.customer?.bancassurancePolicies.policies.find(({ policyId }) => policyId === order.policyId);
    return isCancelled(policy) ? done(order.policyId) : undefined;
  },
  refresh: refetchActivitiesAndBalances,
};

const { INITIATE_POLICY_CANCELLATION_GEIN, EXIT_POLICY_CANCELLATION_GEIN } = InsuranceGeneralMoEnageEventNames;

export function usePolicyCancellation(policy: PolicyDetailsFragment | undefined) {
  const t = useTranslation();
  const isFocused = useIsFocused();
  const confirmation = useIsVisible();
  const success = useIsVisible();
  const [answer, setAnswer] = useState<CancellationAnswer>();
  const [refund, setRefund] = useState(0);
  const { errorAlert, openErrorAlert } = useErrorAlert();
  const product = toInsuranceProduct(policy?.productId) ?? InsuranceProduct.PERSONAL_ACCIDENT;
  const attributes = getPolicyAttributes(product, policy?.planId);

  const submission = useSubmission(cancelPolicy, {
    onDone() {
      confirmation.hide();
      success.show();
    },
    onRefused({ additionalData }) {
      confirmation.hide();
      const reason = additionalData?.reason === 'NOT_REFUNDED' ? 'notRefunded' : 'refused';
      openErrorAlert({
        title: t(`insurance.cancelPolicy.${reason}.title`),
        description: t(`insurance.cancelPolicy.${reason}.description`),
        primaryButton: { label: t('common.cta.ok') },
      });
    },
  });

  function askForReason() {
    NavigationService.navigateWithParams(Routes.InsuranceCancellationQuestionnaireScreen, {
      navAnimation: NavigationAnimation.FromBottom,
      product,
      planId: policy?.planId,
      onSubmit(given) {
        setAnswer(given);
        confirmation.show();
      },
    });
  }

  function keepPolicy() {
    if (submission.isSubmitting) return;
    confirmation.hide();
    Tagger.track(generalInsuranceTagging[EXIT_POLICY_CANCELLATION_GEIN], {
      ...attributes,
      [EventTaggingAttributeName.CancellationReason]: answer?.questionnaireAnswerId ?? '',
    });
  }

  return {
    submission,
    success,
    /** What the cancelled policy has given back. */
    refund,
    errorAlert,
    // The confirmation waits for the questionnaire to close.
    isConfirming: confirmation.isVisible && isFocused && !submission.page,
    trackStart: () => Tagger.track(generalInsuranceTagging[INITIATE_POLICY_CANCELLATION_GEIN], attributes),
    askForReason,
    showConfirmation: confirmation.show,
    keepPolicy,
    confirm() {
      if (!policy) return;
      setRefund(policy.refundWhenCancelled);
      submission.submit({ policyId: policy.policyId, reviewedRefund: policy.isRefundedWhenCancelled, ...answer });
    },
  };
}

export type PolicyCancellation = ReturnType<typeof usePolicyCancellation>;
