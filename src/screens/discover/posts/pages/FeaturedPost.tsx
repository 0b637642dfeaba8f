/*
 * Lays out a whole post: cover, text, scratch cards, rewards, offers, steps, highlights, terms and
 * a footer with buttons. The item carries both the post and the state of its reading, which
 * decides between the error page, the not-found page, the placeholder and the content. Callers can
 * replace the button and the steps, and may wrap the item's refetch to renew more than the post.
 * The launcher is shared by the post's own button and the popup for external links, and the
 * measured footer sets the padding under the content.
 */
import '#/domain/content/texts';
import '../texts';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { DiscoverDetailTopBar } from '#/components/campaignPage/DiscoverDetailTopBar';
import { OverflowScroll } from '#/components/campaignPage/OverflowScroll';
import { TermsAndConditionsBlock } from '#/components/campaignPage/TermsAndConditionsBlock';
import { TimelineSection } from '#/components/campaignPage/TimelineSection';
import { DetailedErrorPage } from '#/components/errorPages/DetailedErrorPage';
import { MoreMenuModal } from '#/components/moreMenu/MoreMenuModal';
import { useMoreMenuModal } from '#/components/moreMenu/useMoreMenuModal';
import { isDefined } from '#/components/strings/isDefined';
import { useLaunchUrl } from '#/core/device/useLaunchUrl';
import { useIsCustomerFeatureFlagEnabled } from '#/core/flags/useIsCustomerFeatureFlagEnabled';
import { NavigationService } from '#/core/navigation/NavigationService';
import { NavigationAnimation } from '#/core/navigation/navigationAnimation';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import type { ButtonRecord } from '#/designKit/button/types';
import { Markdown } from '#/designKit/markdown/Markdown';
import { ExternalLinkPopup } from '#/designKit/popupAlert/ExternalLinkPopup';
import { createDynamicStyleSheet } from '#/designKit/styleSheet/createDynamicStyleSheet';
import { getImage } from '#/designKit/theme/getImage';
import { Spacings } from '#/designKit/theme/Spacings';
import { useComponentLayout } from '#/designKit/theme/useComponentLayout';
import { CtaFooter } from '#/designKit/userInputTemplate/CtaFooter';
import type { FeaturedItem } from '#/domain/content/posts/useFeaturedItem';
import { useStandardMenuItems } from '#/domain/service/useStandardMenuItems';
import { formatHighlightItem } from '../../highlights/formatHighlightItem';
import { HighlightPanel } from '../../highlights/HighlightPanel';
import { openHighlight } from '../../highlights/openHighlight';
import { ContentNotFound } from '../ContentNotFound';
import { getButtonType, getSharePosition } from '../detail/contentButtons';
import { OffersSection } from '../detail/OffersSection';
import { PromotionPeriod } from '../detail/PromotionPeriod';
import { RewardOptions } from '../detail/RewardOptions';
import { TitleBlock } from '../detail/TitleBlock';
import { TopPromotionPeriod } from '../detail/TopPromotionPeriod';
import { useOnPressShare } from '../detail/useOnPressShare';
import { usePromotionPeriod } from '../detail/usePromotionPeriod';
import type { FeaturedPostMetadata } from '../FeaturedPostMetadata';
import { ScratchCardProgressTitle } from '../scratchCards/ScratchCardProgressTitle';
import { ScratchCardSection } from '../scratchCards/ScratchCardSection';
import { FeaturedExpandedLoading } from './FeaturedExpandedLoading';
import { FeaturedHeader } from './FeaturedHeader';

type Props = Pick<FeaturedPostMetadata, 'backgroundImage'> & {
  /**
   * Its refetch serves both the pull to refresh and the error page, so a caller that reads more
   * than the post should wrap it here.
   */
  item: FeaturedItem;
  /** In place of the post's own button. */
  primaryBtn?: ButtonRecord;
  /** In place of the post's steps. */
  steps?: ReactNode;
  /** Until then nobody knows whose steps to show, nor where the rest begins. */
  areStepsLoading?: boolean;
  /** Under the post's steps. */
  children?: ReactNode;
};

/** A post under its cover. The cover of the list is there at once, and the rest follows. */
export function FeaturedPost({ item, backgroundImage, primaryBtn, steps, areStepsLoading, children }: Props) {
  // All hooks run before the early returns below, since React needs the same hooks in the same
  // order on each render. They therefore have to cope with a post that isn't there yet.
  const t = useTranslation();
  const styles = useStyles();
  // Filled by the footer's onLayout and read for the padding of the scrolled content.
  const footer = useComponentLayout();
  const launcher = useLaunchUrl();
  const menuItems = useStandardMenuItems();
  const { moreMenuIsVisible, openMoreMenu, closeMoreMenu } = useMoreMenuModal();
  const { featuredPost: post, terms, offers, isLoading, hasError, refetch } = item;
  // May be undefined, which leaves out the footer's share button whatever the post's share
  // position says.
  const share = useOnPressShare(post?.slug ?? '', post?.shareText);
  const period = usePromotionPeriod(post?.startDate, post?.endDate);
  // Adds the period a second time, under the highlights. It doesn't affect the one at the top,
  // which depends on the post's end date.
  const isPeriodAtBottom = useIsCustomerFeatureFlagEnabled('bottom_promote_period');

  // The error is checked before absence, or a failed read would claim that the post doesn't exist.
  // Both need the post to be missing, so a failed refresh leaves a post that is already there on
  // the page.
  if (!post && hasError) return <DetailedErrorPage refetch={refetch} />;
  if (!post && !isLoading) return <ContentNotFound />;

  // The caller's button wins, and only without one are the post's text and address turned into a
  // button. That one opens through the launcher, so the popup at the end of the page must get the
  // same launcher.
  const button: ButtonRecord | undefined =
    primaryBtn ?? getButtonType({ text: post?.ctaText, url: post?.ctaUrl }, 'FeaturedPostButton', launcher.onPressCta);
  // Sharing gets a place in the footer only for the position BOTH. The top bar receives the share
  // action in any case.
  const shareButton: ButtonRecord | undefined =
    share && getSharePosition(post?.sharePosition) === 'BOTH'
      ? { label: t('common.share'), onPress: share }
      : undefined;
  // One button of either kind is enough for a footer. The padding below depends on the same value,
  // so content and footer change together.
  const hasFooter = Boolean(button ?? shareButton);
  // Empty entries and rewards without a title are dropped, since there would be nothing to choose
  // by. If none is left, the whole section is omitted.
  const options = post?.invitationCodesConfigsCollection?.items.filter(isDefined).filter(({ title }) => title) ?? [];
  // One without an end has no period to show, and doesn’t end.
  const isPromotion = Boolean(post?.endDate);

  // The sections that were already read travel as route parameters, together with the id of the
  // post they belong to.
  const openTerms = () =>
    NavigationService.navigateWithParams(Routes.DiscoverV2TermsAndConditionsScreen, {
      sections: terms,
      tncType: 'featuredPost',
      id: post?.sys.id,
      navAnimation: NavigationAnimation.FromBottom,
    });

  // The footer's measured height plus a gap is added under the content, so that its last lines can
  // scroll clear of the buttons. The cover shows the list's picture until the post brings its own,
  // and keeps it if the post has none. The fallback picture is only given once the post is there.
  // While areStepsLoading is true, everything from the steps down is held back, including
  // highlights and terms, so that nothing jumps when the steps arrive. The post's timelines stand
  // in only when steps is null or undefined.
  return (
    <View style={styles.page}>
      <OverflowScroll
        onRefetch={refetch}
        isLoading={isLoading}
        contentContainerStyle={hasFooter && { paddingBottom: footer.height + Spacings.L }}
        animatedHeader={(scroll) => (
          <FeaturedHeader
            {...scroll}
            source={post?.coverImage ? { uri: post.coverImage.url } : backgroundImage}
            defaultSource={post ? getImage('promotions') : undefined}
            merchantLogo={post?.merchantLogo ? { uri: post.merchantLogo.url } : undefined}
          >
            <DiscoverDetailTopBar
              onPressBack={NavigationService.goBack}
              onPressShare={share}
              openMoreMenu={openMoreMenu}
            />
          </FeaturedHeader>
        )}
      >
        {post ? (
          <View style={styles.content}>
            {isPromotion && <TopPromotionPeriod period={period} endDate={post.endDate} />}
            <TitleBlock
              tag={post.tag ?? undefined}
              title={post.title ?? undefined}
              subtitle={post.subtitle ?? undefined}
            />
            {post.body ? <Markdown>{post.body}</Markdown> : null}
            {post.scratchCardCampaignId && (
              <View style={styles.scratchCards}>
                <ScratchCardProgressTitle scratchCardCampaignId={post.scratchCardCampaignId} />
                <ScratchCardSection
                  invitationCode={post.invitationCode}
                  scratchCardCampaignId={post.scratchCardCampaignId}
                  theme={post.theme}
                />
              </View>
            )}
            {options.length > 0 && <RewardOptions options={options} />}
            {offers.length > 0 && (
              <View>
                {offers.map((offer, index) => (
                  <OffersSection key={offer.sys.id} offer={offer} isLast={index === offers.length - 1} />
                ))}
              </View>
            )}
            {areStepsLoading ? (
              <View style={styles.awaited}>
                <FeaturedExpandedLoading />
              </View>
            ) : (
              <>
                {steps ??
                  post.timelinesCollection?.items.map(
                    (timeline, index) =>
                      timeline && (
                        <TimelineSection key={timeline.title || index} timeline={timeline} theme={post.theme} />
                      ),
                  )}
                {children}
                {post.highlightsCollection?.items.map((highlight) => {
                  // Formatted once, so the key, the panel and the press all use the same item.
                  const panel = formatHighlightItem(highlight);
                  return <HighlightPanel key={panel.id} item={panel} onPress={() => openHighlight(panel)} />;
                })}
                {isPeriodAtBottom && <PromotionPeriod dateString={period} />}
                {terms.length > 0 && (
                  <TermsAndConditionsBlock
                    description={t('discover.featured.termsStatement')}
                    ctaText={t('discover.termsStatement.cta')}
                    onPressCta={openTerms}
                  />
                )}
              </>
            )}
          </View>
        ) : (
          <FeaturedExpandedLoading />
        )}
      </OverflowScroll>
      {hasFooter && <CtaFooter primaryBtn={button} secondaryBtn={shareButton} onLayout={footer.onLayout} />}
      <MoreMenuModal isVisible={moreMenuIsVisible} onClose={closeMoreMenu} menuItems={menuItems} />
      <ExternalLinkPopup launcher={launcher} />
    </View>
  );
}

/**
 * The content is padded by L, and the placeholder adds another L while its bars are as wide as the
 * window less two L. Without the negative margin it would start at 2 L and its widest bars would
 * end at the right edge of the window.
 */
const useStyles = createDynamicStyleSheet(() => ({
  page: { flex: 1 },
  scratchCards: { gap: Spacings.SM },
  content: { gap: Spacings.ML, paddingTop: Spacings.XS, paddingHorizontal: Spacings.L },
  // The placeholder has the page's margins itself.
  awaited: { marginHorizontal: -Spacings.L },
}));
