import type { RewardDefinitionId } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import type { Visibility } from '#/designKit/popupAlert/useIsVisible';
import { getStrArray } from './getStrArray';
import { MISSION_KINDS } from './missionKinds';
import { getOnPress } from './missionRoutes';
import { useCasaMissionBonusV2 } from './useCasaMissionBonusV2';
import './texts';

/** Editors mark what stands out with square brackets. */
const toMarkdown = (text: string) =>
  getStrArray(text).reduce((marked, phrase) => marked.replace(`[${phrase}]`, () => `**${phrase}**`), text);

/** The missions as the first base-rate screen has them: the same figures, with its own words and ways on. */
export function useCasaMissionBonus() {
  const t = useTranslation();
  const bonus = useCasaMissionBonusV2();
  const openPayrollHub = () => NavigationService.navigateWithParams(Routes.PayrollHub);

  return {
    ...bonus,
    savingText: toMarkdown(t('accounts.deposit.missionBonus.saving', bonus.values)),
    earnText: toMarkdown(t('accounts.deposit.missionBonus.earn', bonus.values)),
    getOnPress: (id: RewardDefinitionId, drawer?: Visibility) =>
      MISSION_KINDS[id] === 'payroll' && bonus.isPayrollBonusActive ? openPayrollHub : getOnPress(id, false, drawer),
  };
}
