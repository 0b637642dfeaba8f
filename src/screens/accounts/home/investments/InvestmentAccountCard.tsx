/*
 * Shows what an investment account holds as one card: a cash row per currency, then money ordered
 * from deposits, then the value of the holdings. The last two are Hong Kong dollar sums and appear
 * only when above zero. Each kind of row leads to a different screen. All figures come in as
 * props; only the hide-balance setting is read here.
 */
import '#/domain/accounts/texts';
import { DividedRows } from '#/components/listingCard/DividedRows';
import '../texts';
import { COMPACT_ROW } from '#/components/listingCard/COMPACT_ROW';
import { ListingCard } from '#/components/listingCard/ListingCard';
import { CurrencyCode } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { useHideAccountBalance } from '#/domain/accounts/data/useHideAccountBalance';
import { AccountItemBase } from '#/domain/accounts/pickers/AccountItemBase';
import { RowNote } from '#/domain/accounts/pickers/RowNote';
import type { InvestmentCashBalanceFragment } from '#/domain/investments/investmentBalances.generated';
import { CurrencyItem } from '../modules/CurrencyItem';

export type InvestmentAccountCardProps = {
  /**
   * Expects one entry per currency, since the currency code is the row's key. A zero total still
   * gets its row.
   */
  balances: readonly InvestmentCashBalanceFragment[];
  /**
   * Goes with the currency code to the cash account details screen.
   */
  tmAccountId: string;
  /**
   * In Hong Kong dollars, whatever the currency of the assets, because the row is labelled so.
   */
  holdingsValue: number;
  /** In Hong Kong dollars. It has left the main account's balance, and no shares have been bought yet. */
  orderedFromDeposits: number;
};

/**
 * The `> 0` tests do more than skip empty rows: with a bare `orderedFromDeposits &&`, a zero would
 * itself become a child, and React Native does not accept a number outside a Text. The ordered
 * money opens the main account, where it came from, not an investment screen.
 */
export function InvestmentAccountCard({
  balances,
  tmAccountId,
  holdingsValue,
  orderedFromDeposits,
}: InvestmentAccountCardProps) {
  const t = useTranslation();
  // Needed for the two AccountItemBase rows; CurrencyItem reads the setting itself.
  const { hasHiddenAccountBalance } = useHideAccountBalance();
  return (
    <ListingCard title={t('investments.accountCard.title')}>
      <DividedRows>
        {balances.map(({ primaryCurrency: currencyCode, total, hkdEquivalent }) => (
          <CurrencyItem
            key={currencyCode}
            currency={currencyCode}
            balance={total}
            hkdEquivalent={hkdEquivalent}
            titleDescription={<RowNote>{t('investments.accountCard.cash')}</RowNote>}
            onPress={() =>
              NavigationService.navigateWithParams(Routes.InvestmentsCashAccountDetails, { currencyCode, tmAccountId })
            }
          />
        ))}
        {orderedFromDeposits > 0 && (
          <AccountItemBase
            {...COMPACT_ROW}
            title={t('investments.accountCard.ordered')}
            titleDescription={<RowNote>{t('investments.accountCard.ordered.from')}</RowNote>}
            icon="wallet"
            currency={CurrencyCode.HKD}
            balance={orderedFromDeposits}
            hasHiddenAccountBalance={hasHiddenAccountBalance}
            onPress={() => NavigationService.navigateWithParams(Routes.MainAccountDetail)}
          />
        )}
        {holdingsValue > 0 && (
          <AccountItemBase
            {...COMPACT_ROW}
            title={t('investments.accountCard.holdings')}
            icon="investments"
            currency={CurrencyCode.HKD}
            balance={holdingsValue}
            hasHiddenAccountBalance={hasHiddenAccountBalance}
            onPress={() => NavigationService.navigateWithParams(Routes.InvestmentsStack, { screen: 'InvestmentsHub' })}
          />
        )}
      </DividedRows>
    </ListingCard>
  );
}
