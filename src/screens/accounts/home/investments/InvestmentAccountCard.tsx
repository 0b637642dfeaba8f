import { DividedRows } from '#/screens/accounts/home/modules/DividedRows';
import '../texts';
import { CurrencyCode } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { useHideAccountBalance } from '#/screens/accounts/data/useHideAccountBalance';
import { CurrencyItem } from '#/screens/accounts/home/modules/CurrencyItem';
import { ListingCard } from '#/screens/accounts/home/modules/ListingCard';
import { AccountItemBase } from '#/screens/accounts/pickers/AccountItemBase';
import { COMPACT_ROW } from '#/screens/accounts/pickers/COMPACT_ROW';
import { RowNote } from '#/screens/accounts/pickers/RowNote';
import type { InvestmentCashBalanceFragment } from '#/screens/investments/account/investmentBalances.generated';

export type InvestmentAccountCardProps = {
  balances: readonly InvestmentCashBalanceFragment[];
  tmAccountId: string;
  holdingsValue: number;
};

export function InvestmentAccountCard({ balances, tmAccountId, holdingsValue }: InvestmentAccountCardProps) {
  const t = useTranslation();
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
