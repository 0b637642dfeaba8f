import { DividedRows } from '#/screens/accounts/home/modules/DividedRows';
import '../texts';
import { useTranslation } from '#/core/texts/useTranslation';
import { useHideAccountBalance } from '#/screens/accounts/data/useHideAccountBalance';
import { CardFooterRow } from '#/screens/accounts/home/modules/CardFooterRow';
import { EmptyCardBody } from '#/screens/accounts/home/modules/EmptyCardBody';
import { ListingCard } from '#/screens/accounts/home/modules/ListingCard';
import type { TimeDepositAccount } from '#/screens/accounts/timeDeposits/useTimeDepositAccounts';
import { TimeDepositItem } from './TimeDepositItem';
import { compareTimeDepositAccounts } from './timeDepositRows';

type Props = { timeDepositAccounts: readonly TimeDepositAccount[]; onHeaderButtonPress: () => void };

export function TimeDepositCard({ timeDepositAccounts, onHeaderButtonPress: onPress }: Props) {
  const t = useTranslation();
  const { hasHiddenAccountBalance } = useHideAccountBalance();
  const label = t('accounts.timeDeposit.card.button');
  const deposits = [...timeDepositAccounts].sort(compareTimeDepositAccounts);

  return (
    <ListingCard
      title={t('accounts.timeDeposit.card.title')}
      headerButtons={[{ icon: 'add', 'aria-label': label, onPress }]}
    >
      {deposits.length === 0 ? (
        <EmptyCardBody
          animationType="NoTimeDeposit"
          title={t('accounts.timeDeposit.card.emptyDescription.v1')}
          buttonProps={{ label, onPress }}
        />
      ) : (
        <>
          <DividedRows>
            {deposits.map((deposit) => (
              <TimeDepositItem key={deposit.id} deposit={deposit} hasHiddenAccountBalance={hasHiddenAccountBalance} />
            ))}
          </DividedRows>
          <CardFooterRow description={t('accounts.timeDeposit.card.description.v1')} label={label} onPress={onPress} />
        </>
      )}
    </ListingCard>
  );
}
