/*
 * Shows the customer's first few saving goals in sorted order, each leading to its own screen. The
 * section disappears when there are no goals, and its header carries the full count only when some
 * are left out.
 */
import { CurrencyCode } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { sortGoals } from '#/screens/accounts/data/getSortedAccounts';
import { COMPACT_ROW } from '#/screens/accounts/pickers/COMPACT_ROW';
import { DepositAccountItem } from '#/screens/accounts/pickers/DepositAccountItem';
import type { SubAccountSummaryFragment } from '#/store/deposits/accounts.generated';
import { useHideBalance } from '#/store/deposits/useHideBalance';
import { goToGoals } from './accountActions';
import { MAX_ROWS, Section } from './Section';
import './texts';

export function GoalsSection({ goals }: { goals: readonly SubAccountSummaryFragment[] }) {
  const t = useTranslation();
  const { hasHiddenBalance } = useHideBalance();
  // This return must stay below the hooks, or their number would change between renders when the
  // first goal is added or the last one removed.
  if (goals.length === 0) return null;

  // Sorting comes before the cut, so the visible goals are the first in sort order and not the
  // first received. If MAX_ROWS were 3, five goals would give three rows and a total of 5, and
  // three goals no total.
  return (
    <Section
      title={t('dashboard.group.goals')}
      onSeeAll={goToGoals}
      totalCount={goals.length > MAX_ROWS ? goals.length : undefined}
    >
      {sortGoals(goals)
        .slice(0, MAX_ROWS)
        .map((goal) => (
          <DepositAccountItem
            key={goal.id}
            {...COMPACT_ROW}
            account={goal}
            currency={CurrencyCode.HKD}
            hasHiddenAccountBalance={hasHiddenBalance}
            onPress={() => NavigationService.navigateWithParams(Routes.SavingSubAccount, { id: goal.id })}
          />
        ))}
    </Section>
  );
}
