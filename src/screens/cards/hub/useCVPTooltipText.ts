import './texts';
import { useDayjsi18n } from '#/components/calendar/useDayjsi18n';
import { useTranslation } from '#/core/texts/useTranslation';
import { useCvpProgram } from '#/domain/rewards/programme/useCvpProgram';
import { useCvpProgramData } from '#/domain/rewards/programme/useCvpProgramData';
import { useIsCvpCampaignEnabled } from '#/domain/rewards/programme/useIsCvpCampaignEnabled';

/** What a new customer should know of their programme; empty for everybody else. */
export function useCVPTooltipText(): string {
  const t = useTranslation();
  const dates = useDayjsi18n();
  const { isNTB, hasSelectedCvpType } = useCvpProgram();
  const { data } = useCvpProgramData();
  const { isNtbCvpEnabled } = useIsCvpCampaignEnabled();
  const freeUntil = data?.freeProgramSelectionUntilDate;
  if (!isNTB || !hasSelectedCvpType || !isNtbCvpEnabled || !freeUntil) return '';
  return t('cards.cvp.tooltip.freeUntil', { date: dates.getLocalisedFormat('dayMonthYear', freeUntil) });
}
