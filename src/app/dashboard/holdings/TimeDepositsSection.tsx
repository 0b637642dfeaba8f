import { useTranslation } from '#/core/texts/useTranslation';
import { MAX_TIME_DEPOSITS_NEW } from '#/domain/accounts/accountRules';
import { useHideBalance } from '#/domain/accounts/data/useHideBalance';
import type { TimeDepositAccount } from '#/domain/deposits/useTimeDepositAccounts';
import { TimeDepositItem } from '#/screens/accounts/home/timeDeposits/TimeDepositItem';
import { ActionRow } from './ActionRow';
import { goToCreateTimeDeposit, goToTimeDeposits } from './accountActions';
import { MAX_ROWS, Section } from './Section';
import './texts';

export function TimeDepositsSection({ deposits }: { deposits: readonly TimeDepositAccount[] }) {
  const t = useTranslation();
  const { hasHiddenBalance } = useHideBalance();

  return (
    <Section
      title={t('dashboard.group.timeDeposits')}
      onSeeAll={deposits.length > 0 ? goToTimeDeposits : undefined}
      totalCount={deposits.length > MAX_ROWS ? deposits.length : undefined}
    >
      {deposits.slice(0, MAX_ROWS).map((deposit) => (
        <TimeDepositItem key={deposit.id} deposit={deposit} hasHiddenAccountBalance={hasHiddenBalance} />
      ))}
      {deposits.length < MAX_TIME_DEPOSITS_NEW && (
        <ActionRow
          icon="add"
          title={t('dashboard.timeDeposit.open')}
          note={t('dashboard.timeDeposit.open.note')}
          onPress={goToCreateTimeDeposit}
        />
      )}
    </Section>
  );
}
