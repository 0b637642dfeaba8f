/*
 * Shows product pictures in a row that scrolls sideways, each with a spoken label. The label is
 * found by matching the picture's address against numbered texts, and falls back to the picture's
 * position in the row.
 */
import '../texts';
import { Image, StyleSheet } from 'react-native';
import { findOwnContent } from '#/core/content/findOwnContent';
import { useOptionalText } from '#/core/texts/optionalText';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { SidewaysScrollView } from '#/designKit/sidewaysScroll/SidewaysScrollView';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';

/**
 * The numbers tried after textsKey. An address kept under any other number is not found and gets
 * the position label.
 */
const PLACES = [1, 2, 3, 4, 5, 6];
const PICTURE = { width: 148, height: 176 };

type Props = {
  /** The addresses of pictures. */
  items: readonly string[];
  /** The key of the texts that name the pictures. Beside each stands what it says. */
  textsKey: string;
};

export function InsuranceProductHighlightCarousel({ items, textsKey }: Props) {
  const t = useTranslation();
  const optionalText = useOptionalText();
  // Finds words by address, not by index, so they stay with their picture when items are reordered
  // or filtered. If the text under textsKey.3 equals the item, the result is the text under
  // textsKey.3.words. Only the stored text is trimmed, so items must come in without surrounding
  // spaces.
  const wordsOf = (item: string) => {
    const place = PLACES.find((each) => optionalText(`${textsKey}.${each}`).trim() === item);
    return place && optionalText(`${textsKey}.${place}.words`);
  };
  if (items.length === 0) return null;

  // Addresses serve as keys and must differ from one another. Empty words also fall through to the
  // position label, which counts from 1: the second of four pictures gets page 2, count 4.
  return (
    <SidewaysScrollView tabIndex={0} style={styles.strip} contentContainerStyle={styles.row}>
      {items.map((address, index) => (
        <Image
          key={address}
          source={{ uri: findOwnContent(address) ?? address }}
          accessible
          aria-label={
            wordsOf(address) || t('insurance.productDetail.highlights', { page: index + 1, count: items.length })
          }
          style={styles.picture}
        />
      ))}
    </SidewaysScrollView>
  );
}

/**
 * The negative margin cancels a parent's side margin of the same size, so pictures scroll to the
 * screen edge, while the row's padding keeps the first one in line with the page.
 */
const styles = StyleSheet.create({
  strip: { flexGrow: 0, marginHorizontal: -Spacings.L },
  row: { gap: Spacings.SM, paddingHorizontal: Spacings.L },
  picture: { ...PICTURE, borderRadius: Theme.borderRadius.xl, backgroundColor: Colors.Supporting.grey200 },
});
