/*
 * Joins a campaign and turns a refusal into a popup. The error's code goes through
 * `getRefusalText`: a known reason gets the sign-up title and its own text, and any other code is
 * left to the general error alert to translate.
 */
import './texts';
import { errorCodeOf } from '#/core/errors/errorCodeOf';
import { useErrorAlert } from '#/core/errors/useErrorAlert';
import { useTranslation } from '#/core/texts/useTranslation';
import { getRefusalText } from './getRefusalText';
import { useJoinCampaign } from './useJoinCampaign';

/** Joins a campaign. A refusal says why in a popup, which the screen draws. */
export function useJoinWithAlert(onDone?: () => void) {
  const t = useTranslation();
  const { errorAlert: alert, openErrorAlert } = useErrorAlert();
  const submission = useJoinCampaign((error) => {
    const errorCode = errorCodeOf(error);
    const reason = getRefusalText(errorCode);
    openErrorAlert(
      reason
        ? { title: t('rewards.joinCampaign.refused.title'), description: t(reason) }
        : { errorCodeToTranslate: errorCode },
    );
  }, onDone);
  return { submission, alert };
}
