import { Image, StyleSheet, View } from 'react-native';
import { CircularIcon } from '#/components/cornerIcon/CircularIcon';
import { useContentPicture } from '#/components/hooks/useContentPicture';
import type { IconSizeClass } from '#/designKit/iconSizes/iconSizes';
import { iconContainerSizes } from '#/designKit/iconSizes/iconSizes';
import { getCategoryColor, getCategoryIconName } from '../records/activityCategories';

export const SMALL_ICON_SIZE = iconContainerSizes.SM;

type Props = {
  categoryId: string;
  merchantLogoId?: string | null;
  /** A currency. */
  rightBottomFlag?: string;
  size?: IconSizeClass;
  withWhiteBorder?: boolean;
};

export function ActivityIcon({ categoryId, merchantLogoId, ...look }: Props) {
  const glyph = (
    <CircularIcon icon={getCategoryIconName(categoryId)} backgroundColor={getCategoryColor(categoryId)} {...look} />
  );
  return (
    <View aria-hidden>
      {glyph}
      {merchantLogoId ? <MerchantLogo id={merchantLogoId} /> : null}
    </View>
  );
}

/** Lies over the category's glyph, which so stands in while the logo loads, or fails to. */
function MerchantLogo({ id }: { id: string }) {
  const uri = useContentPicture(`transactions.merchantLogo.${id}`);
  return uri ? <Image source={{ uri }} style={styles.logo} /> : null;
}

export const getCategoryTransactionIcon = (category: string) => <ActivityIcon categoryId={category} />;

const styles = StyleSheet.create({
  logo: { position: 'absolute', top: -1, right: -1, bottom: -1, left: -1, borderRadius: iconContainerSizes.LG },
});
