import './texts';
import { CurrencyCode } from '#/core/graphql/schema.generated';
import type { TextKey } from '#/core/texts/defineTexts';
import type { MainAccountSummaryFragment, SubAccountSummaryFragment } from '#/domain/accounts/accounts.generated';
import type { useBonusInterestAccounts } from '#/domain/accounts/data/useBonusInterestAccounts';
import type { InvestmentBalancesQuery } from '#/domain/investments/investmentBalances.generated';

type MainBalance = MainAccountSummaryFragment['currencyBalances'][number];
type InvestmentCash = NonNullable<InvestmentBalancesQuery['investmentBalance']>['balances'][number];
type BonusAccount = NonNullable<ReturnType<typeof useBonusInterestAccounts>['accounts']>[number];

/** A plain code is a currency that the main account does not hold yet. */
export type PickerEntry = MainBalance | InvestmentCash | SubAccountSummaryFragment | BonusAccount | CurrencyCode;

export type Holdings = {
  balances: readonly MainBalance[];
  investmentCash: readonly InvestmentCash[];
  bonusAccounts: readonly BonusAccount[];
  goals: readonly SubAccountSummaryFragment[];
  supportedCurrencies: readonly CurrencyCode[];
};

export type SectionOptions = {
  showMainAccountSection?: boolean;
  showSubAccountSection?: boolean;
  showInvestAccountSection?: boolean;
  showBonusInterestAccountSection?: boolean;
  showNonActiveDenominationSection?: boolean;
  showNonActiveDenominationAsMainAccount?: boolean;
  /** Money goes abroad from the main account only, and from a currency that it holds. */
  showAvailableForRemit?: boolean;
  mainAccountBalanceFilter?: (balance: MainBalance) => boolean;
  subAccountsFilter?: (goal: SubAccountSummaryFragment) => boolean;
  investAccountBalanceFilter?: (cash: InvestmentCash) => boolean;
  nonActiveDenominationFilter?: (currency: CurrencyCode) => boolean;
};

export function extractKey(entry: PickerEntry): string {
  if (typeof entry === 'string') return entry;
  switch (entry.__typename) {
    case 'DepositAccountBalance':
      return entry.__typename + entry.currencyCode;
    case 'InvestmentBalance':
      return entry.__typename + entry.balanceCurrency;
    case 'SubAccount':
      return entry.__typename + entry.id;
    case 'BonusInterestAccount':
      return entry.__typename + entry.id + entry.campaignEnrolmentId;
  }
}

export function holdingOf(entry: PickerEntry): { currency: CurrencyCode; balance: number } {
  if (typeof entry === 'string') return { currency: entry, balance: 0 };
  if (entry.__typename === 'InvestmentBalance')
    return { currency: entry.balanceCurrency, balance: entry.transferableOut };
  const held = entry.__typename === 'DepositAccountBalance' ? entry : entry.currencyBalances[0];
  return { currency: held?.currencyCode ?? CurrencyCode.HKD, balance: held?.balance ?? 0 };
}

const listed = <Entry extends PickerEntry>(
  entries: readonly Entry[],
  passes: (entry: Entry) => boolean = () => true,
): PickerEntry[] => entries.filter(passes).sort((a, b) => holdingOf(b).balance - holdingOf(a).balance);

export function buildSections(holdings: Holdings, options: SectionOptions) {
  const { showNonActiveDenominationAsMainAccount: isMerged, showAvailableForRemit } = options;
  const isHeld = (currency: CurrencyCode) => holdings.balances.some(({ currencyCode }) => currencyCode === currency);
  const nonActive = listed(
    holdings.supportedCurrencies.filter((currency) => !isHeld(currency)),
    options.nonActiveDenominationFilter,
  );
  const section = (titleKey: TextKey, isShown: boolean | undefined, data: PickerEntry[]) =>
    isShown && data.length > 0 ? [{ titleKey, data }] : [];

  const main = section('payment.fx.account.foreign', options.showMainAccountSection, [
    ...listed(holdings.balances, options.mainAccountBalanceFilter),
    ...(isMerged && !showAvailableForRemit ? nonActive : []),
  ]);
  if (showAvailableForRemit) return main;
  return [
    ...main,
    ...section(
      'payment.fx.account.investmentCash',
      options.showInvestAccountSection,
      listed(holdings.investmentCash, options.investAccountBalanceFilter),
    ),
    ...section(
      'payment.fx.account.bonusInterest',
      options.showBonusInterestAccountSection,
      listed(holdings.bonusAccounts),
    ),
    ...section(
      'payment.fx.account.goal',
      options.showSubAccountSection,
      listed(holdings.goals, options.subAccountsFilter),
    ),
    ...section('payment.fx.account.other', options.showNonActiveDenominationSection && !isMerged, nonActive),
  ];
}
