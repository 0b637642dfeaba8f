import { getLocalized } from '#/core/referenceData/localized';
import { useLocale } from '#/core/texts/useLocale';
import { useDigitalAssets } from '#/domain/investments/virtualAssets/useDigitalAssets';

/** The name of an asset by its code: "Bitcoin" for "BTC". The code itself while there is none. */
export function useAssetNameTranslation() {
  const locale = useLocale();
  const { data } = useDigitalAssets();

  return (baseAsset: string): string => {
    const asset = data?.find((one) => one.baseAsset === baseAsset);
    return asset ? getLocalized(locale, { english: asset.nameEn, chinese: asset.nameZhHk ?? '' }) : baseAsset;
  };
}
