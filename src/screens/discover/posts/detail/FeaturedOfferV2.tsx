/*
 * Draws one offer as a card, with an icon on a gradient and beside it the title and whatever else
 * the offer carries. The offer's fields are the props themselves, so a caller spreads the fragment
 * into them. Description, code and button are each left out when their field is empty, and the
 * button needs both its text and its url. One launcher serves the button and the popup at the end
 * of the card, so both have to be given the same one.
 */
import '../texts';
import { StyleSheet, View } from 'react-native';
import { CopyButton } from '#/components/copyButton/CopyButton';
import { GradientIcon } from '#/components/gradientShapes/GradientIcon';
import { useCopyToClipboard } from '#/components/hooks/useCopyToClipboard';
import { useLaunchUrl } from '#/core/device/useLaunchUrl';
import { useTranslation } from '#/core/texts/useTranslation';
import { Button } from '#/designKit/button/Button';
import { Colors } from '#/designKit/colors/Colors';
import { convertStringToGradient, GRADIENT_COLORS_MAP } from '#/designKit/gradientView/gradientNames';
import { isKivIcon } from '#/designKit/icon/KivIconName';
import { Markdown } from '#/designKit/markdown/Markdown';
import { ExternalLinkPopup } from '#/designKit/popupAlert/ExternalLinkPopup';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import type { DiscoverOfferFragment } from '#/domain/content/posts/posts.generated';
import { useUpdateOfferTime } from './useUpdateOfferTime';

/** One offer of a post, with its dates, its code and its way on, as far as it has them. */
export function FeaturedOfferV2(offer: DiscoverOfferFragment) {
  const t = useTranslation();
  const launcher = useLaunchUrl();
  const copyCode = useCopyToClipboard(offer.referralCode);
  // Without either date this is an empty text, which the filter below drops just as it drops a
  // missing condition. The card then has no line for it.
  const time = useUpdateOfferTime(offer.startDate, offer.endDate);
  // The name comes from the content and may be none that the app can draw. The check narrows its
  // type, and a missing or unknown name becomes the gift.
  const icon = isKivIcon(offer.iconName) ? offer.iconName : 'gift';
  // The content's name is not itself the key of the map: it is converted first, and a missing name
  // goes through the same conversion as an empty text.
  const gradient = GRADIENT_COLORS_MAP[convertStringToGradient(offer.iconGradient ?? '')];
  return (
    <View style={styles.card}>
      <GradientIcon iconName={icon} width={28} height={28} gradient={gradient} />
      <View style={styles.words}>
        <Text type="Label1BoldBlack">{offer.title}</Text>
        {offer.description ? <Markdown>{offer.description}</Markdown> : null}
        {[offer.condition, time].filter(Boolean).map((line) => (
          <Text key={line} type="Label2LightGrey700">
            {line}
          </Text>
        ))}
        {offer.referralCode ? (
          <View style={styles.code}>
            <Text type="Label1BoldBlack">{offer.referralCode}</Text>
            <CopyButton aria-label={t('discover.featured.copyCode')} onPress={copyCode} />
          </View>
        ) : null}
        {offer.ctaText && offer.ctaUrl ? (
          <View style={styles.button}>
            <Button type="secondary" size="SM" label={offer.ctaText} onPress={launcher.onPressCta(offer.ctaUrl)} />
          </View>
        ) : null}
      </View>
      <ExternalLinkPopup launcher={launcher} />
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    gap: Spacings.SM,
    padding: Spacings.M,
    borderRadius: Theme.borderRadius.xl,
    backgroundColor: Colors.Supporting.background,
  },
  words: { flex: 1, gap: Spacings.XS },
  code: { flexDirection: 'row', alignItems: 'center', gap: Spacings.XS },
  button: { alignSelf: 'flex-start', marginTop: Spacings.XS },
});
