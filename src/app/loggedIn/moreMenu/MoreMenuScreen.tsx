/*
 * Shows the More menu as a scrolling page of titled sections, each a wrapping grid of buttons.
 * useMenuItems supplies the sections together with their press handlers; the screen adds the look
 * and passes the window width and the dark mode flag on to the buttons.
 */
import '../texts';
import { useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useBottomTabBarAwareStyle } from '#/components/bottomTabBar/useBottomTabBarAwareStyle';
import { CallBarAwareSafeAreaView } from '#/components/countBadge/CallBarAwareSafeAreaView';
import { Routes } from '#/core/navigation/routes';
import { preloadScreens } from '#/core/navigation/routeTable';
import { useTypedSelector } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { useStyleTheme } from '#/designKit/styleThemes/useStyleTheme';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { useDimensions } from '#/designKit/theme/useDimensions';
import { getBarStyle, useStatusBar } from '#/designKit/topNavBar/statusBar';
import { MoreMenuButton } from './MoreMenuButton';
import { useMenuItems } from './useMenuItems';

/**
 * The preload below runs once per mount because of its empty dependency list. Its promise is
 * dropped with void, since an effect may return nothing but a cleanup function.
 */
export function MoreMenuScreen() {
  const t = useTranslation();
  const { width } = useDimensions();
  const { colors, contentTheme } = useStyleTheme();
  const isKivPlus = useTypedSelector((state) => state.app.enableKivPlusDarkMode);
  // The tab bar lies over the page, so the content needs room to scroll clear of it. This style
  // comes after styles.content in the list and therefore wins where both set the same property.
  const aboveBar = useBottomTabBarAwareStyle(Spacings.L);
  const sections = useMenuItems();
  useStatusBar(getBarStyle(contentTheme));

  // It asks for the hub's data, so it should be there when the customer has chosen.
  useEffect(() => void preloadScreens(Routes.LoanHubHome), []);

  // Titles and icon types serve as keys: no two sections may share a title, and an icon type may
  // occur only once in a section.
  return (
    <CallBarAwareSafeAreaView isCallBarAware style={[styles.screen, { backgroundColor: colors.background }]}>
      <ScrollView contentContainerStyle={[styles.content, aboveBar]}>
        <Text type={isKivPlus ? 'H1BoldWhite' : 'H1BoldBlack'} role="heading">
          {t('common.tabs.more')}
        </Text>
        {sections.map(({ title, items }) => (
          <View key={title}>
            <Text type={isKivPlus ? 'H4MediumWhite' : 'H4MediumBlack'} role="heading" mb="M">
              {title}
            </Text>
            <View style={styles.grid}>
              {items.map((item) => (
                <MoreMenuButton key={item.iconType} {...item} enableKivPlusDarkMode={isKivPlus} windowWidth={width} />
              ))}
            </View>
          </View>
        ))}
      </ScrollView>
    </CallBarAwareSafeAreaView>
  );
}

/**
 * The grid has a gap between rows but none between columns. The cells' widths already use up the
 * row, and a column gap they do not account for could wrap the last cell.
 */
const styles = StyleSheet.create({
  screen: { flex: 1 },
  content: { gap: Spacings.XL, paddingTop: Spacings.L, paddingHorizontal: Spacings.L },
  grid: { flexDirection: 'row', flexWrap: 'wrap', rowGap: Spacings.ML },
});
