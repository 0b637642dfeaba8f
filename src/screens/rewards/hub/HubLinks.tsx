/*
 * Draws the hub's list of further reward pages as rows that each open a route. The rows come from
 * a fixed table, and the component removes those that do not apply to this customer, judging by
 * feature flags, the referral settings, membership and open scratch cards. Row texts are looked up
 * by the row's key, so the table holds no wording.
 */
import { useIsKivPicksMember } from '#/domain/rewards/kivPicks/useIsKivPicksMember';
import { MGMEntrySource } from '#/domain/rewards/referral/MGMEntrySource';
import { useMgmConfig } from '#/domain/rewards/referral/useMgmConfig';
import { useOpenScratchCardCampaignsQuery } from '#/domain/rewards/scratchCards/scratchCards.generated';
import './texts';
import { StyleSheet } from 'react-native';
import { CardRow } from '#/components/groundPage/CardRow';
import { useIsCustomerFeatureFlagEnabled } from '#/core/flags/useIsCustomerFeatureFlagEnabled';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import type { KivIconName } from '#/designKit/icon/KivIconName';
import { Module } from '#/designKit/moduleContainer/Module';
import { Spacings } from '#/designKit/theme/Spacings';
import { RewardsHubTab } from './RewardsHubTab';
import { useIsRewardsHub2Enabled } from './useIsRewardsHub2Enabled';

/**
 * `key` does three jobs: React key, name in the hiding rules, and last part of the text keys. A
 * new key therefore needs a title and a description text under `discover.rewards.hub.link`.
 */
type HubLink = {
  key: 'discover' | 'kivPlus' | 'referral' | 'scratchCards' | 'merchants' | 'joinByCode' | 'kivPicks';
  icon: KivIconName;
  open: () => void;
};

/** Rewards with a page of their own that have no balance. A new one is one more line. */
const LINKS: readonly HubLink[] = [
  {
    key: 'discover',
    icon: 'insight',
    open: () => NavigationService.navigateWithParams(Routes.DiscoverHome),
  },
  {
    key: 'kivPlus',
    icon: 'rewards',
    open: () => NavigationService.navigateWithParams(Routes.KivPlusBenefitScreen, { entryPoint: 'RewardsHub' }),
  },
  {
    key: 'referral',
    icon: 'people',
    // The function body runs on press, so routes and parameters are read then and not when the
    // table is built.
    open: () =>
      NavigationService.navigateWithParams(Routes.DiscoverMGMDetailScreen, { source: MGMEntrySource.PROGRESS }),
  },
  {
    key: 'merchants',
    icon: 'promotions',
    open: () => NavigationService.navigateWithParams(Routes.DiscoverExclusiveOffers),
  },
  {
    key: 'joinByCode',
    icon: 'tick',
    open: () => NavigationService.navigateWithParams(Routes.JoinByCodeScreen),
  },
  // The last two, since they may come late.
  {
    key: 'scratchCards',
    icon: 'gift',
    open: () => NavigationService.navigateWithParams(Routes.DiscoverScratchCardsScreen),
  },
  {
    key: 'kivPicks',
    icon: 'shopping',
    // Leads to a tab of the hub's home route, unlike the rows above, which open pages of their
    // own.
    open: () => NavigationService.navigateWithParams(Routes.RewardsHubHome, { tab: RewardsHubTab.kivPicks }),
  },
];

export function HubLinks() {
  const t = useTranslation();
  // The flag is worded negatively: enabled means scratch cards are off. Only then is the query
  // below needed, because with the flag disabled the row shows regardless of cards.
  const isSwitchedOff = useIsCustomerFeatureFlagEnabled('disable_scratch_card_v1');
  // Whoever has cards can still scratch them.
  const { data } = useOpenScratchCardCampaignsQuery({ skip: !isSwitchedOff });
  // False until the answer arrives, so with scratch cards switched off the row appears late or not
  // at all. Two open campaigns give true, an empty list gives false.
  const hasCards = Boolean(data?.openScratchCardCampaigns.length);
  const { isMgmOn } = useMgmConfig();
  // The second hub has a tab for them. In the first, a member's offers go on paying.
  const isHub2Enabled = useIsRewardsHub2Enabled();
  const isKivPicksMember = useIsKivPicksMember();
  // Only rows with a condition are listed; a key that is absent counts as shown. With scratch
  // cards switched off and one open campaign, `true && !true` is false and the row stays. The
  // kivPicks row needs both the first hub and a member: a member in the second hub does not get
  // it.
  const isHidden: Partial<Record<HubLink['key'], boolean>> = {
    scratchCards: isSwitchedOff && !hasCards,
    referral: !isMgmOn,
    kivPicks: isHub2Enabled || !isKivPicksMember,
  };
  // Filtering keeps the table's order, so the rows that may appear late are added at the bottom
  // and do not push others down, except the scratch card row above kivPicks.
  const links = LINKS.filter(({ key }) => !isHidden[key]);
  return (
    <Module
      headerTitle={t('discover.rewards.hub.more')}
      moduleContainerStyle={styles.module}
      moduleBodyStyle={styles.body}
    >
      {links.map(({ key, icon, open }) => (
        <CardRow
          key={key}
          leftIcon={icon}
          titleDefaultFontType="BodyLightBlack"
          title={t(`discover.rewards.hub.link.${key}`)}
          description={t(`discover.rewards.hub.link.${key}.description`)}
          rightIcon="chevronForward"
          onPress={open}
        />
      ))}
    </Module>
  );
}

const styles = StyleSheet.create({
  module: { marginHorizontal: Spacings.L },
  body: { padding: 0, overflow: 'hidden' },
});
