import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { openUrl } from '#/core/device/urls';
import { ErrorService } from '#/core/errors/ErrorService';
import { apolloClient } from '#/core/graphql/apolloClient';
import { GqlErrorCodes } from '#/core/graphql/schema.generated';
import { usePollWhileShown } from '#/core/graphql/usePollWhileShown';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useRunInFront } from '#/core/navigation/useRunInFront';
import { useLocale } from '#/core/texts/useLocale';
import { ClaimVisitDocument, StartClaimVisitDocument } from '../claims.generated';
import { getClaimPageUrl } from './getClaimPageUrl';

const POLL_INTERVAL = 3000;

async function startVisit(policyId: string): Promise<string> {
  const { data } = await apolloClient.mutate({ mutation: StartClaimVisitDocument, variables: { input: { policyId } } });
  if (!data?.startClaimVisit) throw new Error('The bank gave no ticket for the claim page.');
  return data.startClaimVisit;
}

async function isVisitDone(ticket: string): Promise<boolean> {
  const { data } = await apolloClient.query({
    query: ClaimVisitDocument,
    variables: { ticket },
    fetchPolicy: 'no-cache',
  });
  return data?.isClaimVisitDone === true;
}

/** Opens the insurer's claim page, and moves on once the customer has sent something there. */
export function useClaimVisit(policyId: string) {
  const locale = useLocale();
  const navigation = useNavigation();
  const runInFront = useRunInFront();
  // The customer may finish in a tab that was opened earlier.
  const [tickets, setTickets] = useState<string[]>([]);
  const [state, setState] = useState<'idle' | 'opening' | 'failed' | 'ended'>('idle');

  async function visit() {
    const ticket = await startVisit(policyId);
    if (!navigation.isFocused()) return;
    await openUrl(getClaimPageUrl(policyId, ticket, locale));
    setTickets((earlier) => [...earlier, ticket]);
  }

  function open() {
    setState('opening');
    visit().then(
      () => setState('idle'),
      (error: unknown) => setState(ErrorService.getErrorCode(error) === GqlErrorCodes.Forbidden ? 'ended' : 'failed'),
    );
  }

  usePollWhileShown(
    async () => {
      const isDone = (await Promise.all(tickets.map(isVisitDone))).includes(true);
      if (isDone) runInFront(() => NavigationService.replace(Routes.InsuranceClaimsProcessingScreen));
    },
    POLL_INTERVAL,
    { skip: tickets.length === 0 },
  );

  return { open, state, hasOpened: tickets.length > 0 };
}
