/*
 * Renders the goals section in one of four states: loading, failed, empty, or a list of goals. The
 * list may end in a footer for creating another goal. The empty state's button and that footer
 * share one handler, so both start the same flow.
 */
import '../texts';
import { EmptyCardBody } from '#/components/listingCard/EmptyCardBody';
import { ErrorCard } from '#/components/listingCard/ErrorCard';
import { ListingCard } from '#/components/listingCard/ListingCard';
import { useTranslation } from '#/core/texts/useTranslation';
import type { SubAccountSummaryFragment } from '#/domain/accounts/accounts.generated';
import { CreateSavingSubAccountFlowType } from '../../goals/CreateSavingSubAccountFlowType';
import { navigateToCreateGoal } from '../../goals/navigateToCreateGoal';
import { LoadingCard } from '../modules/LoadingCard';
import type { ModuleQuery } from '../modules/ModuleQuery';
import { CreateGoalView } from './CreateGoalView';
import { SubAccountList } from './SubAccountList';

/**
 * A missing subAccounts means there is no data, while an empty array means the customer has no
 * goals. canCreateGoal governs the footer under a non-empty list.
 */
type Props = ModuleQuery & { subAccounts?: readonly SubAccountSummaryFragment[]; canCreateGoal: boolean };

const createGoal = () => navigateToCreateGoal(CreateSavingSubAccountFlowType.DEFAULT);

export function GoalsModule({ subAccounts, canCreateGoal, isLoading, hasError, refetch }: Props) {
  const t = useTranslation();
  const title = t('accounts.goals.card.title');

  if (isLoading) return <LoadingCard title={title} />;
  // An empty array is truthy and passes this test, so having no goals is not shown as an error.
  if (hasError || !subAccounts) return <ErrorCard title={title} refetch={refetch} />;
  return (
    <ListingCard title={title}>
      {subAccounts.length === 0 ? (
        <EmptyCardBody
          animationType="NoGoal"
          title={t('accounts.goals.card.empty')}
          buttonProps={{ label: t('accounts.edit.createSubAccount.title'), onPress: createGoal }}
        />
      ) : (
        <>
          <SubAccountList subAccounts={subAccounts} />
          {canCreateGoal && <CreateGoalView onCreateGoal={createGoal} />}
        </>
      )}
    </ListingCard>
  );
}
