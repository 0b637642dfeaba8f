/*
 * Lays out the Lumen hub: header and membership card on top, campaigns and exclusive offers below.
 * One call to usePersonalLumenPoint feeds the header, the card and the wait of the lower half, so
 * they agree on whether the customer is a member. The lower half fetches its own content and is
 * held back until the membership and the campaigns have settled or the brief wait is over. An
 * error there is shown in its own section and leaves the rest of the page in place.
 */
import '../texts';
import { ScrollView, StyleSheet, View } from 'react-native';
import { DiscoverSectionError } from '#/components/campaignPage/DiscoverSectionError';
import { FOR_TWO_ANSWERS, useBriefWait } from '#/components/hooks/useBriefWait';
import { MoreMenuModal } from '#/components/moreMenu/MoreMenuModal';
import { useMoreMenuModal } from '#/components/moreMenu/useMoreMenuModal';
import { useLaunchUrl } from '#/core/device/useLaunchUrl';
import { useRefetchOnReturn } from '#/core/navigation/useRefetchOnReturn';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { FullscreenError } from '#/designKit/errorBlock/FullscreenError';
import { ExternalLinkPopup } from '#/designKit/popupAlert/ExternalLinkPopup';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { BackButtonProps } from '#/designKit/topNavBar/slots';
import { TopNavBar } from '#/designKit/topNavBar/TopNavBar';
import { BackgroundPattern } from '#/domain/accounts/avatar/BackgroundPattern';
import { useStandardMenuItems } from '#/domain/service/useStandardMenuItems';
import { CampaignCard } from '../../campaigns/cards/CampaignCard';
import { Loading } from '../../campaigns/cards/loading';
import { useOnCampaignPress } from '../../campaigns/cards/useOnCampaignPress';
import { usePersonalLumenPoint } from '../membership/usePersonalLumenPoint';
import { ExclusiveOffers } from './ExclusiveOffers';
import { InfoCard } from './InfoCard';
import { useCampaignList } from './lumenContent';
import { MembershipHeader } from './MembershipHeader';

/**
 * The pattern is laid out absolutely behind the page, so this height moves none of the content.
 */
const PATTERN_HEIGHT = 220;

export function LumenEntryScreen() {
  const t = useTranslation();
  const menuItems = useStandardMenuItems();
  const { moreMenuIsVisible, openMoreMenu, closeMoreMenu } = useMoreMenuModal();
  const lumen = usePersonalLumenPoint();
  // Membership and monthly amounts can change while another screen is on top, for instance in
  // account linkage. Both are asked for again, and void marks that nobody waits for the promises.
  useRefetchOnReturn(() => {
    void lumen.lumenMembershipRefetch();
    void lumen.monthlySummariesRefetch();
  });
  // The whole page gives way only when no account is known. If a later refetch fails for a known
  // member, the page stays as it is.
  if (lumen.hasMembershipError && !lumen.accountExists) {
    return <FullscreenError withNavbar refetch={lumen.lumenMembershipRefetch} />;
  }

  return (
    <View style={styles.page}>
      <View style={styles.pattern}>
        <BackgroundPattern type="Lumen" />
      </View>
      <TopNavBar
        isTransparent
        leftComponent={BackButtonProps}
        centerComponent={t('discover.lumen.title')}
        rightComponent={{ icon: 'moreHz', onPress: openMoreMenu }}
      />
      <ScrollView tabIndex={0} contentContainerStyle={styles.content}>
        <MembershipHeader {...lumen} />
        <View style={styles.card}>
          <InfoCard {...lumen} />
        </View>
        <Offers isMembershipLoading={lumen.isLoading} />
      </ScrollView>
      <MoreMenuModal isVisible={moreMenuIsVisible} onClose={closeMoreMenu} menuItems={menuItems} />
    </View>
  );
}

/** They come together, and wait for what stands above them, so that none moves away from a finger. */
function Offers({ isMembershipLoading }: { isMembershipLoading: boolean }) {
  // The campaigns are fetched here and not in Campaigns, because their loading state also decides
  // how long both sections are held back.
  const campaigns = useCampaignList();
  // Either answer still missing keeps the wait going. Meanwhile the sections are mounted but
  // hidden with display none, so the exclusive offers start their own request at once instead of
  // after the wait.
  const isWaiting = useBriefWait(isMembershipLoading || campaigns.isLoading, FOR_TWO_ANSWERS);
  return (
    <>
      {isWaiting && <Loading />}
      <View style={isWaiting && styles.waiting}>
        <Campaigns {...campaigns} />
        <View style={styles.section}>
          <ExclusiveOffers />
        </View>
      </View>
    </>
  );
}

/**
 * Taking its props from the return type of the hook keeps them in step when the hook changes.
 */
function Campaigns({ data, isLoading, error, refetch }: ReturnType<typeof useCampaignList>) {
  const t = useTranslation();
  // The same launcher goes to the press handler and to ExternalLinkPopup, so that the popup
  // follows the link that was pressed. With separate launchers the two would know nothing of each
  // other.
  const launcher = useLaunchUrl();
  const onCampaignPress = useOnCampaignPress('Lumen hub', launcher);
  // Comes into view if the wait in Offers ends before the campaigns have arrived.
  if (isLoading) return <Loading />;
  // Data is an empty list after a failure too, so this has to precede the test of its length.
  if (error) return <DiscoverSectionError refetch={refetch} />;
  if (data.length === 0) return null;
  return (
    <View style={styles.section}>
      <Text type="H3MediumBlack" role="heading" mb="M">
        {t('discover.lumen.campaigns')}
      </Text>
      {data.map((campaign) => (
        <CampaignCard key={campaign.id} item={campaign} onPress={onCampaignPress(campaign)} mb="M" />
      ))}
      <ExternalLinkPopup launcher={launcher} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.Supporting.background },
  // Faint enough for the dark texts on it.
  pattern: { position: 'absolute', top: 0, left: 0, right: 0, height: PATTERN_HEIGHT, opacity: 0.12 },
  content: { paddingBottom: Theme.bottomSpace },
  card: { padding: Spacings.L, paddingBottom: Spacings.ML },
  section: { paddingHorizontal: Spacings.L, paddingBottom: Spacings.L },
  waiting: { display: 'none' },
});
