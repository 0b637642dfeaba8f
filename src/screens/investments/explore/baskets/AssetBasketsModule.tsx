/*
 * Joins the horizontal list of theme baskets with the drawer that explains them. The intro hook
 * sits between the two: it receives the real navigation and hands back the handlers for the list
 * and the drawer, along with the drawer's visibility. Loading, error and refetch pass through to
 * the list untouched.
 */
import '../texts';
import { View } from 'react-native';
import { useTranslation } from '#/core/texts/useTranslation';
import { Spacings } from '#/designKit/theme/Spacings';
import type { BasketTemplate } from '../../baskets/common/useBasketTemplates';
import { AssetBasketsInfoDrawer } from '../../plans/gates/AssetBasketsInfoDrawer';
import { useAssetBasketsIntro } from '../../plans/gates/useAssetBasketsIntro';
import { HorizontalCardAssetBasketListModule } from './HorizontalCardAssetBasketListModule';

type Props = {
  themesBasketTemplates?: readonly BasketTemplate[];
  isLoading: boolean;
  hasError: boolean;
  refetch: () => unknown;
  onPressViewAll: () => void;
};

/** The baskets, which introduce themselves before they are first opened. */
export function AssetBasketsModule({ themesBasketTemplates, onPressViewAll, ...status }: Props) {
  const t = useTranslation();
  // The caller's onPressViewAll goes into the hook and is not given to the list. The list gets
  // onPressViewBaskets instead, so the hook decides whether a press navigates or opens the drawer
  // first.
  const intro = useAssetBasketsIntro({ onNavigateToBaskets: onPressViewAll });

  return (
    <>
      <HorizontalCardAssetBasketListModule
        {...status}
        header={t('investments.explore.stocks.assetBaskets.title')}
        description={t('investments.explore.stocks.assetBaskets.description')}
        items={themesBasketTemplates}
        onPressViewAll={intro.onPressViewBaskets}
        onPressInfo={intro.showInfoDrawer}
      >
        <View style={{ height: Spacings.M }} />
      </HorizontalCardAssetBasketListModule>
      <AssetBasketsInfoDrawer
        isVisible={intro.isInfoDrawerVisible}
        showCtaButton={intro.showCtaButton}
        onDismiss={intro.hideInfoDrawer}
        onPressCtaButton={intro.onPressInfoDrawerCta}
      />
    </>
  );
}
