/*
 * Registers invitation codes for the customer and keeps the Apollo cache in step.
 * `useJoinCampaign` hands `registerCodes` to the shared submission hook, which is given ways to
 * send, to find out about a lost answer and to refresh. A successful send first adds the codes to
 * the cached list, and `refresh` later reads the server's own state.
 */
import '#/domain/orders/texts';
import type { AppError } from '#/core/errors/AppError';
import { apolloClient } from '#/core/graphql/apolloClient';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { done, type Submission } from '#/core/submission/Submission';
import { useSubmission } from '#/core/submission/useSubmission';
import { GetPersonalizedCampaignSlugsDocument } from '../eligibleCampaigns.generated';
import { CampaignCodesDocument, JoinedCampaignsDocument } from '../progress.generated';
import {
  FindRegistrationDocument,
  RegisteredInvitationCodesDocument,
  RegisterInvitationCodesDocument,
} from './registration.generated';

type Codes = readonly string[];

const readAgain = (query: (typeof SHOWN_ON_CARDS)[number]) =>
  apolloClient.query({ query, fetchPolicy: 'network-only' });

/**
 * Queries whose answers change when a campaign is joined. `refresh` reads each from the network,
 * past the cache.
 */
const SHOWN_ON_CARDS = [
  GetPersonalizedCampaignSlugsDocument,
  RegisteredInvitationCodesDocument,
  CampaignCodesDocument,
  JoinedCampaignsDocument,
] as const;

/** Pages that stand open know at once, however late the list is read again. */
function addToKnownCodes(codes: Codes) {
  const query = RegisteredInvitationCodesDocument;
  const known = apolloClient.readQuery({ query })?.registeredInvitationCodes;
  // With no list in the cache nothing is written, since the new codes alone would pass for the
  // whole list.
  if (!known) return;
  apolloClient.writeQuery({ query, data: { registeredInvitationCodes: [...new Set([...known, ...codes])] } });
}

const registerCodes: Submission<Codes, Codes> = {
  name: 'RegisterInvitationCodes',
  title: 'order.campaign',
  tellsApart: true,
  // The codes passed on are those the server's answer names, not those sent. An answer without
  // data gives undefined.
  async send(codes, requestId) {
    const variables = { input: { codes: [...codes], requestId } };
    const { data } = await apolloClient.mutate({ mutation: RegisterInvitationCodesDocument, variables });
    if (!data) return undefined;
    addToKnownCodes(data.registerInvitationCodes.codes);
    return done(data.registerInvitationCodes.codes);
  },
  /** Brings what the lost answer would have told the pages that stand open. */
  async find({ order }) {
    // Must ask the network, as the cache cannot know whether the lost request went through. Only
    // when all the ordered codes are registered does it count as done.
    const { data } = await apolloClient.query({ query: FindRegistrationDocument, fetchPolicy: 'network-only' });
    return order.every((code) => data?.registeredInvitationCodes.includes(code)) ? done(order) : null;
  },
  // Evicting `campaignSteps` makes Apollo fetch again the active queries that read that field,
  // whatever their variables.
  refresh: () =>
    Promise.all([
      ...SHOWN_ON_CARDS.map(readAgain),
      apolloClient.refetchQueries({ updateCache: (cache) => cache.evict({ fieldName: 'campaignSteps' }) }),
    ]),
};

const showSuccess = () => NavigationService.navigateWithParams(Routes.CampaignRegistrationSuccess);

/** Joins a campaign by its codes, then shows the success page. The screen stands in a `SubmissionFrame`. */
export const useJoinCampaign = (onRefused: (error: AppError) => void, onDone = showSuccess) =>
  useSubmission(registerCodes, {
    onDone,
    onRefused,
  });
