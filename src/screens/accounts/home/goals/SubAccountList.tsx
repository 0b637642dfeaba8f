import { CurrencyCode } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { sortGoals } from '#/screens/accounts/data/getSortedAccounts';
import { useHideAccountBalance } from '#/screens/accounts/data/useHideAccountBalance';
import { convertStringToBackgroundPatternType } from '#/screens/accounts/goals/avatar/patterns';
import { DividedRows } from '#/screens/accounts/home/modules/DividedRows';
import { COMPACT_ROW } from '#/screens/accounts/pickers/COMPACT_ROW';
import { SubAccountItem } from '#/screens/accounts/pickers/SubAccountItem';
import type { SubAccountSummaryFragment } from '#/store/deposits/accounts.generated';

export function SubAccountList({ subAccounts }: { subAccounts: readonly SubAccountSummaryFragment[] }) {
  const { hasHiddenAccountBalance } = useHideAccountBalance();
  return (
    <DividedRows>
      {sortGoals(subAccounts).map((goal) => (
        <SubAccountItem
          key={goal.id}
          {...COMPACT_ROW}
          title={goal.name}
          status={goal.status}
          balance={goal.totalBalanceInHKD}
          currency={CurrencyCode.HKD}
          targetAmount={goal.targetAmount}
          goalEndDate={goal.goalEndDate}
          backgroundPattern={convertStringToBackgroundPatternType(goal.backgroundPattern)}
          avatarProps={{ accountId: goal.id, avatar: goal.avatar }}
          hasHiddenAccountBalance={hasHiddenAccountBalance}
          onPress={() => NavigationService.navigateWithParams(Routes.SavingSubAccount, { id: goal.id })}
        />
      ))}
    </DividedRows>
  );
}
