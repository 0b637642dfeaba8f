/*
 * Runs one attempt at a time to create a consent and open the other bank's page, and reports its
 * progress as a status for the dialog. Each attempt puts its own symbol in running; the countdown,
 * settle and the hiding of the screen clear it. After a wait, share compares the symbols and drops
 * a result that is no longer wanted.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { openUrl } from '#/core/device/urls';
import { GQLError } from '#/core/errors/GQLError';
import { apolloClient } from '#/core/graphql/apolloClient';
import type { ConsumerAccountConsentInput } from '#/core/graphql/schema.generated';
import { IADSFlowStatus } from '../blocks/IADSFlowStatus';
import { IADS_TIMEOUT, MAX_RETRY_COUNT } from '../constants';
import { CreateConsumerAccountConsentDocument } from '../dataSharing.generated';
import { rememberPendingShare } from '../pendingShare';
import { useCountdown } from './useCountdown';

type Options = { isShown: boolean; onError: (error: unknown) => void };

async function createConsent(input: ConsumerAccountConsentInput, isWanted: () => boolean) {
  const { data } = await apolloClient.mutate({ mutation: CreateConsumerAccountConsentDocument, variables: { input } });
  const created = data?.createConsumerAccountConsent;
  // Checked before the share is remembered, so a reply to an abandoned attempt does not replace
  // the pending share.
  if (!created?.consentId || !isWanted()) return undefined;
  // Awaited before the address is returned, so the record exists by the time the customer can come
  // back from the bank.
  await rememberPendingShare(created.consentId, created.redirectUri);
  return created.redirectUri;
}

/** Creates the consent and sends the customer to the other bank, unless they have stopped waiting by then. */
export function useShareStep({ isShown, onError }: Options) {
  const [status, setStatus] = useState<IADSFlowStatus>(IADSFlowStatus.None);
  // Kept across attempts for as long as the hook is mounted; a success does not reset it.
  const failures = useRef(0);
  const running = useRef<symbol>(undefined);
  const countdown = useCountdown(() => {
    running.current = undefined;
    setStatus(IADSFlowStatus.TimeOut);
  });

  function settle(next: IADSFlowStatus) {
    running.current = undefined;
    countdown.stop();
    setStatus(next);
  }

  function countFailure(belowMax: IADSFlowStatus) {
    // With a maximum of 2, the first two failures give belowMax and the third gives
    // RedirectionFailedMax.
    const next = failures.current >= MAX_RETRY_COUNT ? IADSFlowStatus.RedirectionFailedMax : belowMax;
    failures.current += 1;
    settle(next);
    return next;
  }

  // Left standing, the dialog would cover the page to which the customer comes back.
  const abandon = useEffectEvent(() => {
    if (running.current) settle(IADSFlowStatus.None);
  });
  // The cleanup is registered only while the screen is shown, so it runs when the screen is hidden
  // or unmounted.
  useEffect(() => (isShown ? () => abandon() : undefined), [isShown]);

  async function share(input: ConsumerAccountConsentInput) {
    // A second press during an attempt is ignored, so it creates no second consent.
    if (running.current) return;
    const attempt = Symbol();
    running.current = attempt;
    const isWanted = () => running.current === attempt;
    setStatus(IADSFlowStatus.Sharing);
    countdown.start(IADS_TIMEOUT * 1000);

    const redirectUri = await createConsent(input, isWanted).catch((error: unknown) => {
      if (!isWanted()) return undefined;
      // An error that the server reported is not counted as a failure. Others are counted, and
      // once the maximum is reached the dialog takes the place of onError.
      if (error instanceof GQLError) settle(IADSFlowStatus.None);
      else if (countFailure(IADSFlowStatus.None) !== IADSFlowStatus.None) return undefined;
      onError(error);
      return undefined;
    });
    // Asked again because the attempt may have ended while the share was being remembered.
    if (redirectUri === undefined || !isWanted()) return;

    await openUrl(redirectUri).then(
      () => settle(IADSFlowStatus.None),
      () => countFailure(IADSFlowStatus.RedirectionFailed),
    );
  }

  return { status, setStatus, remaining: countdown.remaining, share };
}
