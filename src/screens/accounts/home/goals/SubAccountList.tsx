/*
 * Lists the customer's goals in the order that sortGoals gives, one compact row each. Every
 * balance is shown in Hong Kong dollars, and a press opens the goal by its id. The hide-balance
 * setting is read once here and handed to each row, so all rows switch together.
 */
import { COMPACT_ROW } from '#/components/listingCard/COMPACT_ROW';
import { DividedRows } from '#/components/listingCard/DividedRows';
import { CurrencyCode } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import type { SubAccountSummaryFragment } from '#/domain/accounts/accounts.generated';
import { convertStringToBackgroundPatternType } from '#/domain/accounts/avatar/patterns';
import { sortGoals } from '#/domain/accounts/data/getSortedAccounts';
import { useHideAccountBalance } from '#/domain/accounts/data/useHideAccountBalance';
import { SubAccountItem } from '#/domain/accounts/pickers/SubAccountItem';

/**
 * COMPACT_ROW is spread before the other props, so a prop named after it wins if both set the same
 * one. The goal's id serves as row key, avatar account and navigation parameter, which keeps a row
 * tied to its goal when the order changes.
 */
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
