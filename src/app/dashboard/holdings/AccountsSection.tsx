import { COMPACT_ROW } from '#/components/listingCard/COMPACT_ROW';
import { CurrencyCode } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import type { MainAccountSummaryFragment } from '#/domain/accounts/accounts.generated';
import { getCurrencyBalance } from '#/domain/accounts/data/accountBalances';
import { useGetCurrencyLabel } from '#/domain/accounts/data/currencyTexts';
import { getAccountName } from '#/domain/accounts/data/getAccountName';
import { useHideBalance } from '#/domain/accounts/data/useHideBalance';
import { AccountItem } from '#/domain/accounts/pickers/AccountItem';
import { HkdEquivalent } from '#/domain/accounts/pickers/HkdEquivalent';
import { RowNote } from '#/domain/accounts/pickers/RowNote';
import { ActionRow } from './ActionRow';
import { goToAccounts, goToAddMoney, goToMainAccount } from './accountActions';
import { getForeignBalances } from './accountGroups';
import { MAX_ROWS, Section } from './Section';
import './texts';

export function AccountsSection({ account }: { account: MainAccountSummaryFragment }) {
  const t = useTranslation();
  const getCurrencyLabel = useGetCurrencyLabel();
  const { hasHiddenBalance } = useHideBalance();
  const foreignBalances = getForeignBalances(account.currencyBalances);
  const isEmpty = account.currencyBalances.every(({ balance }) => balance === 0);
  const row = { ...COMPACT_ROW, status: account.status, hasHiddenAccountBalance: hasHiddenBalance };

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
      {isEmpty && !hasHiddenBalance && (
        <ActionRow
          icon="topUp"
          title={t('dashboard.addMoney')}
          note={t('dashboard.addMoney.note')}
          onPress={goToAddMoney}
        />
      )}
    </Section>
  );
}
