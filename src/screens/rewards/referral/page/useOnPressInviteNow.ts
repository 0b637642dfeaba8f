import { Journey, Logger, Squad } from '#/core/log/Logger';
import { showSnackbar } from '#/core/state/appActions';
import { useTypedDispatch } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { shareInvitation } from '#/platform/share/shareInvitation';
import { trackShareMGMCode } from '../mgmTagging';
import '#/components/hooks/texts';
import './texts';

/** Counts as a share however the sheet closes. */
export function useOnPressInviteNow(referralCode: string | undefined, hasKivPlus: boolean) {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  const form = hasKivPlus ? 'plus' : 'v2';

  return async () => {
    if (!referralCode) return;
    try {
      const outcome = await shareInvitation({
        subject: t(`discover.mgm.inviteNow.shareSubject.${form}`),
        message: t(`discover.mgm.inviteNow.shareMessage.${form}`, { referralCode }),
      });
      if (outcome === 'failed') return void dispatch(showSnackbar({ message: t('components.clipboard.failed') }));
      trackShareMGMCode(referralCode);
      if (outcome === 'copied') dispatch(showSnackbar({ message: t('common.copiedToClipboard') }));
    } catch (error) {
      Logger.error(
        error,
        { debugMessage: 'Sharing of Kiv MGM failed.', hasKivPlus: String(hasKivPlus) },
        { squad: Squad.MARKETING_TECH, journey: Journey.MGM },
      );
    }
  };
}
