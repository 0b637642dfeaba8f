import { config } from '#/core/config/config';
import { performTmxProfiling } from '#/core/deviceRisk/performTmxProfiling';
import { AppError, FrontendErrorCodes } from '#/core/errors/AppError';
import { isCustomerFeatureFlagEnabled } from '#/core/flags/isCustomerFeatureFlagEnabled';
import { apolloClient } from '#/core/graphql/apolloClient';
import { CardEncryptionVersion } from '#/core/graphql/schema.generated';
import type { AppThunk } from '#/core/state/types';
import { decryptCardProcessorSecret, decryptCardProcessorSecretHex } from './secretCiphers';
import {
  CardEncryptionVersionDocument,
  CardSensitiveInfoDocument,
  CardSensitiveInfoV2Document,
} from './secrets.generated';
import {
  generateCardProcessorPassword,
  generateGetCvvPassword,
  generateGetPanPassword,
  generateRandomHexIV,
} from './sessionKeys';

declare module '#/core/flags/FeatureFlags' {
  interface CustomerFlagNames {
    card_processor_v2: true;
  }
}

const MOCK_CVV = '123';
const MOCK_CVV_IV = 'mock-paymentology-cvv';

export type SensitiveCard = { embossName: string; expiry: string; plainPan: string; plainCvv: string };

const missingSensitiveInfo = () =>
  new AppError(FrontendErrorCodes.MissingRequiredData, { debugMessage: 'Missing sensitive card info' });

export async function getIsCardEncryptionV2Enabled(cardId: string, isFlagEnabled: boolean): Promise<boolean> {
  if (!isFlagEnabled) return false;
  const { data } = await apolloClient.query({ query: CardEncryptionVersionDocument, variables: { cardId } });
  return data?.card?.encryptionVersion === CardEncryptionVersion.V2;
}

export async function getSensitiveCardInfo(cardId: string): Promise<{ card?: SensitiveCard }> {
  const panKey = await generateGetPanPassword();
  const cvvKey = await generateCardProcessorPassword();
  const { data } = await apolloClient.query({
    query: CardSensitiveInfoDocument,
    variables: {
      cardId,
      encryptedPanPassword: panKey.encryptedPassword,
      encryptedCvvPassword: cvvKey.encryptedPassword,
    },
    fetchPolicy: 'no-cache',
  });
  if (!data?.card) return {};

  const { kivedPan, cvv } = data.card;
  const plainPan = decryptCardProcessorSecret(kivedPan.encryptedPan, panKey.rawPassword, kivedPan.iv);
  const isMock = config.enableMockCardCvv && cvv.iv === MOCK_CVV_IV;
  const plainCvv = isMock ? MOCK_CVV : decryptCardProcessorSecret(cvv.encryptedCvv, cvvKey.rawPassword, cvv.iv);
  return { card: { ...data.card, plainPan, plainCvv } };
}

export async function getSensitiveCardInfoV2(cardId: string): Promise<{ card: SensitiveCard }> {
  const panKey = await generateGetPanPassword();
  const cvvKey = await generateGetCvvPassword(cardId);
  const { data } = await apolloClient.query({
    query: CardSensitiveInfoV2Document,
    variables: {
      cardId,
      encryptedPanPassword: panKey.encryptedPassword,
      encryptedCvvPassword: cvvKey.encryptedPassword,
      iv: generateRandomHexIV(16),
    },
    fetchPolicy: 'no-cache',
  });
  if (!data?.card) throw missingSensitiveInfo();

  const { kivedPan, cvv2 } = data.card;
  const plainPan = decryptCardProcessorSecret(kivedPan.encryptedPan, panKey.rawPassword, kivedPan.iv);
  const isMock = config.enableMockCardCvv && cvv2.encryptedCvv === MOCK_CVV;
  const plainCvv = isMock ? MOCK_CVV : decryptCardProcessorSecretHex(cvv2.encryptedCvv, cvvKey.rawPasswordHex, cvv2.iv);
  return { card: { ...data.card, plainPan, plainCvv } };
}

/** Comes before every call to the processor: profiles the phone, and says whether the card speaks V2. */
export const prepareProcessorCall =
  (cardId: string): AppThunk<Promise<{ isV2: boolean }>> =>
  async (dispatch, getState) => {
    await dispatch(performTmxProfiling());
    const isFlagEnabled = isCustomerFeatureFlagEnabled(getState().app.customerFeatureFlags)('card_processor_v2');
    return { isV2: await getIsCardEncryptionV2Enabled(cardId, isFlagEnabled) };
  };

/** The secrets go to the caller alone: no action carries them. */
export const getCardSensitiveInfo =
  (cardId: string): AppThunk<Promise<SensitiveCard>> =>
  async (dispatch) => {
    const { isV2 } = await dispatch(prepareProcessorCall(cardId));
    const { card } = await (isV2 ? getSensitiveCardInfoV2(cardId) : getSensitiveCardInfo(cardId));
    if (!card) throw missingSensitiveInfo();
    return card;
  };
