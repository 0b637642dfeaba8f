/*
 * Draws a raw policy from the server as a list row, by converting it with the current language and
 * the Hong Kong day and handing the result to PolicyListItemV2.
 */
import { useHongKongToday } from '#/components/dates/useHongKongToday';
import { useTranslation } from '#/core/texts/useTranslation';
import type { InsurancePolicyFieldsFragment } from '../../claims/claims.generated';
import { PolicyListItemV2 } from './PolicyListItemV2';
import { policiesResponseToPolicyListItemProps } from './policiesResponseToPolicyListItemProps';

export function Policy({ policy }: { policy: InsurancePolicyFieldsFragment }) {
  const t = useTranslation();
  const today = useHongKongToday();
  return <PolicyListItemV2 {...policiesResponseToPolicyListItemProps(policy, t, today)} />;
}
