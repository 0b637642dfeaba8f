import { apolloClient } from '#/core/graphql/apolloClient';
import type { LinkedAccountType } from '#/core/graphql/schema.generated';
import { useHoldWayBack } from '#/core/navigation/wayBack';
import { CanSwitchLinkedAccountDocument } from '#/domain/cards/data/cardData.generated';
import { readMainCardAgain, refetchCardAccountInfo } from '#/domain/cards/data/cardQueries';
import { confirmed, useCardErrorAlert } from '#/domain/cards/data/useCardErrorAlert';
import { useLoading } from '#/domain/cards/data/useLoading';
import { SwitchAccountLinkageDocument } from './spendingAccount.generated';

/** Nothing when the answer has no data. */
export async function switchLinkedAccount(targetAccountType: LinkedAccountType) {
  const { data } = await apolloClient.mutate({
    mutation: SwitchAccountLinkageDocument,
    variables: { input: { targetAccountType } },
  });
  return data?.switchAccountLinkage;
}

export function useSwitchAccount(target: LinkedAccountType) {
  const { errorAlert, report } = useCardErrorAlert();
  const { isLoading, track } = useLoading();
  useHoldWayBack(isLoading);

  async function switchAccount() {
    try {
      confirmed(await switchLinkedAccount(target));
      void refetchCardAccountInfo();
    } catch (error) {
      // Perhaps only the answer was lost.
      if ((await readMainCardAgain())?.cardLink.linkedAccountType !== target) throw error;
    }
  }

  /** A credit line on hold can be left, but not gone back to. */
  function readWhetherItCanGoBack() {
    const asked = apolloClient.query({ query: CanSwitchLinkedAccountDocument, fetchPolicy: 'network-only' });
    asked.catch(() => undefined);
  }

  const send = (onSwitched: (() => void) | undefined) =>
    track(switchAccount).then(() => {
      readWhetherItCanGoBack();
      onSwitched?.();
    }, report);

  return { send, isLoading, errorAlert };
}
