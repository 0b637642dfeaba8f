/*
 * Draws a banner that advertises the highest mission bonus, counts the missions done and opens the
 * detail screen on press.
 */
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { GradientBanner } from '../home/banners/GradientBanner';
import { useCasaMissionBonusV2 } from './useCasaMissionBonusV2';
import './texts';

/** The way to the missions, with where the customer stands. */
export function MissionBonusCard() {
  const t = useTranslation();
  const { missions, values } = useCasaMissionBonusV2();
  // No missions means no banner, whatever the reason the list is empty. The hooks stay above this
  // return, since React needs them in the same order on each render.
  if (missions.length === 0) return null;
  // Two active missions out of four read "2 of 4 missions done".
  const done = missions.filter(({ isActive }) => isActive).length;
  return (
    <GradientBanner
      title={t('accounts.deposit.missionBonus.card.title', values)}
      subtitle={t('accounts.deposit.missionBonus.card.progress', { done, count: missions.length })}
      gradient="T1BlueGreen"
      imageType="promotions"
      onPress={() => NavigationService.navigateWithParams(Routes.CasaBaseRateDetailV2)}
    />
  );
}
