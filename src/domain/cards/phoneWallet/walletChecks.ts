import { AppError, FrontendErrorCodes } from '#/core/errors/AppError';
import { GQLNetworkError } from '#/core/errors/GQLError';
import { apolloClient } from '#/core/graphql/apolloClient';
import { isPrefetched } from '#/core/graphql/prefetch';
import { Journey, Logger, Squad } from '#/core/log/Logger';
import type { AppThunk } from '#/core/state/types';
import { OSTypes } from '#/platform/device/operatingSystem';
import { getWalletPlatform } from '#/platform/phoneWallet/getWalletPlatform';
import { TOKEN_STATE_ACTIVE } from '#/platform/phoneWallet/PhoneWalletModule';
import { setApplePayStatus, setGooglePayStatus } from '../cardsSlice';
import { getMainCardData } from '../data/cardQueries';
import { phoneWallet } from './phoneWallet';
import { GetApplePayTokensDocument, GetGooglePayTokensDocument } from './phoneWallet.generated';
import { ApplePayStatus, GooglePaySupportStatus } from './walletStatus';

export const APPLE_PAY_TAG = { squad: Squad.CARDS, journey: Journey.ENROLL_APPLE_PAY };
export const GOOGLE_PAY_TAG = { squad: Squad.CARDS, journey: Journey.ENROLL_GOOGLE_PAY };

async function getCardToken() {
  const card = await getMainCardData();
  if (!card) throw new AppError(FrontendErrorCodes.MissingRequiredData, { debugMessage: 'Missing main card data' });
  return { cardToken: card.cardToken };
}

async function getIsApplePayAdded(): Promise<boolean> {
  const variables = await getCardToken();
  const inWallet = await phoneWallet.apple.getAddedCards();
  if (inWallet.length === 0) return false;

  const { data } = await apolloClient.query({
    query: GetApplePayTokensDocument,
    variables,
    fetchPolicy: 'network-only',
  });
  const ofThisCard = data?.applePayTokens.map((token) => token.tokenPanUniqueReference) ?? [];
  const reference = inWallet.find((candidate) => ofThisCard.includes(candidate));
  return reference !== undefined && !(await phoneWallet.apple.canAddMoreCards(reference));
}

async function getIsGooglePayAdded(isOpening: boolean): Promise<boolean> {
  const question = { query: GetGooglePayTokensDocument, variables: await getCardToken() };
  const isAsked = isOpening && isPrefetched(question.query, question.variables);
  const { data } = await apolloClient.query({ ...question, fetchPolicy: isAsked ? 'cache-first' : 'network-only' });
  for (const { tokenUniqueReference } of data?.googlePayTokens ?? []) {
    if (!tokenUniqueReference) continue;
    // A token of another phone cannot be read here.
    const state = await phoneWallet.google.getTokenState(tokenUniqueReference).catch(() => undefined);
    if (state === TOKEN_STATE_ACTIVE) return true;
  }
  return false;
}

/**
 * Says whether the bank left the question open, because it could not be reached. A page that opens takes the answer
 * that was fetched for it.
 */
export type WalletCheck = (isOpening?: boolean) => AppThunk<Promise<boolean>>;

export const checkApplePayStatus: WalletCheck = () => async (dispatch) => {
  function settle(status: ApplePayStatus) {
    dispatch(setApplePayStatus(status));
    return false;
  }
  if (getWalletPlatform() !== OSTypes.Ios) return settle(ApplePayStatus.NotSupported);
  try {
    return settle((await getIsApplePayAdded()) ? ApplePayStatus.Added : ApplePayStatus.Idle);
  } catch (error) {
    settle(ApplePayStatus.NotSupported);
    Logger.error(error, { debugMessage: 'apple pay error' }, APPLE_PAY_TAG);
    return error instanceof GQLNetworkError;
  }
};

export const checkGooglePayStatus: WalletCheck =
  (isOpening = false) =>
  async (dispatch) => {
    function settle(status: GooglePaySupportStatus) {
      dispatch(setGooglePayStatus(status));
      return false;
    }
    try {
      const isSupported = getWalletPlatform() === OSTypes.Android && !phoneWallet.isEmulator();
      if (!isSupported) return settle(GooglePaySupportStatus.NotSupported);
      if (!(await phoneWallet.google.getActiveWalletId())) return settle(GooglePaySupportStatus.Idle);

      settle((await getIsGooglePayAdded(isOpening)) ? GooglePaySupportStatus.Added : GooglePaySupportStatus.Idle);
      phoneWallet.google.setChangeListener(() => dispatch(checkGooglePayStatus()));
      return false;
    } catch (error) {
      settle(GooglePaySupportStatus.NotSupported);
      const code = error instanceof AppError ? error.errorCode : undefined;
      Logger.error(error, { code, debugMessage: 'google pay error' }, GOOGLE_PAY_TAG);
      return error instanceof GQLNetworkError;
    }
  };
