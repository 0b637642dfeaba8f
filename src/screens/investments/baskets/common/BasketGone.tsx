/*
 * Shows a back button, the basket's title and a fixed message in place of a template that can't be
 * found. It queries no template itself: the source and name it is given are enough to look up the
 * title.
 */
import '#/domain/investments/baskets/texts';
import { useTranslation } from '#/core/texts/useTranslation';
import { NoItemsView } from '#/designKit/emptyState/NoItemsView';
import { BackButtonProps } from '#/designKit/topNavBar/slots';
import { TopNavBar } from '#/designKit/topNavBar/TopNavBar';
import type { BasketTemplateIdentifier } from '#/domain/investments/baskets/BasketTemplateIdentifier';
import { useAssetBasketTemplateTranslations } from '#/domain/investments/baskets/useAssetBasketTemplateTranslations';

/** For a link or a plan that has outlived its template. */
export function BasketGone({ template }: { template: BasketTemplateIdentifier }) {
  const t = useTranslation();
  // The hook returns a lookup function, called at once with the identifier.
  const { title } = useAssetBasketTemplateTranslations()(template);

  return (
    <>
      <TopNavBar leftComponent={BackButtonProps} centerComponent={title} />
      <NoItemsView
        imageType="noResult"
        title={t('investments.assetBasket.basketDetails.gone.title')}
        description={t('investments.assetBasket.basketDetails.gone.description')}
      />
    </>
  );
}
