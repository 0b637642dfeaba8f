import { useEffect, useMemo } from 'react';
import { Journey, Logger, Squad } from '#/core/log/Logger';
import { getLocalizedString } from '#/core/referenceData/localized';
import { useLocale } from '#/core/texts/useLocale';
import type { IpoItem } from '../ipoStatuses';

/** Other schemes could start an app or run a script. */
const SAFE_ADDRESS = /^https:\/\/[a-z\d](?:[a-z\d.-]*[a-z\d])?(?::\d+)?(?:[/?#]\S*)?$/i;

export function useProspectusUrl({ narrativeEn, narrativeZh }: Pick<IpoItem['ipo'], 'narrativeEn' | 'narrativeZh'>) {
  const locale = useLocale();
  const prospectusUrl =
    narrativeEn || narrativeZh
      ? getLocalizedString(locale, { english: narrativeEn || (narrativeZh ?? ''), chinese: narrativeZh })
      : undefined;
  const isProspectusUrlValid = useMemo(() => SAFE_ADDRESS.test(prospectusUrl ?? ''), [prospectusUrl]);

  useEffect(() => {
    if (!prospectusUrl || isProspectusUrlValid) return;
    Logger.warn(
      'BasicInformationSection: invalid prospectus URL',
      { prospectusUrl },
      { squad: Squad.INVESTMENTS, journey: Journey.INVESTMENT_IPO },
    );
  }, [prospectusUrl, isProspectusUrlValid]);

  return { prospectusUrl, isProspectusUrlValid };
}
