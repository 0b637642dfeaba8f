/*
 * Shows one Lumen offer in full, found by the slug in the route. The content is fetched here and
 * not handed over by the list, so the screen needs nothing but the slug to open. Loading, failure
 * and a missing offer each end in a page of their own, and below those checks the offer is known
 * to exist. The terms that came with it travel on to the terms screen as parameters.
 */
import '#/domain/content/texts';
import '../texts';
import { NotFoundPage } from '#/components/errorPages/NotFoundPage';
import { useLaunchUrlWithPopup } from '#/components/hooks/useLaunchUrlWithPopup';
import { MoreMenuModal } from '#/components/moreMenu/MoreMenuModal';
import { useMoreMenuModal } from '#/components/moreMenu/useMoreMenuModal';
import { PageBlock, PicturePage } from '#/components/picturePage/PicturePage';
import { NavigationService } from '#/core/navigation/NavigationService';
import { NavigationAnimation } from '#/core/navigation/navigationAnimation';
import { Routes, type ScreenProps } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { FullscreenError } from '#/designKit/errorBlock/FullscreenError';
import { Markdown } from '#/designKit/markdown/Markdown';
import { FullscreenLoadingWheel } from '#/designKit/pullToRefresh/FullscreenLoadingWheel';
import { Text } from '#/designKit/text/Text';
import { TextLink } from '#/designKit/textLink/TextLink';
import { useFeaturedItem } from '#/domain/content/posts/useFeaturedItem';
import { useStandardMenuItems } from '#/domain/service/useStandardMenuItems';

export function LumenOfferDetailScreen({ route }: ScreenProps<'LumenOfferDetail'>) {
  const t = useTranslation();
  const { featuredPost: offer, terms, isLoading, error, refetch } = useFeaturedItem({ slug: route.params.slug });
  // Hooks must run in the same order on every render, so this one stands above the early returns,
  // where the offer may still be undefined. The fallback is not opened from the button, which is
  // left out when there is no ctaUrl.
  const { onPressCta, popupAlert } = useLaunchUrlWithPopup(offer?.ctaUrl ?? '');
  const menuItems = useStandardMenuItems();
  const { moreMenuIsVisible, openMoreMenu, closeMoreMenu } = useMoreMenuModal();

  if (isLoading) return <FullscreenLoadingWheel withNavbar />;
  // A failed request offers another try. An answer without an offer goes to the not-found page
  // below, where trying again is not suggested.
  if (error) return <FullscreenError withNavbar refetch={refetch} />;
  if (!offer) {
    return (
      <NotFoundPage
        title={t('discover.lumen.offer.notFound.title')}
        description={t('discover.lumen.offer.notFound.description')}
      />
    );
  }

  // Passes the terms already loaded with the offer, so the terms screen is given its sections
  // directly.
  const openTerms = () =>
    NavigationService.navigateWithParams(Routes.DiscoverV2TermsAndConditionsScreen, {
      sections: terms,
      tncType: 'promotions',
      navAnimation: NavigationAnimation.FromBottom,
    });
  // The label uses || and not ??, so an empty ctaText also falls back to the standard wording. The
  // menu and the popup are siblings of the page and lie outside its scrolled content.
  return (
    <>
      <PicturePage
        pictureUrl={offer.coverImage?.url ?? ''}
        rightComponent={{ icon: 'moreHz', onPress: openMoreMenu }}
        primaryBtn={
          offer.ctaUrl ? { label: offer.ctaText || t('discover.lumen.offer.getIt'), onPress: onPressCta } : undefined
        }
      >
        <PageBlock>
          <Text type="H2BoldBlack" role="heading">
            {offer.title}
          </Text>
          <Markdown>{offer.body}</Markdown>
        </PageBlock>
        <Text type="Label2LightGrey700" textAlign="center">
          {t('discover.termsStatement.prefix.rewards')}
          <TextLink type="Label2MediumGrey700" text={t('discover.termsStatement.cta')} onPress={openTerms} />
          {t('discover.termsStatement.postfix')}
        </Text>
      </PicturePage>
      <MoreMenuModal isVisible={moreMenuIsVisible} onClose={closeMoreMenu} menuItems={menuItems} />
      {popupAlert}
    </>
  );
}
