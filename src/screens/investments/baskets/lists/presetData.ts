/*
 * Maps a basket source to the text keys and the picture of its list. The two entries name each
 * other as otherSource, so a reader can go back and forth between Themes and TopInvestors.
 */
import '#/domain/investments/baskets/texts';
import { InvestmentBasketTemplateSource } from '#/core/graphql/schema.generated';
import type { TextKey } from '#/core/texts/defineTexts';
import type { ImageType } from '#/designKit/theme/ImageType';

/**
 * Holds text keys, not texts, so that the language is settled when a component translates them.
 * The map below is Partial, so a lookup can give undefined and callers have to handle that.
 */
export type AssetBasketTypePresetData = {
  title: TextKey;
  description: TextKey;
  header: TextKey;
  picture: ImageType;
  /** The source that the end of the list leads to. */
  otherSource: InvestmentBasketTemplateSource;
};

/** A source that is missing here has no list. */
export const ASSET_BASKET_TYPE_PRESET_DATA: Partial<Record<InvestmentBasketTemplateSource, AssetBasketTypePresetData>> =
  {
    [InvestmentBasketTemplateSource.Themes]: {
      title: 'investments.assetBasket.list.themes.title',
      description: 'investments.assetBasket.list.themes.description',
      header: 'investments.assetBasket.list.themes.header',
      picture: 'assetBasketThemes',
      otherSource: InvestmentBasketTemplateSource.TopInvestors,
    },
    [InvestmentBasketTemplateSource.TopInvestors]: {
      title: 'investments.assetBasket.list.topInvestors.title',
      description: 'investments.assetBasket.list.topInvestors.description',
      header: 'investments.assetBasket.list.topInvestors.header',
      picture: 'assetBasketInvestors',
      otherSource: InvestmentBasketTemplateSource.Themes,
    },
  };
