/*
 * Lists the corporate actions whose status counts as past, in the reverse of the order in which
 * the query gives them. Loading, errors and the empty state are left to the list component.
 */
import '../texts';
import { useTranslation } from '#/core/texts/useTranslation';
import { PAST_STATUSES } from '../corporateActionStatuses';
import { CorporateActionList } from './CorporateActionList';
import { useCorporateActions } from './useCorporateActions';
import { VoluntaryCorporateActionHistoryItem } from './VoluntaryCorporateActionHistoryItem';

/** The latest first. */
export function InvestmentsVoluntaryCorporateActionsHistory() {
  const t = useTranslation();
  const list = useCorporateActions();

  // `reverse()` changes an array in place. It must come after `filter`, which makes a new array,
  // or it would turn round the query's own result.
  return (
    <CorporateActionList
      list={list}
      items={list.corporateActions.filter(({ status }) => PAST_STATUSES.includes(status)).reverse()}
      renderItem={(action) => <VoluntaryCorporateActionHistoryItem {...action} />}
      emptyTitle={t('investments.voluntaryCorporateActions.history.empty.title')}
      emptyDescription={t('investments.voluntaryCorporateActions.history.empty.description')}
    />
  );
}
