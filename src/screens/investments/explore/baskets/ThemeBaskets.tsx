/*
 * Loads the basket templates of the themes source and feeds them to the baskets module, with
 * navigation to the full list of themes.
 */
import { InvestmentBasketTemplateSource } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useBasketTemplates } from '../../baskets/common/useBasketTemplates';
import { AssetBasketsModule } from './AssetBasketsModule';

export function ThemeBaskets() {
  // Loading is reported only until there is data, so a refetch leaves the cards already shown in
  // place.
  const { data, isLoading, ...status } = useBasketTemplates(InvestmentBasketTemplateSource.Themes);
  return (
    <AssetBasketsModule
      {...status}
      isLoading={isLoading && !data}
      themesBasketTemplates={data}
      onPressViewAll={() => NavigationService.navigateWithParams(Routes.InvestmentsAssetBasketThemesList)}
    />
  );
}
