import type { ReactNode } from 'react';
import { useTranslation } from '#/core/texts/useTranslation';
import { Error as ErrorBlock } from '#/designKit/errorBlock/Error';
import { useDepositAccounts } from '#/domain/accounts/data/useDepositAccounts';
import { AccountsSection } from './AccountsSection';
import { GoalsSection } from './GoalsSection';
import { RecentActivitySection } from './RecentActivitySection';
import { Section } from './Section';
import '#/app/dashboard/home/texts';
import '#/app/dashboard/totalAssets/texts';
import './texts';

type Props = { skeleton: ReactNode; onRetry: () => Promise<unknown>; children?: ReactNode };

/**
 * One part that the bank can’t read, such as the investments, fails the answer about all holdings. The accounts are then
 * asked for alone, and the rest is said to be missing.
 */
export function ReadableHoldings({ skeleton, onRetry, children }: Props) {
  const t = useTranslation();
  const { customer, isLoading, refetch } = useDepositAccounts();

  if (customer) {
    return (
      <>
        <AccountsSection account={customer.mainAccount} />
        {children}
        <GoalsSection goals={customer.subAccounts} />
        <Section title={t('dashboard.holdings.others')}>
          <ErrorBlock
            imageSize="MODULE"
            titleWhenOnline={t('dashboard.totalAssets.loadFailed')}
            onRetryPress={onRetry}
          />
        </Section>
        <RecentActivitySection />
      </>
    );
  }

  if (isLoading) return skeleton;

  return (
    <>
      <ErrorBlock
        imageSize="MODULE"
        titleWhenOnline={t('dashboard.loadFailed')}
        onRetryPress={() => Promise.allSettled([onRetry(), refetch()])}
      />
      {children}
    </>
  );
}
