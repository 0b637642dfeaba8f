import { useNow } from '#/components/dates/useNow';
import './texts';
import { InvestmentVoluntaryCorporateActionStatus as Status } from '#/core/graphql/schema.generated';
import type { TextKey } from '#/core/texts/defineTexts';
import { useTranslation } from '#/core/texts/useTranslation';
import { type CorporateAction, getHasPastExpiryDate, getIsEditMode } from '../corporateActionStatuses';

const STATUS_LABELS: Partial<Record<Status, TextKey>> = {
  [Status.PendingSettlement]: 'investments.voluntaryCorporateActions.details.cta.pendingSettlement',
  [Status.Expired]: 'investments.voluntaryCorporateActions.details.cta.expired',
  [Status.PendingCustodian]: 'investments.voluntaryCorporateActions.details.cta.processing',
  [Status.Closed]: 'investments.voluntaryCorporateActions.details.cta.completed',
};

export function usePrimaryCtaLabel(action: CorporateAction): string {
  const t = useTranslation();
  const now = useNow(action.expiryDate);
  const statusLabel = STATUS_LABELS[action.status];
  if (statusLabel) return t(statusLabel);
  if (getIsEditMode(action)) return t('investments.voluntaryCorporateActions.details.cta.editMode');
  if (getHasPastExpiryDate(action, now)) return t('investments.voluntaryCorporateActions.details.cta.expired');
  return t('common.cta.confirm');
}
