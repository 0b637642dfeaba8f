/*
 * Lays out the page of one basket source: a top bar with the title, then the list, which gets the
 * same preset and source. The screens look the preset up and pass it in. Without a preset the page
 * logs a warning and draws nothing.
 */
import type { InvestmentBasketTemplateSource } from '#/core/graphql/schema.generated';
import { Journey, Logger, Squad } from '#/core/log/Logger';
import { useTranslation } from '#/core/texts/useTranslation';
import { Text } from '#/designKit/text/Text';
import { BackButtonProps } from '#/designKit/topNavBar/slots';
import { TopNavBar } from '#/designKit/topNavBar/TopNavBar';
import { AssetBasketList } from './AssetBasketList';
import type { AssetBasketTypePresetData } from './presetData';

type Props = { source: InvestmentBasketTemplateSource; presetData?: AssetBasketTypePresetData };

/**
 * The translation hook runs before the early return, so the order of hooks stays the same with or
 * without a preset.
 */
export function BasketListPage({ source, presetData }: Props) {
  const t = useTranslation();
  if (!presetData) {
    Logger.warn(
      `Missing ASSET_BASKET_TYPE_PRESET_DATA for type: ${source}`,
      {},
      { squad: Squad.INVESTMENTS, journey: Journey.INVESTMENT_ASSET_BASKET },
    );
    return null;
  }

  return (
    <>
      <TopNavBar
        leftComponent={BackButtonProps}
        centerComponent={
          <Text type="H3MediumBlack" role="heading" aria-level={1}>
            {t(presetData.title)}
          </Text>
        }
      />
      <AssetBasketList assetBasketTypePresetData={presetData} source={source} />
    </>
  );
}
