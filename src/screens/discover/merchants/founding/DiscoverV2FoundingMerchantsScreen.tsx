/*
 * Shows the founding merchants by category, three to a row, with pills that narrow the list to one
 * category. The query's answer is reshaped once, and categories, sections and rows are then worked
 * out from it on each render. The chosen pill is the only state the screen itself holds, so a
 * press changes the sections without a new query.
 */
import './texts';
import { useState } from 'react';
import { SectionList, StyleSheet, View } from 'react-native';
import { HorizontalPillButtons } from '#/components/gradientPill/HorizontalPillButtons';
import { useContentVariables } from '#/core/content/useContentVariables';
import { useQueryState } from '#/core/graphql/useQueryState';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { FullscreenError } from '#/designKit/errorBlock/FullscreenError';
import { FullscreenLoadingWheel } from '#/designKit/pullToRefresh/FullscreenLoadingWheel';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { BackButtonProps } from '#/designKit/topNavBar/slots';
import { TopNavBar } from '#/designKit/topNavBar/TopNavBar';
import { MerchantCategories } from '../formatMerchants';
import { useDiscoverFoundingMerchantsQuery } from './founding.generated';
import { type FoundingMerchant, renderMerchantRow } from './renderMerchantRow';

const COLUMNS = 3;

/**
 * Starts a row at each index divisible by COLUMNS and skips the others. Seven merchants start rows
 * at 0, 3 and 6, with 3, 3 and 1 in them; slice stops at the end, so the last row may be short.
 */
const toRows = (merchants: readonly FoundingMerchant[]) =>
  merchants.flatMap((_, index) => (index % COLUMNS === 0 ? [merchants.slice(index, index + COLUMNS)] : []));

export function DiscoverV2FoundingMerchantsScreen() {
  const t = useTranslation();
  // Undefined stands for all categories, and is the value of the first pill.
  const [chosen, setChosen] = useState<MerchantCategories>();
  const { preview, locale } = useContentVariables();
  // Renames the logo's url to uri, the key that React Native's image sources use, and leaves the
  // other fields alone.
  const { data, hasError, refetch } = useQueryState(
    useDiscoverFoundingMerchantsQuery({ variables: { preview, locale } }),
    ({ foundingMerchants }) =>
      foundingMerchants.map(({ merchantLogo, ...merchant }) => ({
        ...merchant,
        merchantLogo: { uri: merchantLogo.url },
      })),
  );
  // The error page appears only while there is no data, so a failure with data at hand leaves the
  // list standing.
  if (!data) return hasError ? <FullscreenError withNavbar refetch={refetch} /> : <FullscreenLoadingWheel withNavbar />;

  // Takes its order from MerchantCategories, not from the answer. A category without merchants
  // gets neither pill nor section, and a merchant whose category is not among these names is not
  // listed.
  const categories = Object.values(MerchantCategories).filter((name) => data.some(({ category }) => category === name));
  // The choice narrows the sections but not categories, so the other pills stay in place to be
  // pressed. Each section's data holds rows, not merchants, because SectionList has no columns of
  // its own.
  const sections = categories
    .filter((category) => !chosen || category === chosen)
    .map((category) => ({ category, data: toRows(data.filter((merchant) => merchant.category === category)) }));

  // A row is an array without an id, so its key joins those of its merchants, as in "a,b,c". The
  // first pill has no value and needs the key 'all'.
  return (
    <View style={styles.page}>
      <TopNavBar leftComponent={BackButtonProps} centerComponent={t('discover.foundingMerchants.title')} />
      <HorizontalPillButtons
        aria-label={t('discover.foundingMerchants.title')}
        buttons={[undefined, ...categories].map((value) => ({
          key: value ?? 'all',
          value,
          title: t(value ? `discover.foundingMerchants.category.${value}` : 'discover.foundingMerchants.all'),
        }))}
        activeValue={chosen}
        onPressPill={({ value }) => setChosen(value)}
        containerStyle={styles.buttons}
      />
      <SectionList
        sections={sections}
        keyExtractor={(row) => row.map(({ id }) => id).join()}
        renderItem={renderMerchantRow}
        renderSectionHeader={({ section }) => (
          <View style={styles.header}>
            <Text type="Label1BoldBlack" role="heading">
              {t(`discover.foundingMerchants.category.${section.category}`)}
            </Text>
          </View>
        )}
        stickySectionHeadersEnabled={false}
        ListFooterComponent={
          <View style={styles.footer}>
            <Text type="BodyLightBlack" textAlign="center">
              {t('discover.foundingMerchants.closing')}
            </Text>
            <Text type="Label2LightGrey700" textAlign="center">
              {t('discover.foundingMerchants.footnote')}
            </Text>
          </View>
        }
      />
    </View>
  );
}

/**
 * In the footer, paddingBottom takes precedence over padding and adds the theme's bottom space to
 * the usual inset.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.Primary.white },
  buttons: { paddingVertical: Spacings.S },
  header: { paddingHorizontal: Spacings.L, paddingVertical: Spacings.S, backgroundColor: Colors.Supporting.grey100 },
  footer: { gap: Spacings.S, padding: Spacings.L, paddingBottom: Theme.bottomSpace + Spacings.L },
});
