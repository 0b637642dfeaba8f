import { createAction, createReducer, isAnyOf } from '@reduxjs/toolkit';
import type { CurrencyCode } from '#/core/graphql/schema.generated';
import { withPayload } from '#/core/state/actionHelpers';

export const FcySortOptionKey = {
  LARGEST_AMOUNT: 'LARGEST_AMOUNT',
  ALPHABETICAL: 'ALPHABETICAL',
  CUSTOMIZED: 'CUSTOMIZED',
} as const;
export type FcySortOptionKey = (typeof FcySortOptionKey)[keyof typeof FcySortOptionKey];

/** How the customer has arranged the list of foreign currencies. */
export type FcyCustomization = {
  sortKey: FcySortOptionKey;
  pinned: CurrencyCode[];
  shown: CurrencyCode[];
  hidden: CurrencyCode[];
  /** Those of the hidden that held nothing at the time. They are shown again once they hold money. */
  hiddenWhileEmpty?: CurrencyCode[];
};

export type SavedRate = { buyCurrency: CurrencyCode; sellCurrency: CurrencyCode };

type PreselectedAccount = { id: string; currencyCode?: CurrencyCode };

type DepositsState = {
  /** The balances of the dashboard and its cards are hidden. */
  hasHiddenBalance: boolean;
  /** The balances of the account screens and lists are hidden. */
  hasHiddenAccountBalance: boolean;
  mainAccountCreated: boolean;
  mainAccountNumber: string | null;
  /** The avatar of each savings goal. */
  accountIdAvatarId: Record<string, string | undefined>;
  fcyCustomization: FcyCustomization | null;
  preselectedAccount?: PreselectedAccount;
  savedRates?: SavedRate[];
};

declare module '#/core/state/types' {
  interface RootState {
    deposits: DepositsState;
  }
}

const initialState: DepositsState = {
  hasHiddenBalance: false,
  hasHiddenAccountBalance: false,
  mainAccountCreated: false,
  mainAccountNumber: null,
  accountIdAvatarId: {},
  fcyCustomization: null,
};

export const setHasHiddenBalance = createAction('DEPOSITS/HAS_HIDDEN_BALANCE', (hasHiddenBalance: boolean) =>
  withPayload({ hasHiddenBalance }),
);
export const setHasHiddenAccountBalance = createAction(
  'DEPOSITS/HAS_HIDDEN_ACCOUNT_BALANCE',
  (hasHiddenAccountBalance: boolean) => withPayload({ hasHiddenAccountBalance }),
);
export const setMainAccountCreated = createAction('DEPOSITS/SET_MAIN_ACCOUNT_CREATED', (isCreated: boolean) =>
  withPayload({ isCreated }),
);
export const setMainAccountNumber = createAction(
  'DEPOSITS/SET_MAIN_ACCOUNT_NUMBER',
  (mainAccountNumber: string | null) => withPayload({ mainAccountNumber }),
);
export const setAvatarId = createAction('DEPOSITS/SET_AVATAR_ID', withPayload<{ accountId: string; avatarId: string }>);
export const setFcyCustomization = createAction(
  'DEPOSITS/SET_FCY_CUSTOMIZATION',
  (fcyCustomization: FcyCustomization | null) => withPayload({ fcyCustomization }),
);
export const setSavedRates = createAction('DEPOSITS/SET_SAVED_RATES', (savedRates: SavedRate[]) =>
  withPayload({ savedRates }),
);
/** Nothing uses it yet. */
export const setPreselectedAccount = createAction(
  'DEPOSITS/SET_PRESELECTED_ACCOUNT',
  (preselectedAccount: PreselectedAccount | undefined) => withPayload({ preselectedAccount }),
);

const carriesItsField = isAnyOf(
  setHasHiddenBalance,
  setHasHiddenAccountBalance,
  setMainAccountNumber,
  setFcyCustomization,
  setSavedRates,
  setPreselectedAccount,
);

export const depositsReducer = createReducer(initialState, (builder) =>
  builder
    .addCase(setMainAccountCreated, (state, { payload }) => {
      state.mainAccountCreated = payload.isCreated;
    })
    .addCase(setAvatarId, (state, { payload }) => {
      state.accountIdAvatarId[payload.accountId] = payload.avatarId;
    })
    .addMatcher(carriesItsField, (state, { payload }) => ({ ...state, ...payload })),
);
