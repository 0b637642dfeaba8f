/*
 * Binds the basket list page to the Themes source, with the preset looked up once when the module
 * loads.
 */
import { InvestmentBasketTemplateSource } from '#/core/graphql/schema.generated';
import { BasketListPage } from './BasketListPage';
import { ASSET_BASKET_TYPE_PRESET_DATA } from './presetData';

const source = InvestmentBasketTemplateSource.Themes;
const presetData = ASSET_BASKET_TYPE_PRESET_DATA[source];

export const InvestmentsAssetBasketThemesListScreen = () => <BasketListPage source={source} presetData={presetData} />;
