import { COMPACT_ROW } from '#/components/listingCard/COMPACT_ROW';
import { CurrencyCode } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import type { SubAccountSummaryFragment } from '#/domain/accounts/accounts.generated';
import { sortGoals } from '#/domain/accounts/data/getSortedAccounts';
import { useHideBalance } from '#/domain/accounts/data/useHideBalance';
import { DepositAccountItem } from '#/domain/accounts/pickers/DepositAccountItem';
import { goToGoals } from './accountActions';
import { MAX_ROWS, Section } from './Section';
import './texts';

export function GoalsSection({ goals }: { goals: readonly SubAccountSummaryFragment[] }) {
  const t = useTranslation();
  const { hasHiddenBalance } = useHideBalance();
  if (goals.length === 0) return null;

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
