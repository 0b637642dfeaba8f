/*
 * Draws the picture behind a page's header, either from the web or from the app itself.
 */
import { Image, type ImageStyle, type StyleProp, View, type ViewStyle } from 'react-native';
import { isLinkInText } from '#/components/strings/isLinkInText';
import { getImage } from '#/designKit/theme/getImage';

type Props = {
  /** A web address, or the name of one of the app's pictures. */
  bannerImageLink: string;
  isCampaignContentLoading?: boolean;
  styles: { header: StyleProp<ViewStyle>; headerImg: StyleProp<ImageStyle> };
};

export function HeaderBackgroundView({ bannerImageLink, isCampaignContentLoading, styles }: Props) {
  // Draws nothing until the content has loaded, so one picture is not shown and then swapped for
  // another.
  if (isCampaignContentLoading) return null;
  // A web picture fills its space and goes without `styles.header`. An app picture gets that style
  // and is shown whole.
  const isAddress = isLinkInText(bannerImageLink);
  return (
    <View style={!isAddress && styles.header}>
      <Image
        aria-hidden
        source={isAddress ? { uri: bannerImageLink } : getImage(bannerImageLink)}
        resizeMode={isAddress ? 'cover' : 'contain'}
        style={styles.headerImg}
      />
    </View>
  );
}
