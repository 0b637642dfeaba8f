/*
 * Lists the corporate actions whose status is not among the past ones, each with the date to
 * choose by. It runs the shared query and leaves loading, errors and the empty state to the list
 * component.
 */
import '../texts';
import { useTranslation } from '#/core/texts/useTranslation';
import { PAST_STATUSES } from '../corporateActionStatuses';
import { CorporateActionList } from './CorporateActionList';
import { useCorporateActions } from './useCorporateActions';
import { VoluntaryCorporateActionActiveItem } from './VoluntaryCorporateActionActiveItem';

export function InvestmentsVoluntaryCorporateActionsElection() {
  const t = useTranslation();
  const list = useCorporateActions();

  // The filter is the exact complement of the one in the history list, so an action from the query
  // shows in one of the two and not in both. The order of the query is kept.
  return (
    <CorporateActionList
      list={list}
      items={list.corporateActions.filter(({ status }) => !PAST_STATUSES.includes(status))}
      renderItem={(action) => <VoluntaryCorporateActionActiveItem {...action} />}
      emptyTitle={t('investments.voluntaryCorporateActions.election.empty.title')}
      emptyDescription={t('investments.voluntaryCorporateActions.election.empty.description')}
    />
  );
}
