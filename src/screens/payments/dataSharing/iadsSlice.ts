import { createAction, createReducer, isAnyOf } from '@reduxjs/toolkit';
import { withPayload } from '#/core/state/actionHelpers';
import type { AccountConsentFragment, ConsumerAccountConsentFragment, OAuthClientFragment } from './consents.generated';

/** Another bank whose accounts the customer can link. */
export type ConsumerBank = {
  /** The short code by which the bank names itself in its links. */
  code: string;
  bankCode: string;
  bankId: string;
  bankName: string;
  bankNameTC: string;
  bankNameSC: string;
  hotTerms: string[];
  supportedCurrencies: string[];
};

type IadsState = {
  isLoadingApi: boolean;
  /** Given to open-API clients, to read accounts here. */
  accountConsents: AccountConsentFragment[];
  /** Given to Kiv, to read accounts at other banks. */
  consumerAccountConsents: ConsumerAccountConsentFragment[];
  /** By client id. */
  oAuthClients: Record<string, OAuthClientFragment>;
  banks: ConsumerBank[];
};

declare module '#/core/state/types' {
  interface RootState {
    iads: IadsState;
  }
}

const initialState: IadsState = {
  isLoadingApi: false,
  accountConsents: [],
  consumerAccountConsents: [],
  oAuthClients: {},
  banks: [],
};

export const setIsLoadingApi = createAction('IADS/IS_LOADING_API', (isLoadingApi: boolean) =>
  withPayload({ isLoadingApi }),
);
export const setConsumerBanks = createAction('IADS/SET_CONSUMER_BANKS', (banks: ConsumerBank[]) =>
  withPayload({ banks }),
);
export const setAccountConsents = createAction(
  'IADS/SET_ACCOUNT_CONSENTS',
  (accountConsents: IadsState['accountConsents']) => withPayload({ accountConsents }),
);
export const setConsumerAccountConsents = createAction(
  'IADS/SET_CONSUMER_ACCOUNT_CONSENTS',
  (consumerAccountConsents: IadsState['consumerAccountConsents']) => withPayload({ consumerAccountConsents }),
);
export const setOAuthClients = createAction('IADS/SET_OAUTH_CLIENTS', (oAuthClients: IadsState['oAuthClients']) =>
  withPayload({ oAuthClients }),
);
/** One that was revoked leaves its list at once, however late that is read again. */
export const forgetConsent = createAction<string>('IADS/FORGET_CONSENT');

export const iadsReducer = createReducer(initialState, (builder) =>
  builder
    .addCase(forgetConsent, (state, { payload: revoked }) => ({
      ...state,
      accountConsents: state.accountConsents.filter(({ consentId }) => consentId !== revoked),
      consumerAccountConsents: state.consumerAccountConsents.filter(({ consentId }) => consentId !== revoked),
    }))
    .addMatcher(
      isAnyOf(setIsLoadingApi, setConsumerBanks, setAccountConsents, setConsumerAccountConsents, setOAuthClients),
      (state, { payload }) => ({ ...state, ...payload }),
    ),
);
