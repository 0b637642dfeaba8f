/*
 * Joins a campaign's figures with the customer's registration and passes them to
 * ScratchCardProgress. It shows nothing while they load or when they fail.
 */
import { useRegisteredInvitationCodesQuery } from '#/domain/rewards/campaigns/registration/registration.generated';
import { ScratchCardProgress } from './ScratchCardProgress';
import { useScratchCardData } from './useScratchCardData';

type Props = { invitationCode?: string | null; scratchCardCampaignId?: string; theme?: string | null };

/** What a post's scratch-card campaign has brought the customer. */
export function ScratchCardSection({ invitationCode, scratchCardCampaignId, theme }: Props) {
  // Reads only what the cache already holds and sends no request, so the list of codes has to be
  // fetched elsewhere.
  const { data } = useRegisteredInvitationCodesQuery({ fetchPolicy: 'cache-only', skip: !scratchCardCampaignId });
  const { isLoading, hasError, registered, ...campaign } = useScratchCardData(scratchCardCampaignId);
  if (isLoading || hasError) return null;

  // Either the campaign's own enrolment or the post's code among the registered ones counts as
  // joined. Without a code or a cached list this part is false.
  const hasJoinedByPost = Boolean(invitationCode && data?.registeredInvitationCodes.includes(invitationCode));
  return <ScratchCardProgress {...campaign} theme={theme} registered={registered || hasJoinedByPost} />;
}
