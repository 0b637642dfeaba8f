/*
 * Shows one merchant's page, first from the route's name and picture and then from the queried
 * detail. The answer passes through formatMerchantDetail, whose empty strings and lists decide
 * which buttons and sections appear. Link buttons share one launcher with the popup at the end of
 * the page, and the offers open the QR drawer through the state of useQrCodeDrawer.
 */
import { useNow } from '#/components/dates/useNow';
import '#/domain/content/texts';
import '../texts';
import { PageBlock, PicturePage } from '#/components/picturePage/PicturePage';
import { useContentVariables } from '#/core/content/useContentVariables';
import { useLaunchUrl } from '#/core/device/useLaunchUrl';
import { useQueryState } from '#/core/graphql/useQueryState';
import { NavigationService } from '#/core/navigation/NavigationService';
import { NavigationAnimation } from '#/core/navigation/navigationAnimation';
import { Routes, type ScreenProps } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { Button } from '#/designKit/button/Button';
import { Error as ErrorBlock } from '#/designKit/errorBlock/Error';
import { LoadingWheel } from '#/designKit/loadingWheel/LoadingWheel';
import { Markdown } from '#/designKit/markdown/Markdown';
import { ExternalLinkPopup } from '#/designKit/popupAlert/ExternalLinkPopup';
import { Text } from '#/designKit/text/Text';
import { CloseButtonProps } from '#/designKit/topNavBar/slots';
import { formatMerchantDetail, shouldShowSpecialPromotion } from '../formatMerchants';
import { useMerchantQuery } from '../merchants.generated';
import { captureExternalLink } from './captureExternalLink';
import { MerchantCashbackOfferSection } from './MerchantCashbackOfferSection';
import { MerchantOfferSectionV2 } from './MerchantOfferSectionV2';
import { QRCodeDrawer } from './QRCodeDrawer';
import { useQrCodeDrawer } from './useQrCodeDrawer';

/** Name and picture come with the press, so that the page stands at once. */
export function DiscoverMerchantDetailScreen({ route }: ScreenProps<'DiscoverMerchantDetailScreen'>) {
  const { merchant } = route.params;
  const t = useTranslation();
  const launcher = useLaunchUrl();
  // The drawer below is keyed by this hook's source uri. Opening or closing a code changes the key
  // and mounts the drawer anew, so its loading flag starts again at true.
  const qrCode = useQrCodeDrawer();
  const { data, hasError, isLoading, refetch } = useQueryState(
    useMerchantQuery({ variables: { id: merchant.entryId, ...useContentVariables() } }),
    (answer) => answer.contentfulSelectedMerchant,
  );
  // Stays undefined until there is data. Once the query has ended without a merchant the error
  // block appears, with a retry only if the query failed.
  const detail = data && formatMerchantDetail(data);

  // Needs both a label and an address. The formatter turns missing ones into empty strings, so
  // half a link gives undefined and no button.
  const linkButton = (label: string | undefined, url: string | undefined) =>
    label && url
      ? {
          label,
          // The check of the address is not awaited, so a slow server does not delay the opening.
          // onPressCta returns the handler, which is therefore called at once.
          onPress() {
            void captureExternalLink(url, merchant.entryId);
            launcher.onPressCta(url)();
          },
        }
      : undefined;
  // Runs before the detail is there, with undefined dates, because a hook may not be called
  // conditionally.
  const now = useNow(detail?.specialPromotionStartDate, detail?.specialPromotionEndDate);
  // Outside its period the promotion is undefined, and linkButton then gives no button. The rest
  // of the detail does not depend on it.
  const promotion = detail && shouldShowSpecialPromotion(detail, now) ? detail : undefined;
  const promotionButton = linkButton(promotion?.specialPromotionCtaText, promotion?.specialPromotionCtaUrl);

  // Passes the sections along as a route parameter. The button that calls this is drawn only when
  // there is at least one.
  const openTerms = () =>
    NavigationService.navigateWithParams(Routes.DiscoverV2TermsAndConditionsScreen, {
      sections: detail?.tncSections ?? [],
      tncType: 'promotions',
      navAnimation: NavigationAnimation.FromBottom,
    });

  return (
    <>
      <PicturePage
        leftComponent={CloseButtonProps}
        pictureUrl={merchant.coverImage.uri}
        primaryBtn={linkButton(detail?.primaryCtaText, detail?.primaryCtaUrl)}
        secondaryBtn={linkButton(detail?.secondaryCtaText, detail?.secondaryCtaUrl)}
      >
        <PageBlock>
          <Text type="H2BoldBlack" role="heading">
            {detail?.title || merchant.name}
          </Text>
          {detail?.description ? <Markdown>{detail.description}</Markdown> : null}
          {promotionButton && <Button size="SM" {...promotionButton} />}
        </PageBlock>
        {!detail && isLoading && <LoadingWheel />}
        {!detail && !isLoading && <ErrorBlock imageSize="MODULE" onRetryPress={hasError ? refetch : undefined} />}
        {detail && (
          <>
            <MerchantCashbackOfferSection offers={detail.carouselOffers} />
            <MerchantOfferSectionV2 offers={detail.offers} onOpenQrCode={qrCode.onOpenQrCode} />
            {detail.tncSections.length > 0 && (
              <Button type="tertiary" size="SM" label={t('discover.terms.title')} onPress={openTerms} />
            )}
          </>
        )}
      </PicturePage>
      <QRCodeDrawer
        key={qrCode.qrCodeSource?.uri}
        source={qrCode.qrCodeSource}
        title={qrCode.drawerTitle}
        isVisible={qrCode.isQrCodeDrawerOpen}
        onDismiss={qrCode.onCloseQrCode}
      />
      <ExternalLinkPopup launcher={launcher} />
    </>
  );
}
