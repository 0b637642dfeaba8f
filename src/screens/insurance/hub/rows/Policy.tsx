import { useTranslation } from '#/core/texts/useTranslation';
import type { InsurancePolicyFieldsFragment } from '../../claims/claims.generated';
import { PolicyListItemV2 } from './PolicyListItemV2';
import { policiesResponseToPolicyListItemProps } from './policiesResponseToPolicyListItemProps';

export function Policy({ policy }: { policy: InsurancePolicyFieldsFragment }) {
  const t = useTranslation();
  return <PolicyListItemV2 {...policiesResponseToPolicyListItemProps(policy, t)} />;
}
