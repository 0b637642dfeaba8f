import '../texts';
import { useTranslation } from '#/core/texts/useTranslation';
import { CreateSavingSubAccountFlowType } from '#/screens/accounts/goals/CreateSavingSubAccountFlowType';
import { navigateToCreateGoal } from '#/screens/accounts/goals/navigateToCreateGoal';
import { EmptyCardBody } from '#/screens/accounts/home/modules/EmptyCardBody';
import { ErrorCard } from '#/screens/accounts/home/modules/ErrorCard';
import { ListingCard } from '#/screens/accounts/home/modules/ListingCard';
import { LoadingCard } from '#/screens/accounts/home/modules/LoadingCard';
import type { ModuleQuery } from '#/screens/accounts/home/modules/ModuleQuery';
import type { SubAccountSummaryFragment } from '#/store/deposits/accounts.generated';
import { CreateGoalView } from './CreateGoalView';
import { SubAccountList } from './SubAccountList';

type Props = ModuleQuery & { subAccounts?: readonly SubAccountSummaryFragment[]; canCreateGoal: boolean };

const createGoal = () => navigateToCreateGoal(CreateSavingSubAccountFlowType.DEFAULT);

export function GoalsModule({ subAccounts, canCreateGoal, isLoading, hasError, refetch }: Props) {
  const t = useTranslation();
  const title = t('accounts.goals.card.title');

  if (isLoading) return <LoadingCard title={title} />;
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
