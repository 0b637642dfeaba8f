/*
 * Shows the campaigns handed over as route parameters, with a cover picture, one row per campaign
 * and, where they apply, a last day to join and a terms button. The records pass through three
 * steps before they are drawn: a fresh reading after a change of language, the marking of those
 * joined meanwhile, and the sorting with the default ones first. The group that all the campaigns
 * share steers the hint, the terms, the default code and the screen-view event, and a list of
 * mixed groups goes without these. A press is tracked and then handed to the common press handler,
 * which shares its launcher with the link popup.
 */
import '#/domain/content/texts';
import { useEffect, useState } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { Tagger } from '#/core/analytics/Tagger';
import { capContentfulImageWidth } from '#/core/content/capContentfulImageWidth';
import { useLaunchUrl } from '#/core/device/useLaunchUrl';
import type { ScreenProps } from '#/core/navigation/routes';
import { useLocale } from '#/core/texts/useLocale';
import { useTranslation } from '#/core/texts/useTranslation';
import { Button } from '#/designKit/button/Button';
import { Colors } from '#/designKit/colors/Colors';
import { ExternalLinkPopup } from '#/designKit/popupAlert/ExternalLinkPopup';
import { Spacings } from '#/designKit/theme/Spacings';
import { SAFE_AREA_BOTTOM_PADDING } from '#/designKit/theme/safeArea';
import { BackButtonProps } from '#/designKit/topNavBar/slots';
import { TopNavBar } from '#/designKit/topNavBar/TopNavBar';
import { CampaignEnrolmentStatus, type CampaignRecord } from '#/domain/rewards/campaigns/CampaignRecord';
import { useRegisteredInvitationMainCode } from '#/domain/rewards/campaigns/registration/useRegisteredInvitationMainCode';
import { useCampaigns } from '../../hub/data/useCampaigns';
import { EmptyCampaignCard } from '../cards/EmptyCampaignCard';
import { useOnCampaignPress } from '../cards/useOnCampaignPress';
import { getLastDay, sortCampaignWithDefaultFirst } from './campaignOrder';
import { GroupedCampaignItem } from './GroupedCampaignItem';
import { GroupedCampaignsTagging } from './GroupedCampaignsTagging';
import { Hint } from './Hint';
import { useDefaultCampaignId } from './useDefaultCampaignId';
import { useExtraData } from './useExtraData';
import './texts';
import '../../hub/texts';

const IMAGE_REQUEST_WIDTH = 1200;

/** The list was made before the customer joined one of its campaigns. */
function useWithJoined(campaigns: readonly CampaignRecord[]): readonly CampaignRecord[] {
  // While no enrolled codes are known the list is empty, and the records keep the status they came
  // with.
  const { enrolledCodes = [] } = useRegisteredInvitationMainCode();
  // A joined campaign is copied rather than changed in place, because the record may belong to the
  // route parameters. One without an invitation code is left as it is.
  return campaigns.map((campaign) =>
    campaign.invitationCode && enrolledCodes.includes(campaign.invitationCode)
      ? { ...campaign, enrolmentStatus: CampaignEnrolmentStatus.joined }
      : campaign,
  );
}

type List = { title: string; campaigns: readonly CampaignRecord[] };

/**
 * Two campaigns of group A give A; one of A and one of B give undefined. An empty list gives
 * undefined too, as there is no first campaign to read.
 */
const getGroup = ([first, ...others]: readonly CampaignRecord[]) =>
  others.every(({ group }) => group === first?.group) ? first?.group : undefined;

/** The list came with the press that opened it. For a customer who changes the language meanwhile, it is read again. */
function useInPresentLanguage(opened: List): List {
  const t = useTranslation();
  const locale = useLocale();
  // useState ignores its argument after the first render, so this stays the language in which the
  // screen was opened.
  const [openedIn] = useState(locale);
  const { campaigns, byGroup, groupInfo } = useCampaigns(undefined, locale === openedIn);
  // With nothing read, the opened list stays on the screen instead of giving way to an empty one.
  if (campaigns.length === 0) return opened;

  // Later entries win in a Map, so for an id found in both places the record from byGroup is used.
  const translated = new Map([...campaigns, ...byGroup.flat()].map((campaign) => [campaign.id, campaign]));
  const group = getGroup(opened.campaigns);
  // The opened list still decides which campaigns appear and in what order; only their records are
  // swapped. A campaign or group title that the new reading lacks keeps its old wording.
  return {
    title: (group ? groupInfo.get(group)?.title : t('discover.rewards.hub.campaigns')) ?? opened.title,
    campaigns: opened.campaigns.map((campaign) => translated.get(campaign.id) ?? campaign),
  };
}

export function GroupedCampaignsScreen({ route }: ScreenProps<'GroupedCampaignsScreen'>) {
  const { title, ...list } = useInPresentLanguage(route.params);
  // Must follow the language step, which replaces whole records and would otherwise bring back the
  // status from before joining.
  const campaigns = useWithJoined(list.campaigns);
  const t = useTranslation();
  const launcher = useLaunchUrl();
  const getOnPress = useOnCampaignPress('Grouped campaigns', launcher);

  // The hub lists here what it has no room for, of many groups.
  const group = getGroup(campaigns);
  const { onTncPress } = useExtraData(group);
  const defaultCode = useDefaultCampaignId(group);
  const inOrder = sortCampaignWithDefaultFirst(campaigns, defaultCode);
  // Joined campaigns no longer count for the last day. If one ends on 5 May and another on 9 May,
  // joining the first moves the hint to 9 May.
  const joinable = campaigns.filter(({ enrolmentStatus }) => enrolmentStatus === CampaignEnrolmentStatus.canJoin);
  // Read from the sorted list, so the header matches the first row. An empty list has no cover.
  const cover = inOrder[0]?.coverImage.uri;

  // The group is compared by its string value, so new records of the same group do not send the
  // event again.
  useEffect(() => {
    if (group) Tagger.track(GroupedCampaignsTagging.grouped_campaigns_screen, { id: group });
  }, [group]);

  function open(campaign: CampaignRecord) {
    Tagger.track(GroupedCampaignsTagging.grouped_campaigns_click_post, { slug: campaign.slug });
    // getOnPress only builds the handler for this campaign; the second pair of brackets runs it.
    getOnPress(campaign)();
  }

  return (
    <View style={styles.page}>
      <TopNavBar leftComponent={BackButtonProps} centerComponent={title} />
      <ScrollView contentContainerStyle={styles.column}>
        {cover ? (
          <Image
            source={{ uri: capContentfulImageWidth(cover, IMAGE_REQUEST_WIDTH) }}
            resizeMode="cover"
            aria-hidden
            style={styles.header}
          />
        ) : null}
        <View style={styles.list}>
          {group ? <Hint lastDay={getLastDay(joinable)} /> : null}
          {inOrder.map((campaign) => (
            <GroupedCampaignItem
              key={campaign.id}
              campaign={campaign}
              isDefault={Boolean(defaultCode) && campaign.invitationCode === defaultCode}
              onPress={() => open(campaign)}
            />
          ))}
          {onTncPress && <Button type="tertiary" label={t('discover.terms.title')} onPress={onTncPress} />}
          {inOrder.length === 0 && <EmptyCampaignCard title={t('rewards.groupedCampaigns.empty')} />}
        </View>
      </ScrollView>
      <ExternalLinkPopup launcher={launcher} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.Supporting.background },
  column: { paddingBottom: SAFE_AREA_BOTTOM_PADDING + Spacings.L },
  header: { width: '100%', aspectRatio: 1 },
  list: { gap: Spacings.M, padding: Spacings.L },
});
