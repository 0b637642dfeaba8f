import { useState } from 'react';
import { apolloClient } from '#/core/graphql/apolloClient';
import { refetchActivitiesAndBalances } from '#/core/graphql/refetchActivitiesAndBalances';
import type { PaymentMethod } from '#/core/graphql/schema.generated';
import {
  BancassurancePaymentMethodsDocument,
  useBancassuranceSelectPaymentMethodMutation,
} from '#/domain/insurance/insurance.generated';
import { logInsuranceWarning } from '#/domain/insurance/logInsuranceWarning';

type Options = {
  paymentMethods: readonly PaymentMethod[];
  planId: string;
  productId: string;
  /** Without one, the choice is for the next purchase of the plan. */
  policyId?: string;
  /** The method that an overdue premium failed with. Choosing it again has the premium taken, and nothing else. */
  overdueMethod?: PaymentMethod;
};

export function useSelectPaymentMethod({ paymentMethods, overdueMethod, ...input }: Options) {
  const [change] = useBancassuranceSelectPaymentMethodMutation();
  const [loading, setLoading] = useState(false);
  const list = { query: BancassurancePaymentMethodsDocument, variables: { input } };

  const readAgain = () => apolloClient.query({ ...list, fetchPolicy: 'network-only' }).catch(logInsuranceWarning);

  /** Only the answer may have been lost. A method that stays the same says nothing about that. */
  async function confirmWithBank(paymentMethod: PaymentMethod, error: unknown) {
    if (paymentMethod === overdueMethod) throw error;
    const answer = await readAgain();
    if (answer?.data?.bancassurancePaymentMethods.defaultPaymentMethod !== paymentMethod) throw error;
  }

  async function save(paymentMethod: PaymentMethod) {
    const changing = change({
      variables: { input: { paymentMethod, ...input } },
      optimisticResponse: {
        bancassuranceChangePaymentMethod: {
          __typename: 'BancassurancePaymentMethodsResponse',
          paymentMethods: [...paymentMethods],
          defaultPaymentMethod: paymentMethod,
        },
      },
      update(cache, { data }) {
        const answer = data?.bancassuranceChangePaymentMethod;
        if (!answer) return;
        cache.updateQuery(list, (cached) => (cached ? { ...cached, bancassurancePaymentMethods: answer } : undefined));
      },
    });
    await changing
      .catch((error: unknown) => confirmWithBank(paymentMethod, error))
      // Policies show their method, and a failed premium is tried again with the new one.
      .finally(() => void refetchActivitiesAndBalances());
    await readAgain();
  }

  function selectPaymentMethod(paymentMethod: PaymentMethod): Promise<void> {
    setLoading(true);
    return save(paymentMethod).finally(() => setLoading(false));
  }

  return { loading, selectPaymentMethod };
}
