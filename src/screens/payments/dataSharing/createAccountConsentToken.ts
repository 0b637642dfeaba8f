/*
 * Completes a bank link after the other bank has sent the customer back with a code. The thunk
 * first checks that the link's state belongs to a pending share, then finds the bank, redeems the
 * code and opens the success screen. The pending share is forgotten last, because redeem may still
 * need its consent id to find out whether a failed call took effect after all.
 */
import { AppError } from '#/core/errors/AppError';
import { GQLError } from '#/core/errors/GQLError';
import { apolloClient } from '#/core/graphql/apolloClient';
import type { FeatureLink } from '#/core/links/FeatureLink';
import { Journey, Logger, Squad } from '#/core/log/Logger';
import { Routes } from '#/core/navigation/routes';
import type { AppThunk } from '#/core/state/types';
import type { SupportedLanguages } from '#/core/texts/languages';
import { toBankLocale } from './bankLocale';
import { CreateConsentTokenDocument, GetConsumerBanksDocument } from './consentReturn.generated';
import { ConsentsDocument } from './consents.generated';
import { IADSErrorCodes } from './IADSErrors';
import { type ConsumerBank, setIsLoadingApi } from './iadsSlice';
import { toConsumerBanks } from './linking/consumerBanks';
import { answersPendingShare, forgetPendingShare, getPendingConsentId } from './pendingShare';

/**
 * A GQLError is turned into AuthenticationCallFailed, while other errors pass through unchanged. A
 * missing list counts as empty. The banks are returned to the caller and not put in the slice.
 */
async function fetchBanks(language: SupportedLanguages): Promise<ConsumerBank[]> {
  const { data } = await apolloClient
    .query({
      query: GetConsumerBanksDocument,
      variables: { locale: toBankLocale(language) },
    })
    .catch((error: unknown) => {
      throw error instanceof GQLError ? new AppError(IADSErrorCodes.AuthenticationCallFailed) : error;
    });

  return toConsumerBanks(data?.getConsumerBanks ?? []);
}

/**
 * Bypasses the cache, since a list read before the code was redeemed would not show the new
 * consent.
 */
async function isPendingShareInForce(): Promise<boolean> {
  const pendingId = await getPendingConsentId();
  const { data } = await apolloClient.query({ query: ConsentsDocument, fetchPolicy: 'no-cache' });
  return Boolean(data?.consumerAccountConsents.some(({ consentId }) => consentId === pendingId));
}

/** A code counts once, so after a lost answer only the list of consents tells whether the bank is linked. */
async function redeem(code: string, bankId: string): Promise<void> {
  try {
    const { data } = await apolloClient.mutate({ mutation: CreateConsentTokenDocument, variables: { code, bankId } });
    if (!data?.createConsentToken) throw new AppError(IADSErrorCodes.Generic, { debugMessage: 'No consent token' });
  } catch (error) {
    // If the check itself fails, it counts as not linked, so the caller gets the error of the
    // redemption and not that of the check.
    if (!(await isPendingShareInForce().catch(() => false))) throw error;
  }
}

/** Redeems the code with which another bank has sent the customer back. */
export const createAccountConsentToken =
  ({ params, open }: FeatureLink): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { code = '', bank: bankCode, state } = params;
    // This must come before the code is used: a link whose state matches no pending share is
    // refused without a request to redeem it.
    if (!(await answersPendingShare(state))) {
      throw new AppError(IADSErrorCodes.AuthenticationCallFailed, { debugMessage: 'No such share is pending' });
    }

    dispatch(setIsLoadingApi(true));
    try {
      const { iads, app } = getState();
      // The slice is still empty if the bank list has not been loaded in this session, for
      // instance when the link itself starts the app.
      const banks = iads.banks.length > 0 ? iads.banks : await fetchBanks(app.locale);
      const bank = banks.find((listed) => listed.code === bankCode);
      if (!bank) throw new AppError(IADSErrorCodes.Generic, { debugMessage: 'The link names no known bank' });

      await redeem(code, bank.bankId);
      open(Routes.IADSConsumerSuccessScreen, { code, bank });
    } finally {
      // Runs on failure too, or an unknown bank or a refused code would leave the loading flag
      // set.
      dispatch(setIsLoadingApi(false));
    }

    // Reached only after success, so a failed redemption keeps the pending share. The bank is
    // linked by now, which is why a failure to forget is logged and not thrown.
    await forgetPendingShare().catch((error: unknown) =>
      Logger.error(error, {}, { squad: Squad.PAYMENTS, journey: Journey.DEEP_LINK }),
    );
  };
