/*
 * Shows a customer's credit balance in Hong Kong dollars as a card of its own, which opens the
 * credit account details. It takes no props and reads the amount from useLiveBalance. A zero
 * amount removes the whole card, title included. The equivalent is null because the balance is
 * already in Hong Kong dollars.
 */
import { ListingCard } from '#/components/listingCard/ListingCard';
import '../texts';
import { CurrencyCode } from '#/core/graphql/schema.generated';
import { useTranslation } from '#/core/texts/useTranslation';
import { useLiveBalance } from '#/domain/accounts/data/useLiveBalance';
import { navigateToCreditAccountDetails } from '#/domain/credit/navigation/accountNavigation';
import { CurrencyItem } from './CurrencyItem';

/** What was repaid beyond the debt, or refunded, counts towards the total. Few customers have any. */
export function MoneyOnCreditModule() {
  const t = useTranslation();
  const { moneyOnCredit } = useLiveBalance();
  if (moneyOnCredit === 0) return null;
  return (
    <ListingCard title={t('accounts.credit.card.title')}>
      <CurrencyItem
        currency={CurrencyCode.HKD}
        balance={moneyOnCredit}
        hkdEquivalent={null}
        onPress={navigateToCreditAccountDetails}
      />
    </ListingCard>
  );
}
