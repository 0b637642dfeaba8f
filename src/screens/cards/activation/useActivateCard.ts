import { apolloClient } from '#/core/graphql/apolloClient';
import type { CardActivationInput } from '#/core/graphql/schema.generated';
import { getLatestCardInfo, refetchCardAccountInfo } from '#/domain/cards/data/cardQueries';
import { confirmed } from '#/domain/cards/data/useCardErrorAlert';
import { useLoading } from '#/domain/cards/data/useLoading';
import { ActivateCardV2Document } from './activation.generated';
import { useUpdateSecureCardPin } from './useUpdateSecureCardPin';

async function sendActivation(input: CardActivationInput): Promise<void> {
  try {
    const { data } = await apolloClient.mutate({
      mutation: ActivateCardV2Document,
      variables: { input },
      // The cache would keep the code in the name of the field.
      fetchPolicy: 'no-cache',
    });
    confirmed(data?.activateCardV2.activatedAt);
  } catch (error) {
    // Perhaps only the answer was lost.
    const card = await getLatestCardInfo().catch(() => undefined);
    if (card?.cardId !== input.cardId || !card.activatedAt) throw error;
  }
}

export function useActivateCard() {
  const { isLoading, track } = useLoading();
  const [, { updateSecureCardPin }] = useUpdateSecureCardPin();

  const activateCard = ({ cardId, pin, activationCode }: CardActivationInput & { pin: string }) =>
    track(async () => {
      await updateSecureCardPin({ cardId, pin });
      await sendActivation({ cardId, activationCode });
      await refetchCardAccountInfo();
    });

  return [{ isLoading }, { activateCard }] as const;
}
