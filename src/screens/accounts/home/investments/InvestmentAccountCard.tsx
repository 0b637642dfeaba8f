import { DividedRows } from '#/screens/accounts/home/modules/DividedRows';
import '../texts';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { CurrencyItem } from '#/screens/accounts/home/modules/CurrencyItem';
import { ListingCard } from '#/screens/accounts/home/modules/ListingCard';
import { RowNote } from '#/screens/accounts/pickers/RowNote';
import type { InvestmentCashBalanceFragment } from '#/screens/investments/account/investmentBalances.generated';

export type InvestmentAccountCardProps = { balances: readonly InvestmentCashBalanceFragment[]; tmAccountId: string };

export function InvestmentAccountCard({ balances, tmAccountId }: InvestmentAccountCardProps) {
  const t = useTranslation();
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
      </DividedRows>
    </ListingCard>
  );
}
