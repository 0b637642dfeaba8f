/*
 * Shows the bonus interest page, or an error or loading screen in its place. The bonus is queried
 * once here and handed down, so the chosen body works from the same result as the checks above it.
 */
import { useTranslation } from '#/core/texts/useTranslation';
import { FullscreenError } from '#/designKit/errorBlock/FullscreenError';
import { FullscreenLoadingWheel } from '#/designKit/pullToRefresh/FullscreenLoadingWheel';
import { ScrollPage } from '../detail/ScrollPage';
import { KivBonusTnC } from './KivBonusTnC';
import { KivPlusUnlockComponent, MissionBonusPayrollUnlockComponent, MissionsComponent } from './missionBodies';
import { type MissionBonus, useCasaMissionBonusV2 } from './useCasaMissionBonusV2';
import './texts';

export function CasaBaseRateDetailScreenV2() {
  const t = useTranslation();
  const bonus = useCasaMissionBonusV2();
  // The error goes first: if both flags are set, the customer gets the screen that can refetch,
  // not the wheel.
  if (bonus.hasError) return <FullscreenError withNavbar refetch={bonus.refetch} />;
  if (bonus.isLoading) return <FullscreenLoadingWheel withNavbar />;
  return (
    <ScrollPage title={t('accounts.deposit.missionBonus.title')}>
      <Body missionBonusQuery={bonus} />
      <KivBonusTnC />
    </ScrollPage>
  );
}

/**
 * KivPlus outranks payroll: a customer with both sees the KivPlus body.
 */
function Body(props: { missionBonusQuery: MissionBonus }) {
  const { hasKivPlus, isPayrollBonusActive } = props.missionBonusQuery;
  if (hasKivPlus) return <KivPlusUnlockComponent {...props} />;
  return isPayrollBonusActive ? <MissionBonusPayrollUnlockComponent {...props} /> : <MissionsComponent {...props} />;
}
