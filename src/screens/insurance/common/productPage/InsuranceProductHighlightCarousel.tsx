import '../texts';
import { Image, ScrollView, StyleSheet } from 'react-native';
import { config } from '#/core/config/config';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';

const CONTENT_HOST = 'https://content.kivbank.example';
const PICTURE = { width: 148, height: 176 };

/** Pictures of the bank's own content host come from the content service that this build talks to. */
const locate = (address: string) =>
  address.startsWith(`${CONTENT_HOST}/`)
    ? config.contentUrl.replace(/\/content\/graphql$/, address.slice(CONTENT_HOST.length))
    : address;

export function InsuranceProductHighlightCarousel({ items }: { items: readonly string[] }) {
  const t = useTranslation();
  if (items.length === 0) return null;

  return (
    <ScrollView
      horizontal
      tabIndex={0}
      showsHorizontalScrollIndicator={false}
      style={styles.strip}
      contentContainerStyle={styles.row}
    >
      {items.map((address, index) => (
        <Image
          key={address}
          source={{ uri: locate(address) }}
          accessible
          aria-label={t('insurance.productDetail.highlights', { page: index + 1, count: items.length })}
          style={styles.picture}
        />
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  strip: { flexGrow: 0, marginHorizontal: -Spacings.L },
  row: { gap: Spacings.SM, paddingHorizontal: Spacings.L },
  picture: { ...PICTURE, borderRadius: Theme.borderRadius.xl, backgroundColor: Colors.Supporting.grey200 },
});
