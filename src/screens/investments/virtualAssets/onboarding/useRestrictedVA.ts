import { useDigitalAssets } from '#/domain/investments/virtualAssets/useDigitalAssets';
import { useAssetNameTranslation } from '../data/useAssetNameTranslation';

/** The assets that may lose more in a year than the customer accepts. Both are fractions. */
export function useRestrictedVA(tolerance?: number) {
  const { data: assets } = useDigitalAssets();
  const getAssetName = useAssetNameTranslation();
  const restricted =
    tolerance === undefined
      ? []
      : assets
          ?.filter(({ productVar }) => productVar > tolerance)
          .map(({ baseAsset }) => ({ asset: baseAsset, name: getAssetName(baseAsset) }));

  return { isAllRestricted: restricted?.length === assets?.length, restricted };
}
