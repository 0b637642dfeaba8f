import { useState } from 'react';
import { invalidateCacheAndRefetchQueries } from '#/core/graphql/apolloClient';
import type { Submission } from '#/core/submission/Submission';
import { type SubmissionState, useSubmission } from '#/core/submission/useSubmission';
import { logInsuranceWarning } from '#/domain/insurance/logInsuranceWarning';
import type { PurchasedPolicy } from './definePolicySubmission';

/** The customer can put these right without leaving the confirmation. */
const MENDABLE_REASONS = ['INSUFFICIENT_FUNDS', 'CREDIT_ON_HOLD', 'PRICE_CHANGED', 'PAYMENT_METHOD_NOT_OFFERED'];

type Options = {
  /** Hides the confirmation, without the event of a cancellation. */
  hideConfirmation: () => void;
  /** Asks for the quote again. */
  onPriceChanged?: () => unknown;
};

/** The screen stands in a `PurchaseFrame`, and draws `InsurancePurchaseDrawers`. */
export function usePolicyPurchase<Order>(
  definition: Submission<Order, PurchasedPolicy>,
  { hideConfirmation, onPriceChanged }: Options,
) {
  const [policy, setPolicy] = useState<PurchasedPolicy>();
  const [premium, setPremium] = useState<number>();
  const [refusal, setRefusal] = useState<{ reason: string; isMendable: boolean }>();

  const submission = useSubmission(definition, {
    onDone(bought) {
      hideConfirmation();
      setPolicy(bought);
    },
    onRefused({ additionalData }) {
      const reason = String(additionalData?.reason);
      const isMendable = MENDABLE_REASONS.includes(reason);
      if (!isMendable) hideConfirmation();
      setRefusal({ reason, isMendable });
      if (reason === 'PAYMENT_METHOD_NOT_OFFERED') invalidateCacheAndRefetchQueries(['bancassurancePaymentMethods']);
      if (reason === 'PRICE_CHANGED') Promise.resolve(onPriceChanged?.()).catch(logInsuranceWarning);
    },
  });

  return {
    submission,
    policy,
    /** As the customer confirmed it, whatever the quote has become since. */
    premium,
    refusal,
    dismissRefusal: () => setRefusal(undefined),
    submit(order: Order, confirmedPremium: number) {
      setRefusal(undefined);
      setPremium(confirmedPremium);
      submission.submit(order);
    },
  };
}

export type PolicyPurchase = Omit<ReturnType<typeof usePolicyPurchase<unknown>>, 'submit' | 'submission'> & {
  submission: SubmissionState;
};
