/*
 * Binds the basket list page to the TopInvestors source; its preset is looked up once, when the
 * module loads.
 */
import { InvestmentBasketTemplateSource } from '#/core/graphql/schema.generated';
import { BasketListPage } from './BasketListPage';
import { ASSET_BASKET_TYPE_PRESET_DATA } from './presetData';

const source = InvestmentBasketTemplateSource.TopInvestors;
const presetData = ASSET_BASKET_TYPE_PRESET_DATA[source];

export const InvestmentsAssetBasketTopInvestorsListScreen = () => (
  <BasketListPage source={source} presetData={presetData} />
);
