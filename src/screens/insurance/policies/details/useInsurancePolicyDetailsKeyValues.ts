import './texts';
import '#/domain/activities/detail/texts';
import { formatStatementDate } from '#/components/dates/screenFormatters';
import { amountWithCurrency } from '#/components/numbers/money';
import { type TranslationFunction, useTranslation } from '#/core/texts/useTranslation';
import type { KeyValueProps } from '#/designKit/keyValueField/KeyValueField';
import { PAYMENT_METHOD_LABELS } from '../../common/payment/usePaymentMethods';
import type { PolicyDetailsFragment } from '../policies.generated';

function getPremiumBreakdownTopSection(policy: PolicyDetailsFragment, t: TranslationFunction): KeyValueProps[] {
  const { premium, paymentFrequency, paymentMethod, nextPayment } = policy;
  const price = {
    keyTitle: t(`insurance.policyDetails.premium.${paymentFrequency}`),
    value: amountWithCurrency(premium, 'HKD'),
  };
  if (!nextPayment) return [price];

  const next = { amount: amountWithCurrency(nextPayment.premium, 'HKD'), date: formatStatementDate(nextPayment.date) };
  return [
    price,
    {
      keyTitle: t('insurance.policyDetails.nextPayment'),
      value: t('insurance.policyDetails.nextPayment.value', next),
      multipleLines: true,
    },
    {
      keyTitle: t('insurance.common.paymentMethod.label'),
      value: t(PAYMENT_METHOD_LABELS[paymentMethod]),
    },
  ];
}

export function useInsurancePolicyDetailsKeyValues(policy: PolicyDetailsFragment) {
  const t = useTranslation();
  const policyRows: KeyValueProps[] = [
    { keyTitle: t('insurance.policyDetails.holder'), value: policy.policyHolderName, multipleLines: true },
    {
      keyTitle: t('insurance.policyDetails.renewal'),
      value: t(policy.isAutoRenew ? 'common.cta.yes' : 'common.cta.no'),
    },
    { keyTitle: t('insurance.policyDetails.insurer'), value: 'Ostrel' },
  ];
  return { premiumRows: getPremiumBreakdownTopSection(policy, t), policyRows };
}
