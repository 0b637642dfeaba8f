import { apolloClient } from '#/core/graphql/apolloClient';
import { generateRequestId } from '#/core/graphql/generateRequestId';
import { useTypedDispatch } from '#/core/state/hooks';
import { settleDeed } from '#/core/submission/repeatIfUnanswered';
import { confirmed } from '#/domain/cards/data/useCardErrorAlert';
import { useLoading } from '#/domain/cards/data/useLoading';
import { getSensitiveCardInfoV2, prepareProcessorCall } from '#/domain/cards/secrets/sensitiveCardInfo';
import { encryptPin, encryptPinV2 } from '../secrets/encryptPin';
import { UpdateSecurePinDocument, UpdateSecurePinV2Document } from './activation.generated';

/** Under one request id, the bank answers a repeat without another security check. */
function once(send: (context: { requestId: string; isRepeatable: true }) => Promise<boolean | undefined>) {
  const requestId = generateRequestId();
  return settleDeed(async () => confirmed(await send({ requestId, isRepeatable: true })));
}

async function sendPinV2(cardId: string, pin: string) {
  const { card } = await getSensitiveCardInfoV2(cardId);
  const variables = { cardId, encryptedPIN: await encryptPinV2(cardId, pin, card.plainPan) };
  return once(async (context) => {
    const options = { mutation: UpdateSecurePinV2Document, variables, context, fetchPolicy: 'no-cache' } as const;
    return (await apolloClient.mutate(options)).data?.updateSecurePinV2;
  });
}

async function sendPin(cardId: string, pin: string) {
  const variables = { cardId, input: await encryptPin(pin) };
  return once(async (context) => {
    const options = { mutation: UpdateSecurePinDocument, variables, context, fetchPolicy: 'no-cache' } as const;
    return (await apolloClient.mutate(options)).data?.updateSecurePin;
  });
}

export function useUpdateSecureCardPin() {
  const dispatch = useTypedDispatch();
  const { isLoading, track } = useLoading();

  const updateSecureCardPin = ({ cardId, pin }: { cardId: string; pin: string }) =>
    track(async () => {
      const { isV2 } = await dispatch(prepareProcessorCall(cardId));
      await (isV2 ? sendPinV2(cardId, pin) : sendPin(cardId, pin));
    });

  return [{ isLoading }, { updateSecureCardPin }] as const;
}
