/*
 * Shows the main account as a short list: the HKD balance first, then the first few foreign
 * currency balances. The rows share one set of base props, and the section header gets a total
 * only when some balances are left out. Pressing the HKD row opens the main account, while a
 * foreign row opens the detail of that currency.
 */
import { CurrencyCode } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { getCurrencyBalance } from '#/screens/accounts/data/accountBalances';
import { useGetCurrencyLabel } from '#/screens/accounts/data/currencyTexts';
import { getAccountName } from '#/screens/accounts/data/getAccountName';
import { AccountItem } from '#/screens/accounts/pickers/AccountItem';
import { COMPACT_ROW } from '#/screens/accounts/pickers/COMPACT_ROW';
import { HkdEquivalent } from '#/screens/accounts/pickers/HkdEquivalent';
import { RowNote } from '#/screens/accounts/pickers/RowNote';
import type { MainAccountSummaryFragment } from '#/store/deposits/accounts.generated';
import { useHideBalance } from '#/store/deposits/useHideBalance';
import { goToAccounts, goToMainAccount } from './accountActions';
import { getForeignBalances } from './accountGroups';
import { MAX_ROWS, Section } from './Section';
import './texts';

export function AccountsSection({ account }: { account: MainAccountSummaryFragment }) {
  const t = useTranslation();
  const getCurrencyLabel = useGetCurrencyLabel();
  const { hasHiddenBalance } = useHideBalance();
  const foreignBalances = getForeignBalances(account.currencyBalances);
  // The currencies belong to one account, so the rows share its status. The hiding flag travels to
  // AccountItem through this object, but HkdEquivalent needs it separately as isHidden; leaving
  // out either would leave that amount without the flag.
  const row = { ...COMPACT_ROW, status: account.status, hasHiddenAccountBalance: hasHiddenBalance };

  // The HKD row is not among foreignBalances, hence the + 1. If MAX_ROWS were 3, five foreign
  // balances would show four rows and a total of 6, while three would all fit and give no total.
  // An account without an HKD entry still gets its first row, with a balance of 0. currencyCode is
  // the row key, so a currency may appear only once in the list.
  return (
    <Section
      title={t('dashboard.holdings.accounts')}
      onSeeAll={goToAccounts}
      totalCount={foreignBalances.length > MAX_ROWS ? foreignBalances.length + 1 : undefined}
    >
      <AccountItem
        {...row}
        title={getAccountName(t, account)}
        titleDescription={<RowNote>{getCurrencyLabel(CurrencyCode.HKD)}</RowNote>}
        balance={getCurrencyBalance(CurrencyCode.HKD, account.currencyBalances)?.balance ?? 0}
        currency={CurrencyCode.HKD}
        amountDescription={<RowNote>{t('dashboard.holdings.available')}</RowNote>}
        backgroundPattern="KivAccount"
        icon="wallet"
        onPress={goToMainAccount}
      />
      {foreignBalances.slice(0, MAX_ROWS).map(({ currencyCode, balance, balanceHkdEquivalent }) => (
        <AccountItem
          key={currencyCode}
          {...row}
          title={getCurrencyLabel(currencyCode)}
          balance={balance}
          currency={currencyCode}
          amountDescription={
            <HkdEquivalent currency={currencyCode} hkdAmount={balanceHkdEquivalent} isHidden={hasHiddenBalance} />
          }
          backgroundFlag={currencyCode}
          onPress={() =>
            NavigationService.navigateWithParams(Routes.FxMainAccountDetail, { id: account.id, currencyCode, balance })
          }
        />
      ))}
    </Section>
  );
}
