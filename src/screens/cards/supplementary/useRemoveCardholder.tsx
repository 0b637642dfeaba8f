import './texts';
import { useState } from 'react';
import { errorCodeOf } from '#/core/errors/errorCodeOf';
import { useErrorAlert } from '#/core/errors/useErrorAlert';
import { apolloClient } from '#/core/graphql/apolloClient';
import { forget } from '#/core/graphql/changeList';
import { repeatIfUnanswered } from '#/core/submission/repeatIfUnanswered';
import { useSubmitOnce } from '#/core/submission/useSubmitOnce';
import { useTranslation } from '#/core/texts/useTranslation';
import { PopupAlert } from '#/designKit/popupAlert/PopupAlert';
import {
  RemoveCardholderDocument,
  SupplementaryCardholdersDocument,
  type SupplementaryCardholdersQuery,
} from './supplementary.generated';

export type Cardholder = SupplementaryCardholdersQuery['supplementaryCardholders'][number];

/** Asks before it removes somebody. */
export function useRemoveCardholder() {
  const t = useTranslation();
  const [holder, setHolder] = useState<Cardholder>();
  const [isAsking, setIsAsking] = useState(false);
  const { errorAlert, openErrorAlert } = useErrorAlert();
  const { submit, isSubmitting } = useSubmitOnce(async (id: string) => {
    await repeatIfUnanswered(() => apolloClient.mutate({ mutation: RemoveCardholderDocument, variables: { id } }));
    forget(apolloClient.cache, { __typename: 'SupplementaryCardholder', id });
    // An answer that was on its way may bring them back.
    void apolloClient
      .query({ query: SupplementaryCardholdersDocument, fetchPolicy: 'network-only' })
      .catch(() => undefined);
  });
  const close = () => setIsAsking(false);

  function remove() {
    if (!holder) return;
    submit(holder.id).then(close, (error: unknown) => {
      close();
      openErrorAlert({ errorCodeToTranslate: errorCodeOf(error) });
    });
  }

  return {
    askToRemove(chosen: Cardholder) {
      setHolder(chosen);
      setIsAsking(true);
    },
    removalDialogs: (
      <>
        <PopupAlert
          isVisible={isAsking}
          isLoading={isSubmitting}
          title={t('cards.supplementaryCard.remove.title', { name: holder?.name })}
          description={t(`cards.supplementaryCard.remove.${holder?.isPending ? 'invitation' : 'card'}`)}
          primaryButton={{ label: t('cards.supplementaryCard.remove.confirm'), onPress: remove }}
          secondaryButton={{ label: t('common.cta.cancel'), onPress: close }}
          onCancel={close}
        />
        {errorAlert}
      </>
    ),
  };
}
