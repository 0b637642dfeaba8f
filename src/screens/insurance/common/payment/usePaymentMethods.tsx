/*
 * Reads the payment methods of a plan and turns them into options for a picker. The query answer
 * feeds two helpers: one settles on a default method, the other builds translated options with
 * icons. The default is then copied into local state, which a caller may change without saving
 * anything.
 */
import '../texts';
import { useEffect, useState } from 'react';
import { PaymentMethod } from '#/core/graphql/schema.generated';
import { useTranslation } from '#/core/texts/useTranslation';
import { Icon } from '#/designKit/icon/Icon';
import { useBancassurancePaymentMethodsQuery } from '#/domain/insurance/insurance.generated';
import { PRODUCT_ID } from '#/domain/insurance/insuranceConstants';

type Methods = { paymentMethods?: readonly PaymentMethod[] | null; defaultPaymentMethod?: PaymentMethod | null };

export const PAYMENT_METHOD_LABELS = {
  [PaymentMethod.Credit]: 'insurance.common.paymentOption.credit',
  [PaymentMethod.Cash]: 'insurance.common.paymentOption.cash',
} as const;

/**
 * Options appear in this order, whatever the order of the answer. A method without an entry here
 * is left out.
 */
const OPTIONS = [
  { method: PaymentMethod.Credit, icon: 'credit' },
  { method: PaymentMethod.Cash, icon: 'atmCashWithdrawal' },
] as const;

/**
 * A given default wins, even if the list lacks it. Without one, Credit is taken when listed, so
 * [Cash, Credit] gives Credit; a null or empty list gives Cash.
 */
export const useDefaultPaymentMethod = ({ paymentMethods, defaultPaymentMethod }: Methods): PaymentMethod =>
  defaultPaymentMethod ?? (paymentMethods?.includes(PaymentMethod.Credit) ? PaymentMethod.Credit : PaymentMethod.Cash);

export function usePaymentOptions(paymentMethods: readonly PaymentMethod[]) {
  const t = useTranslation();
  return OPTIONS.filter(({ method }) => paymentMethods.includes(method)).map(({ method, icon }) => ({
    key: method,
    value: method,
    label: t(PAYMENT_METHOD_LABELS[method]),
    iconComponent: <Icon name={icon} size={24} mr="SM" />,
  }));
}

export function usePaymentMethods(planId: string, productId: string = PRODUCT_ID, policyId?: string) {
  const { data, loading, error, refetch } = useBancassurancePaymentMethodsQuery({
    variables: { input: { planId, productId, policyId } },
    fetchPolicy: 'cache-and-network',
  });
  const answer = data?.bancassurancePaymentMethods;
  // Before an answer arrives the empty object makes this Cash, while paymentOptions is still
  // empty.
  const defaultPaymentMethod = useDefaultPaymentMethod(answer ?? {});
  const paymentOptions = usePaymentOptions(answer?.paymentMethods ?? []);

  const [preferredPaymentOption, setPreferredPaymentOption] = useState<PaymentMethod>();
  // Runs again only when the default itself changes, so a refetch that brings the same default
  // leaves a local choice standing. On the first render the preferred option is still undefined.
  useEffect(() => setPreferredPaymentOption(defaultPaymentMethod), [defaultPaymentMethod]);

  return {
    data: { preferredPaymentOption, paymentOptions, defaultPaymentMethod },
    setPreferredPaymentOption,
    isLoading: loading,
    error,
    refetch,
  };
}
