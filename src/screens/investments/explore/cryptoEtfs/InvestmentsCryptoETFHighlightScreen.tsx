/*
 * Explains crypto ETFs and lists those of the selected market. The market is local state that
 * starts from the route and is changed by the toggle; each change filters the list again. Picture,
 * headline, bullet points and toggle form the list's header, so they scroll away with the rows.
 * Pressing a row opens the stock detail screen for its ric.
 */
import '../texts';
import './texts';
import { useState } from 'react';
import { FlatList, Image, StyleSheet, View } from 'react-native';
import { GroundPage } from '#/components/groundPage/GroundPage';
import { commonTabOptionConfig, TapToggle } from '#/components/toggle/TapToggle';
import { InvestmentExchangeCountryCode } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes, type ScreenProps } from '#/core/navigation/routes';
import { useDynamicTranslation } from '#/core/texts/useDynamicTranslation';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { Divider } from '#/designKit/divider/Divider';
import type { KivIconName } from '#/designKit/icon/KivIconName';
import { ListItem } from '#/designKit/listItem/ListItem';
import { getIllustrationSizeMap } from '#/designKit/styleSheet/illustrationStyles';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { SAFE_AREA_BOTTOM_PADDING } from '#/designKit/theme/safeArea';
import { useDimensions } from '#/designKit/theme/useDimensions';
import { useImages } from '#/designKit/theme/useImages';
import { filterMockData } from './cryptoEtfs';
import { IconBulletPointSection } from './IconBulletPointSection';

/**
 * Each key completes a text key, as custody does in investments.cryptoEtf.bulletPoint.custody, so
 * a new entry needs a text of that name. The const assertion keeps the keys literal, while
 * satisfies checks the icon names.
 */
const BULLET_POINTS = [
  { icon: 'investCrypto', key: 'exposure' },
  { icon: 'security', key: 'custody' },
  { icon: 'risk', key: 'risk' },
] as const satisfies readonly { icon: KivIconName; key: string }[];

/**
 * The order here is the order of the toggle's options. A market added here also needs a branch in
 * filterMockData and a label under investments.explore.market.
 */
const MARKETS = [InvestmentExchangeCountryCode.Hk, InvestmentExchangeCountryCode.Us];

/** What crypto ETFs are, and which of them each market has. */
export function InvestmentsCryptoETFHighlightScreen({ route }: ScreenProps<'InvestmentsCryptoETFHighlight'>) {
  const t = useTranslation();
  const editable = useDynamicTranslation();
  const images = useImages();
  const { selectOnScreenHeightSize } = useDimensions();
  // The route parameter only seeds the state; after the first render the toggle alone changes it.
  // Without a parameter the screen opens on Hong Kong.
  const [market, setMarket] = useState<InvestmentExchangeCountryCode>(
    route.params?.exchangeCountryCode ?? InvestmentExchangeCountryCode.Hk,
  );

  // For a market that filterMockData does not know, data is undefined and the list shows just its
  // header, from which another market can still be picked. The header is passed as an element and
  // not as an inline component, so a change of market updates it in place instead of mounting the
  // toggle anew.
  return (
    <GroundPage title={t('investments.cryptoEtf.title')}>
      <FlatList
        data={filterMockData(market)}
        keyExtractor={({ ric }) => ric}
        renderItem={({ item }) => (
          <ListItem
            title={item.title}
            titleDefaultFontType="Label1MediumBlack"
            rightIcon="chevronForward"
            onPress={() => NavigationService.navigateWithParams(Routes.InvestmentsStockDetail, { ric: item.ric })}
          />
        )}
        ItemSeparatorComponent={Separator}
        ListHeaderComponent={
          <View style={styles.introduction}>
            <Image
              aria-hidden
              source={images?.getImage('investCryptoEtfPage')}
              resizeMode="contain"
              style={[getIllustrationSizeMap('MODULE', selectOnScreenHeightSize), styles.picture]}
            />
            <Text type="H3MediumBlack" role="heading" textAlign="center">
              {t('investments.cryptoEtf.headline')}
            </Text>
            <View>
              {BULLET_POINTS.map(({ icon, key }) => (
                <IconBulletPointSection
                  key={key}
                  iconName={icon}
                  styles={bulletStyles}
                  title={editable(`investments.cryptoEtf.bulletPoint.${key}`, { fallback: '' })}
                />
              ))}
            </View>
            <TapToggle
              options={MARKETS.map((key) => ({
                key,
                label: t(`investments.explore.market.${key}`),
                ...commonTabOptionConfig,
              }))}
              selectedKey={market}
              onPressTap={setMarket}
            />
          </View>
        }
        style={styles.rows}
        contentContainerStyle={styles.list}
      />
    </GroundPage>
  );
}

/**
 * Kept at module level so that its identity is stable. Defined inside the screen, it would be a
 * new component type on each render, and the dividers would be mounted again.
 */
const Separator = () => <Divider mx="L" />;

/**
 * The names must match what IconBulletPointSection expects in its styles prop.
 */
const bulletStyles = StyleSheet.create({
  bulletPointItem: { flexDirection: 'row', alignItems: 'center', gap: Spacings.SM, paddingVertical: Spacings.S },
  iconBulletPointTitle: { flex: 1 },
});

/**
 * The list itself is white, so the introduction sets the page background to stand apart from the
 * rows. The bottom padding lets the last row scroll clear of the safe area.
 */
const styles = StyleSheet.create({
  introduction: {
    gap: Spacings.M,
    paddingHorizontal: Spacings.L,
    paddingBottom: Spacings.M,
    backgroundColor: Colors.Supporting.background,
  },
  picture: { alignSelf: 'center' },
  rows: { backgroundColor: Colors.Primary.white },
  list: { paddingBottom: SAFE_AREA_BOTTOM_PADDING },
});
