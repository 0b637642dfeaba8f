/*
 * Shows a post whose main button gives consent to marketing calls. The post and the state of the
 * consent are read separately and meet in the button that is passed to FeaturedPost, while an
 * error alert is drawn beside the page.
 */
import '../texts';
import { useTranslation } from '#/core/texts/useTranslation';
import { useReceiveMobileUpdates } from '#/domain/content/marketing/useReceiveMobileUpdates';
import { useFeaturedItem } from '#/domain/content/posts/useFeaturedItem';
import type { FeaturedPostMetadata } from '../FeaturedPostMetadata';
import { FeaturedPost } from './FeaturedPost';

/** A post that asks to be allowed to call. Whoever has allowed it already reads that in place of the question. */
export function TeleMarketingConsentPost({ slug, entryId, backgroundImage }: FeaturedPostMetadata) {
  const t = useTranslation();
  const item = useFeaturedItem({ slug, id: entryId });
  const { isOffered, isUndecided, hasAgreed, isLoadingApi, onPressMarketingCta, errorAlert } =
    useReceiveMobileUpdates();
  // An empty ctaText falls back to the standard wording as well, because of the ||. The button is
  // locked while the answer is undecided and after consent.
  const consentButton = {
    label: hasAgreed
      ? t('discover.featured.consent.given')
      : item.featuredPost?.ctaText || t('discover.featured.consent.give'),
    isDisabled: isUndecided || hasAgreed,
    isLoading: isLoadingApi,
    onPress: onPressMarketingCta,
  };

  // When consent isn't offered, undefined lets FeaturedPost fall back to the post's own button.
  return (
    <>
      <FeaturedPost item={item} backgroundImage={backgroundImage} primaryBtn={isOffered ? consentButton : undefined} />
      {errorAlert}
    </>
  );
}
