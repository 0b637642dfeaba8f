import { AppError, FrontendErrorCodes } from '#/core/errors/AppError';
import { apolloClient } from '#/core/graphql/apolloClient';
import { useQueryState } from '#/core/graphql/useQueryState';
import { Logger } from '#/core/log/Logger';
import { GET_CARD_TAG } from '#/domain/cards/data/cardQueries';
import { useCurrentLinkedAccount } from '#/domain/cards/data/useCurrentLinkedAccount';
import { useLoading } from '#/domain/cards/data/useLoading';
import { DashboardNoticesDocument } from '#/domain/notifications/notices/notices.generated';
import {
  CardRenewalAddressConfirmationDocument,
  ConfirmCardRenewalAddressDocument,
  useCardRenewalAddressConfirmationQuery,
  useCardRenewalRecordQuery,
} from './renewal.generated';

export function useCardRenewalInfo() {
  const cardQuery = useCurrentLinkedAccount();
  const cardId = cardQuery.mainCard?.id ?? '';
  const addressConfirmationQuery = useQueryState(
    useCardRenewalAddressConfirmationQuery({ variables: { cardId }, skip: !cardId, fetchPolicy: 'cache-and-network' }),
    (data) => data.cardRenewalAddressConfirmation,
  );
  const confirmationRecord = addressConfirmationQuery.data;
  const variables = { cardId, cardRenewalId: confirmationRecord?.cardRenewalId ?? '' };
  const renewalQuery = useQueryState(
    useCardRenewalRecordQuery({ variables, skip: !confirmationRecord }),
    (data) => data.cardRenewalRecord,
  );
  const { isLoading: confirmationLoading, track } = useLoading();

  const confirmAddress = () =>
    track(async () => {
      const { data } = await apolloClient.mutate({ mutation: ConfirmCardRenewalAddressDocument, variables });
      if (!data?.confirmCardRenewalAddress.confirmed) throw new AppError(FrontendErrorCodes.MissingRequiredData);
      await apolloClient
        .refetchQueries({ include: [CardRenewalAddressConfirmationDocument, DashboardNoticesDocument] })
        .catch((error: unknown) => Logger.error(error, {}, GET_CARD_TAG));
    });

  return {
    cardQuery,
    addressConfirmationQuery,
    confirmationRecord,
    renewalQuery,
    renewalRecord: renewalQuery.data,
    confirmationLoading,
    confirmAddress,
  };
}
