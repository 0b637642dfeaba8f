/*
 * Builds the three bodies of the bonus page: standard, payroll and KivPlus. They share a template
 * that shows the current rate on top and differ in the sections below it. The query result comes
 * in as a prop from the screen, and its `values` fill the placeholders of the texts on the way
 * down.
 */
import type { ReactNode } from 'react';
import { useTranslation } from '#/core/texts/useTranslation';
import { Text } from '#/designKit/text/Text';
import { useIsFxHubRevampEnabled } from '#/domain/fx/exchange/flags';
import { BrandCard } from '../detail/BrandCard';
import { MissionChips } from './MissionChips';
import { getOnPress } from './missionRoutes';
import { PayrollUnlockExtraSection } from './PayrollUnlockExtraSection';
import { RateDivider } from './RateDivider';
import { RateSectionV2 } from './RateSectionV2';
import type { MissionBonus } from './useCasaMissionBonusV2';
import './texts';

type Props = { missionBonusQuery: MissionBonus };
/**
 * `values` keeps the type it has in the query result, so the template follows when that changes.
 */
type TemplateProps = Pick<MissionBonus, 'values'> & { title: string; children: ReactNode };

/**
 * The plain case, with nothing unlocked to announce: the rate, then the missions.
 */
export function MissionsComponent({ missionBonusQuery }: Props) {
  const t = useTranslation();
  return (
    <MissionBonusBodyTemplate
      title={t('accounts.deposit.missionBonus.currentRate.title')}
      values={missionBonusQuery.values}
    >
      <MissionsSection missionBonusQuery={missionBonusQuery} />
    </MissionBonusBodyTemplate>
  );
}

/**
 * Puts the unlocked payroll bonus, with its extra actions, ahead of the missions, which stay on
 * offer below.
 */
export function MissionBonusPayrollUnlockComponent({ missionBonusQuery }: Props) {
  const t = useTranslation();
  const { values } = missionBonusQuery;
  return (
    <MissionBonusBodyTemplate title={t('accounts.deposit.missionBonus.currentRate.title.payroll')} values={values}>
      <RateSectionV2
        headerPill={t('accounts.deposit.missionBonus.payrollUnlocked.pill')}
        title={t('accounts.deposit.missionBonus.payrollUnlocked.title', values)}
        description={t('accounts.deposit.missionBonus.payrollUnlocked.description', values)}
      >
        <PayrollUnlockExtraSection />
      </RateSectionV2>
      <MissionsSection missionBonusQuery={missionBonusQuery} />
    </MissionBonusBodyTemplate>
  );
}

/**
 * Places the missions inside its own section instead of using MissionsSection. That leaves out the
 * divider and the KivPlus offer, which a member has no use for. The divider's note on how long a
 * mission counts is therefore repeated under the chips. The pill's key ends in `allActive` when
 * all bonuses are active, otherwise in `kivPlus.pill`.
 */
export function KivPlusUnlockComponent({ missionBonusQuery }: Props) {
  const t = useTranslation();
  const { values, isAllBonusActive } = missionBonusQuery;
  return (
    <MissionBonusBodyTemplate title={t('accounts.deposit.missionBonus.currentRate.title.kivPlus')} values={values}>
      <RateSectionV2
        headerPill={t(`accounts.deposit.missionBonus.${isAllBonusActive ? 'allActive' : 'kivPlus.pill'}`)}
        title={t('accounts.deposit.missionBonus.plan.kivPlus', values)}
        description={t('accounts.deposit.missionBonus.description', values)}
      >
        <Missions missionBonusQuery={missionBonusQuery} />
        <Text type="Label2LightGrey700">{t('accounts.deposit.missionBonus.rateSection.divider.subTitle')}</Text>
      </RateSectionV2>
    </MissionBonusBodyTemplate>
  );
}

/**
 * The percent sign is added here and in the texts, so `values` must hold percent numbers and not
 * fractions. A base rate of 1 and an active bonus of 2 read "1% base + 2% bonus".
 */
function MissionBonusBodyTemplate({ title, values, children }: TemplateProps) {
  const t = useTranslation();
  return (
    <>
      <BrandCard>
        <Text type="Label1LightWhite">{title}</Text>
        <Text type="DisplayBoldWhite" hasTabularFigures>{`${values.currentRate}%`}</Text>
        <Text type="Label1MediumWhite">{t('accounts.deposit.missionBonus.currentRate.parts', values)}</Text>
        <Text type="Label2LightWhite">{t('accounts.deposit.missionBonus.currentRate.note', values)}</Text>
      </BrandCard>
      {children}
    </>
  );
}

/**
 * Shared by the standard and payroll bodies. The pill shows up once all bonuses are active; until
 * then undefined leaves it out.
 */
function MissionsSection({ missionBonusQuery }: Props) {
  const t = useTranslation();
  const { values, isAllBonusActive } = missionBonusQuery;
  return (
    <>
      <RateDivider />
      <RateSectionV2
        headerPill={isAllBonusActive ? t('accounts.deposit.missionBonus.allActive') : undefined}
        title={t('accounts.deposit.missionBonus.plan.general', values)}
        description={t('accounts.deposit.missionBonus.description', values)}
      >
        <Missions missionBonusQuery={missionBonusQuery} />
        <Text type="Label2LightGrey700">{t('accounts.deposit.missionBonus.kivPlusOffer', values)}</Text>
      </RateSectionV2>
    </>
  );
}

/**
 * Joins the chips to the routes. MissionChips calls back with an id and a drawer, but the route
 * also depends on a feature flag. The flag comes from a hook, which has to run in a component, so
 * it is read here and slipped in as the second argument.
 */
function Missions({ missionBonusQuery: { missions } }: Props) {
  const isFxHubRevampEnabled = useIsFxHubRevampEnabled();
  return <MissionChips missions={missions} getOnPress={(id, drawer) => getOnPress(id, isFxHubRevampEnabled, drawer)} />;
}
