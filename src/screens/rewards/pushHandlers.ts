/*
 * Decides which page opens when a reward notification is pressed. A handler receives the message
 * and a navigation object; most call open directly, while those that need the store return a thunk
 * for the caller to dispatch. Where a page can't work without an id, a missing one is reported and
 * nothing opens.
 */
import { AppError, FrontendErrorCodes } from '#/core/errors/AppError';
import { isCustomerFeatureFlagEnabled } from '#/core/flags/isCustomerFeatureFlagEnabled';
import { Journey, Logger, Squad } from '#/core/log/Logger';
import { NavigationAnimation } from '#/core/navigation/navigationAnimation';
import { Routes } from '#/core/navigation/routes';
import type { PushHandler } from '#/core/push/PushHandler';
import { failMissingTransactionId } from '#/domain/cards/failMissingTransactionId';
import { fetchKivPlusInfo } from '#/domain/rewards/kivPlus/fetchKivPlusInfo';
import { MGMEntrySource } from '#/domain/rewards/referral/MGMEntrySource';

/**
 * Adds the flag's name to the known customer flags, so that the check in scratchCardPushHandler is
 * typed.
 */
declare module '#/core/flags/FeatureFlags' {
  interface CustomerFlagNames {
    disable_scratch_card_v1: true;
  }
}

export const cvpBalanceUpdateHandler: PushHandler = (_, { open }) => open(Routes.CashbackDetail);

/** The plan has been in the store since the login, and may be over since. */
export const kivPlusEndedPushHandler: PushHandler =
  (_, { open }) =>
  (dispatch) => {
    // The page opens before the request, so the customer doesn't wait for the network. The
    // returned result lets the dispatcher wait for the refresh, after which the page sees the plan
    // as it is now.
    open(Routes.KivPlusBenefitScreen);
    return dispatch(fetchKivPlusInfo());
  };

export const zephyrLandingPushHandler: PushHandler = (_, { open }) => open(Routes.ZephyrEntry);

/** Reads the transaction's id where its programme writes it. */
const openTransaction =
  (field: 'transaction_id' | 'transactionId'): PushHandler =>
  ({ messageCode, data }, { open }) => {
    // Just the one field is read: a Zephyr message with its id under transactionId counts as
    // having none. An empty id is treated the same way.
    const id = data?.[field];
    if (id) open(Routes.ActivityDetailByOriginalId, { id });
    else failMissingTransactionId(messageCode);
  };

export const zephyrTransactionPushHandler = openTransaction('transaction_id');
export const lumenPointCreditPushHandler = openTransaction('transactionId');

/** Only campaigns that reward investing have a type. */
export const zephyrCampaignPushHandler: PushHandler = ({ data }, { open }) =>
  open(data?.campaign_type ? Routes.ZephyrInvestmentCampaignDetailScreen : Routes.ZephyrCashbackCampaignDetailScreen, {
    campaignId: data?.campaign_id ?? '',
  });

export const scratchCardPushHandler: PushHandler =
  ({ data }, { open }) =>
  (_dispatch, getState) => {
    // The flags are read when the thunk is dispatched, so the handler uses their state at that
    // moment. The flag switches the page off: a customer without it gets the page.
    const isFlagEnabled = isCustomerFeatureFlagEnabled(getState().app.customerFeatureFlags);
    if (!isFlagEnabled('disable_scratch_card_v1'))
      open(Routes.DiscoverScratchCardsScreen, { campaignId: data?.campaignId });
  };

export const scratchCardV2PushHandler: PushHandler = ({ messageCode, data }, { open }) => {
  // The page is built around this campaign, so the id is required here, unlike in the first
  // version above, which opens its page even when campaignId is undefined.
  const scratchCardCampaignId = data?.campaignId;
  if (scratchCardCampaignId) {
    open(Routes.DiscoverFeatured, {
      featuredPostMetadata: { scratchCardCampaignId },
      navAnimation: NavigationAnimation.FromBottom,
      source: 'Notification - Scratch Card',
    });
    return;
  }
  // The code inside the payload is preferred, and the message's own code stands in when the
  // payload has none, so the log still tells which notification failed.
  const debugMessage = `Missing required data for scratch cards notification with code: ${data?.messageCode ?? messageCode}`;
  Logger.error(
    new AppError(FrontendErrorCodes.MissingRequiredData, { debugMessage }),
    { debugMessage },
    { squad: Squad.CARDS, journey: Journey.SCRATCH_CARDS },
  );
};

export const mgmRefereeOnboardHandler: PushHandler = (_, { open }) =>
  open(Routes.DiscoverMGMDetailScreen, { source: MGMEntrySource.PUSH_NOTIFICATION });
