/*
 * Shows one scheme offer, found by the id in the route, with its terms, the customer's
 * transactions and a button that fits the customer's situation. The screen first reads the offer
 * itself and falls back on the offers that the customer has already used, so an ended offer can
 * still be opened. Whichever source answers is turned into an item for the page, while the full
 * offer is passed along only if it was found. Its absence is what makes the page drop the terms,
 * say that the offer is gone and point back to the hub.
 */
import '../texts';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { useDayjsi18n } from '#/components/calendar/useDayjsi18n';
import { amountWithCurrency } from '#/components/numbers/money';
import { SubmissionFrame } from '#/components/submission/SubmissionFrame';
import type { ScreenProps } from '#/core/navigation/routes';
import { useFullCountryList } from '#/core/referenceData/countries';
import { useJoinedNames } from '#/core/texts/useJoinedNames';
import { useLocale } from '#/core/texts/useLocale';
import { useTranslation } from '#/core/texts/useTranslation';
import type { ButtonRecord } from '#/designKit/button/types';
import { Colors } from '#/designKit/colors/Colors';
import { NoItemsAnimatedView } from '#/designKit/emptyState/NoItemsAnimatedView';
import { Error as ErrorBlock } from '#/designKit/errorBlock/Error';
import { FullscreenError } from '#/designKit/errorBlock/FullscreenError';
import { Icon } from '#/designKit/icon/Icon';
import { FullscreenLoadingWheel } from '#/designKit/pullToRefresh/FullscreenLoadingWheel';
import { RectangleLoadingSkeleton } from '#/designKit/skeleton/RectangleLoadingSkeleton';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { SAFE_AREA_BOTTOM_PADDING } from '#/designKit/theme/safeArea';
import { BackButtonProps } from '#/designKit/topNavBar/slots';
import { TopNavBar } from '#/designKit/topNavBar/TopNavBar';
import { CtaFooter } from '#/designKit/userInputTemplate/CtaFooter';
import { useIsWaitingForCountryNames } from '#/domain/customer/profile/useCountryName';
import { useIsKivPicksMember } from '#/domain/rewards/kivPicks/useIsKivPicksMember';
import { popToRewardsHubKivPicksTab } from '../enrolment/popToRewardsHubKivPicksTab';
import { openKivPicksEnrolment } from '../openKivPicksEnrolment';
import { type MastercardOfferItem, toMastercardOfferItem } from '../scheme/MastercardOffer';
import { needsActivation } from '../scheme/MastercardRewardOfferCard';
import { useMastercardProgress, useOfferEligibleTransactions, useSchemeOffer } from '../scheme/schemeOffers';
import { useMastercardRequestLanguage } from '../scheme/useMastercardRequestLanguage';
import { EligibleTransaction } from './EligibleTransaction';
import { Section } from './Section';
import { useActivateOffer } from './useActivateOffer';

const ICON_SIZE = 24;

/**
 * The offer as the hook returns it once found, with the missing case taken out. Code below that
 * may lack an offer marks it as optional instead.
 */
type Offer = NonNullable<ReturnType<typeof useSchemeOffer>['data']>;

/**
 * Lists the terms of an offer as rows of label and value, followed by a fixed note. It is mounted
 * only when the full offer is at hand, since an item alone does not carry these terms to it.
 */
function OfferDetails(offer: Offer) {
  const t = useTranslation();
  const calendar = useDayjsi18n();
  const join = useJoinedNames();
  const isWaitingForNames = useIsWaitingForCountryNames();
  const countries = useFullCountryList(useLocale());
  // Turns country codes into names in the customer's language. A code that the list lacks stays as
  // it is, so JPN and XYZ become "Japan" and "XYZ" when only the first is known.
  const where = offer.countries.map(
    (code) => countries.find(({ isoAlpha3Code }) => isoAlpha3Code === code)?.name ?? code,
  );
  // A row without a value is skipped when drawn, which is how an offer with no end date loses its
  // "until" row. The countries show a dash while their names are still loading, so that bare codes
  // do not appear first. The label doubles as the React key, so no two rows may have the same one.
  const rows = [
    [t('rewards.schemeOffer.reward'), t('rewards.schemeOffer.reward.value', { percentage: offer.rewardPercentage })],
    [t('rewards.schemeOffer.minimum'), amountWithCurrency(offer.minimumSpend, 'HKD')],
    [t('rewards.schemeOffer.maximum'), amountWithCurrency(offer.maximumReward, 'HKD')],
    [t('rewards.schemeOffer.where'), isWaitingForNames ? '–' : join(where)],
    [
      t('rewards.schemeOffer.until'),
      offer.redemptionEndDate ? calendar.getLocalisedFormat('dayMonthYear', offer.redemptionEndDate) : undefined,
    ],
  ];
  return (
    <Section title={t('rewards.schemeOffer.details')}>
      <View style={styles.details}>
        {rows.map(
          ([label, value]) =>
            value && (
              <View key={label} style={styles.detail}>
                <Text type="Label1LightGrey700">{label}</Text>
                <View style={styles.value}>
                  <Text type="Label1MediumBlack" textAlign="right">
                    {value}
                  </Text>
                </View>
              </View>
            ),
        )}
      </View>
      <View style={styles.note}>
        <Icon name="moreInfo" size={ICON_SIZE} />
        <View style={styles.value}>
          <Text type="Label2LightBlack">{t('rewards.schemeOffer.note')}</Text>
        </View>
      </View>
    </Section>
  );
}

/**
 * Reads the transactions by offer id alone, so it works for an ended offer too. Its error and
 * loading states stay inside the section and leave the rest of the page usable.
 */
function EligibleTransactions({ offerId }: { offerId: string }) {
  const t = useTranslation();
  const { transactions, isLoading, hasError, refetch } = useOfferEligibleTransactions(offerId);
  // Error and loading count only while there is nothing to show. If three transactions are already
  // there and a reload fails, the three stay on screen.
  if (hasError && transactions.length === 0) return <ErrorBlock imageSize="MODULE" onRetryPress={refetch} />;
  if (isLoading && transactions.length === 0) {
    return <RectangleLoadingSkeleton width="100%" height={Spacings.XXL} borderRadius="ml" />;
  }
  // By now neither an error nor a load explains the empty list, so it can be said that there are
  // no transactions.
  if (transactions.length === 0)
    return <Text type="Label1LightGrey700">{t('rewards.schemeOffer.transactions.none')}</Text>;
  // The rows are returned without a wrapper, so they become direct children of the section's
  // column and take its gap.
  return transactions.map((transaction) => <EligibleTransaction key={transaction.id} {...transaction} />);
}

/**
 * Without an offer the item comes from the customer's used offers, and the page shows the "gone"
 * text in place of the headline.
 */
function OfferPage({ item, offer }: { item: MastercardOfferItem; offer?: Offer }) {
  const t = useTranslation();
  const isEnrolled = useIsKivPicksMember();
  const { submission, errorAlert, activate } = useActivateOffer(item.id);

  // The order of the cases matters: an ended offer comes first, then membership, then activation.
  // A customer who has not joined is therefore asked to join even if the offer would also need
  // activation, and is never shown the activate button.
  function getButton(): ButtonRecord | undefined {
    if (!offer) return { label: t('rewards.schemeOffer.more'), onPress: popToRewardsHubKivPicksTab };
    // Null means that membership is not known yet. Showing no button avoids inviting someone to
    // join who may already be a member.
    if (isEnrolled === null) return undefined;
    if (!isEnrolled) {
      return {
        label: t('discover.rewards.hub.kivPicksOffers.join.cta'),
        onPress: () => openKivPicksEnrolment('OFFER_DETAIL'),
      };
    }
    // Stays visible but disabled, as confirmation. It also takes over from the activate button
    // once the activation has reached the item.
    if (item.activated) return { label: t('rewards.schemeOffer.active'), isDisabled: true };
    // An offer that needs no activation leaves a member nothing to press, so the footer is left
    // out.
    if (!needsActivation(item)) return undefined;
    return { label: t('rewards.schemeOffer.activate'), isLoading: submission.isSubmitting, onPress: activate };
  }
  const button = getButton();

  return (
    <SubmissionFrame submission={submission} onLeave={popToRewardsHubKivPicksTab}>
      <View style={styles.screen}>
        <TopNavBar leftComponent={BackButtonProps} centerComponent={item.merchantDisplayName} />
        <ScrollView tabIndex={0} contentContainerStyle={styles.page}>
          <Image source={{ uri: item.mediaUrl }} resizeMode="cover" aria-hidden style={styles.picture} />
          <View style={styles.content}>
            <View>
              <View style={styles.nameRow}>
                <Icon name="shopping" size={ICON_SIZE} />
                <View style={styles.name}>
                  <Text type="H3BoldBlack" role="heading">
                    {item.merchantDisplayName}
                  </Text>
                </View>
              </View>
              <Text type="BodyLightGrey700" mt="XS">
                {offer ? item.headline : t('rewards.schemeOffer.gone')}
              </Text>
            </View>
            {offer && <OfferDetails {...offer} />}
            <Section title={t('rewards.schemeOffer.transactions')}>
              <EligibleTransactions offerId={item.id} />
            </Section>
          </View>
        </ScrollView>
        {button && <CtaFooter primaryBtn={button} footerStyle={styles.footer} />}
      </View>
      {errorAlert}
    </SubmissionFrame>
  );
}

/** An offer that has ended still shows what the customer has earned from it. */
export function MastercardOfferDetailScreen({ route }: ScreenProps<'MastercardOfferDetailScreen'>) {
  const { offerId } = route.params;
  const t = useTranslation();
  const language = useMastercardRequestLanguage();
  const { data: offer, ...status } = useSchemeOffer(offerId);
  // The flag turns false only when the offer's own query has stopped loading without an offer,
  // which is the one case where the used offers are needed.
  const used = useMastercardProgress(status.isLoading || Boolean(offer));
  // Both sources give the same item type, so the page need not know which one answered. The used
  // offers are searched by id and may yield nothing.
  const item = offer
    ? toMastercardOfferItem(offer, language)
    : used.offers.map((each) => each.item).find(({ id }) => id === offerId);

  // Checked before loading and errors, so a page that can be shown is not replaced by a spinner or
  // an error during a later read.
  if (item) return <OfferPage item={item} offer={offer} />;
  if (status.isLoading || used.isLoading) return <FullscreenLoadingWheel withNavbar />;
  // A failure of either read may be why no item was found, so the offer is not declared gone here.
  // Retrying repeats both reads.
  if (status.hasError || used.hasError) {
    return <FullscreenError withNavbar refetch={() => Promise.all([status.refetch(), used.refetch()])} />;
  }
  // Both reads have ended without an error and neither knows the id, so the offer is gone and the
  // customer has nothing recorded for it.
  return (
    <View style={styles.screen}>
      <TopNavBar leftComponent={BackButtonProps} />
      <View style={styles.gone}>
        <NoItemsAnimatedView
          animationType="NoActivity"
          title={t('rewards.schemeOffer.gone')}
          description={t('rewards.schemeOffer.gone.description')}
        />
      </View>
      <CtaFooter
        primaryBtn={{ label: t('rewards.schemeOffer.more'), onPress: popToRewardsHubKivPicksTab }}
        footerStyle={styles.footer}
      />
    </View>
  );
}

/**
 * The picture's ratio fixes its height before it has loaded: at a width of 342 it takes 200.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.Primary.white },
  page: { paddingBottom: Spacings.L + SAFE_AREA_BOTTOM_PADDING },
  picture: { width: '100%', aspectRatio: 342 / 200, backgroundColor: Colors.Supporting.selection },
  content: { gap: Spacings.L, paddingTop: Spacings.S, paddingHorizontal: Spacings.L },
  nameRow: { flexDirection: 'row', alignItems: 'center', gap: Spacings.S },
  name: { flexShrink: 1 },
  details: { gap: Spacings.S },
  detail: { flexDirection: 'row', alignItems: 'center', gap: Spacings.ML },
  value: { flex: 1 },
  note: {
    flexDirection: 'row',
    gap: Spacings.S,
    paddingHorizontal: Spacings.M,
    paddingVertical: Spacings.SM,
    borderRadius: 8,
    backgroundColor: Colors.Supporting.selection,
  },
  footer: { position: 'relative' },
  gone: { flex: 1, justifyContent: 'center', paddingHorizontal: Spacings.L },
});
