import { Journey, Logger, Squad } from '#/core/log/Logger';
import { formatMessage } from '#/core/texts/formatMessage';
import { useGetMgmConfigQuery } from '#/domain/rewards/referral/referral.generated';
import { useMgmProfile } from '#/domain/rewards/referral/useMgmProfile';
import { shareMessage } from '#/platform/share/shareMessage';

/** Nothing to press while there is nothing to share, or while the code in it is not known. */
export function useOnPressShare(slug: string, shareText: string | null | undefined): (() => Promise<void>) | undefined {
  const needsCode = shareText?.includes('{referralCode}') ?? false;
  const { mgmCode } = useMgmProfile(!needsCode).data;
  const { data } = useGetMgmConfigQuery({ skip: !needsCode, fetchPolicy: 'cache-and-network' });
  // While the programme is paused, nobody can apply with the code.
  if (!shareText || (needsCode && !(mgmCode && data?.mgmCurrentCampaign?.isMgmOn))) return undefined;

  return async () => {
    try {
      await shareMessage(formatMessage(shareText, { referralCode: mgmCode ?? '' }));
    } catch (error) {
      const debugMessage = `Featured Post share failed, slug ${slug}`;
      Logger.error(error, { debugMessage }, { squad: Squad.MARKETING_TECH, journey: Journey.MGM });
    }
  };
}
