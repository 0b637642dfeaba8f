import { apolloClient } from '#/core/graphql/apolloClient';
import { Logger } from '#/core/log/Logger';
import type { LogTag } from '#/core/log/logTags';
import type { AppThunk } from '#/core/state/types';
import { setIsLoadingApi } from '../cardsSlice';
import { confirmed } from '../data/useCardErrorAlert';
import { phoneWallet } from './phoneWallet';
import { GenerateOpcDocument, GetGooglePayUserAddressDocument } from './phoneWallet.generated';
import { APPLE_PAY_TAG, GOOGLE_PAY_TAG } from './walletChecks';

type Token = string | null | undefined;

async function generateOpc(cardId: string): Promise<string> {
  const { data } = await apolloClient.query({
    query: GenerateOpcDocument,
    variables: { cardId },
    fetchPolicy: 'no-cache',
  });
  return confirmed(data?.getOPC);
}

const provision =
  (cardId: string, tag: LogTag, handOver: (last4: string) => Promise<Token>): AppThunk<Promise<Token>> =>
  async (dispatch) => {
    dispatch(setIsLoadingApi(true));
    try {
      // The ciphers are large, and the hub shows its wallet prompt without them.
      const { getCardSensitiveInfo } = await import('../secrets/sensitiveCardInfo');
      const { plainPan } = await dispatch(getCardSensitiveInfo(cardId));
      return await handOver(plainPan.slice(12, 16));
    } catch (error) {
      Logger.error(error, {}, tag);
      return undefined;
    } finally {
      dispatch(setIsLoadingApi(false));
    }
  };

export const pushProvision = (cardId: string) =>
  provision(cardId, GOOGLE_PAY_TAG, async (last4) => {
    const { data } = await apolloClient.query({ query: GetGooglePayUserAddressDocument, variables: { cardId } });
    if (!data?.card) return undefined;
    return phoneWallet.google.pushProvision(await generateOpc(cardId), data.card.googlePayUserAddress, last4);
  });

export const provisionToAppleWallet = (cardId: string) =>
  provision(cardId, APPLE_PAY_TAG, async (last4) => phoneWallet.apple.addCard(await generateOpc(cardId), last4));
