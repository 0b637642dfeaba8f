/*
 * Turns the query's result into sections of accounts that share one shape, whatever their source.
 * Each entry keeps its own fields, from which accountRules reads the currency, and gains an
 * `account` for the pages. The pages hand accounts on through the route, and findAccount finds the
 * loaded one again by id and currency.
 */
import './texts';
import { CurrencyCode } from '#/core/graphql/schema.generated';
import type { TranslationFunction } from '#/core/texts/useTranslation';
import { getAccountName } from '#/domain/accounts/data/getAccountName';
import type { DepositAccount } from '#/domain/accounts/data/useDepositAccounts';
import type {
  CurrencyBalanceFragment,
  OwnTransferAccountsQuery,
} from '#/domain/payments/ownAccounts/ownAccounts.generated';
import type { TransferAccount } from './accountRules';

export type OwnAccount = TransferAccount & {
  readonly kind: 'main' | 'goal' | 'shared' | 'bonusInterest' | 'investment';
  readonly name: string;
  /** What can be moved out now. */
  readonly balance: number;
  /**
   * Set for main accounts and goals only.
   */
  readonly depositAccount?: DepositAccount;
};

export type AccountSection = {
  readonly kind: OwnAccount['kind'];
  readonly data: readonly { __typename: string; account: OwnAccount }[];
};

/**
 * Returns all five sections in a fixed order, even those without entries; filterSections drops the
 * empty ones later.
 */
export function getAccountSections(
  { customer, investmentBalanceV2: cash }: OwnTransferAccountsQuery,
  t: TranslationFunction,
): AccountSection[] {
  const { mainAccount: main, subAccounts, bonusInterestAccounts, sharedAccounts } = customer;
  const sideOf = (id: string, { currencyCode, balance }: CurrencyBalanceFragment) => ({
    id,
    currency: currencyCode,
    balance,
  });

  function section<Entry extends { __typename: string }>(
    kind: OwnAccount['kind'],
    entries: readonly Entry[],
    describe: (entry: Entry) => Omit<OwnAccount, 'kind'> | undefined,
  ): AccountSection {
    return {
      kind,
      data: entries.flatMap((entry) => {
        // An entry that `describe` gives nothing for is left out, as flatMap adds nothing for an
        // empty array.
        const account = describe(entry);
        return account ? [{ ...entry, account: { ...account, kind } }] : [];
      }),
    };
  }

  // The main account gives one entry for each currency: with HKD and USD, two entries under one
  // id. A goal or bonus-interest account gives only its first balance, and no entry without one.
  // For shared accounts the test is on the type, so a balance of 0 stays in.
  return [
    section('main', main?.currencyBalances ?? [], (balance) =>
      main
        ? { ...sideOf(main.id, balance), name: getAccountName(t, main, balance.currencyCode), depositAccount: main }
        : undefined,
    ),
    section(
      'goal',
      subAccounts,
      (goal) =>
        goal.currencyBalances[0] && {
          ...sideOf(goal.id, goal.currencyBalances[0]),
          name: goal.name,
          depositAccount: goal,
        },
    ),
    // Who is only invited to one doesn't see what it holds.
    section('shared', sharedAccounts ?? [], ({ id, name, balance }) =>
      typeof balance === 'number' ? { id, name, balance, currency: CurrencyCode.HKD } : undefined,
    ),
    section(
      'bonusInterest',
      bonusInterestAccounts,
      ({ id, currencyBalances: [balance] }) =>
        balance && { ...sideOf(id, balance), name: t('payment.transferMoney.section.bonusInterest') },
    ),
    section('investment', cash?.balances ?? [], ({ primaryCurrency: currency, transferableOut }) =>
      cash
        ? {
            id: cash.tmAccountId,
            currency,
            balance: transferableOut,
            name: t('payment.transferMoney.investmentAccount', { currency }),
          }
        : undefined,
    ),
  ];
}

/**
 * Compares both parts, since the id alone would return the first currency of an account that has
 * several. Gives undefined when the account is no longer there.
 */
export const findAccount = (sections: readonly AccountSection[], { id, currency }: TransferAccount) =>
  sections.flatMap(({ data }) => data).find(({ account }) => account.id === id && account.currency === currency)
    ?.account;

/** Money comes into a bonus-interest account by enrolling only. */
export const canReceive = ({ kind }: OwnAccount) => kind !== 'bonusInterest';
