import { apolloClient } from '#/core/graphql/apolloClient';
import { useTypedDispatch } from '#/core/state/hooks';
import { confirmed } from '#/domain/cards/data/useCardErrorAlert';
import { useLoading } from '#/domain/cards/data/useLoading';
import { getSensitiveCardInfoV2, prepareProcessorCall } from '#/domain/cards/secrets/sensitiveCardInfo';
import { encryptPin, encryptPinV2 } from '../secrets/encryptPin';
import { UpdateSecurePinDocument, UpdateSecurePinV2Document } from './activation.generated';

async function sendPinV2(cardId: string, pin: string) {
  const { card } = await getSensitiveCardInfoV2(cardId);
  const variables = { cardId, encryptedPIN: await encryptPinV2(cardId, pin, card.plainPan) };
  const { data } = await apolloClient.mutate({
    mutation: UpdateSecurePinV2Document,
    variables,
    fetchPolicy: 'no-cache',
  });
  return data?.updateSecurePinV2;
}

async function sendPin(cardId: string, pin: string) {
  const variables = { cardId, input: await encryptPin(pin) };
  const { data } = await apolloClient.mutate({ mutation: UpdateSecurePinDocument, variables, fetchPolicy: 'no-cache' });
  return data?.updateSecurePin;
}

export function useUpdateSecureCardPin() {
  const dispatch = useTypedDispatch();
  const { isLoading, track } = useLoading();

  const updateSecureCardPin = ({ cardId, pin }: { cardId: string; pin: string }) =>
    track(async () => {
      const { isV2 } = await dispatch(prepareProcessorCall(cardId));
      confirmed(await (isV2 ? sendPinV2(cardId, pin) : sendPin(cardId, pin)));
    });

  return [{ isLoading }, { updateSecureCardPin }] as const;
}
