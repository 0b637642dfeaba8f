/*
 * Lists a customer's time deposits in one card, sorted by compareTimeDepositAccounts, or invites
 * them to open a first one. The rows are drawn by TimeDepositItem, which also takes care of
 * navigation to a deposit. Every button on the card itself leads to the same callback.
 */
import { DividedRows } from '#/components/listingCard/DividedRows';
import '../texts';
import { CardFooterRow } from '#/components/listingCard/CardFooterRow';
import { EmptyCardBody } from '#/components/listingCard/EmptyCardBody';
import { ListingCard } from '#/components/listingCard/ListingCard';
import { useTranslation } from '#/core/texts/useTranslation';
import { useHideAccountBalance } from '#/domain/accounts/data/useHideAccountBalance';
import type { TimeDepositAccount } from '#/domain/deposits/useTimeDepositAccounts';
import { TimeDepositItem } from './TimeDepositItem';
import { compareTimeDepositAccounts } from './timeDepositRows';

type Props = { timeDepositAccounts: readonly TimeDepositAccount[]; onHeaderButtonPress: () => void };

export function TimeDepositCard({ timeDepositAccounts, onHeaderButtonPress: onPress }: Props) {
  const t = useTranslation();
  // Read once here and handed to each row, so the whole list hides or shows its amounts together.
  const { hasHiddenAccountBalance } = useHideAccountBalance();
  // Serves as visible text on the body and footer buttons, and as the accessible name of the
  // header button, which has only an icon.
  const label = t('accounts.timeDeposit.card.button');
  // Sorted as a copy, because sort works in place and the array belongs to the caller.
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
