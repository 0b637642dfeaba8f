import '../texts';
import '#/domain/activities/detail/texts';
import { useDayjsi18n } from '#/components/calendar/useDayjsi18n';
import { formatStatementDate } from '#/components/dates/screenFormatters';
import { useTranslation } from '#/core/texts/useTranslation';
import type { KeyValueProps } from '#/designKit/keyValueField/KeyValueField';
import { InsuranceProduct } from '#/domain/insurance/insuranceConstants';
import type { InsuranceClaimFragment } from '../claims.generated';

export function useInsuranceClaimDetailsKeyValues({
  claimData,
}: {
  claimData?: InsuranceClaimFragment;
}): KeyValueProps[] {
  const t = useTranslation();
  const dates = useDayjsi18n();
  if (!claimData) return [];
  const { productType, dateOfLoss, policyNumber, policyHolderName, insuredPersonName } = claimData;

  return [
    { keyTitle: t('insurance.common.submissionDate'), value: dateOfLoss && formatStatementDate(dateOfLoss, dates) },
    { keyTitle: t('insurance.common.policyId'), value: policyNumber },
    { keyTitle: t('insurance.common.policyHolder'), value: policyHolderName, multipleLines: true },
    {
      keyTitle: t('insurance.common.beneficiary'),
      value: productType === InsuranceProduct.PERSONAL_ACCIDENT && policyHolderName,
      multipleLines: true,
    },
    {
      keyTitle: t('insurance.common.insuredPersonName'),
      value: productType === InsuranceProduct.TRAVEL && insuredPersonName,
      multipleLines: true,
    },
  ].filter(({ value }) => value);
}
