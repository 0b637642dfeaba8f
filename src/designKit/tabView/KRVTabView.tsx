/*
 * Puts a row of tab titles above a pager and keeps both on the same tab. The caller owns the
 * selection: a swipe or a tap is reported through onTabChange, and the view moves on once
 * selectedTab comes back changed. The measured width of the view sizes the pages.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTypedSelector } from '#/core/state/hooks';
import { Colors } from '#/designKit/colors/Colors';
import { RectangleLoadingSkeleton } from '#/designKit/skeleton/RectangleLoadingSkeleton';
import { MIN_TOUCH_TARGET, Theme } from '#/designKit/theme/Theme';
import { useComponentLayout } from '#/designKit/theme/useComponentLayout';
import { useStatusBar } from '#/designKit/topNavBar/statusBar';
import { type Page, Pager } from './Pager';
import { TabViewHeader, type TabViewHeaderProps } from './TabViewHeader';
import type { TitleViewProps } from './TitleView';

/**
 * The key identifies the tab in selectedTab and onTabChange, so it has to be unique among the
 * tabs.
 */
interface KRVTab extends Page {
  title: TitleViewProps['title'];
}

interface KRVTabViewProps extends TabViewHeaderProps {
  tabs: readonly KRVTab[];
  isLoading?: boolean;
  /** Stands above the titles, such as the top bar. It keeps clear of the status bar itself. */
  headerComponent?: ReactNode;
}

export function KRVTabView({ isLoading, headerComponent, ...header }: KRVTabViewProps) {
  const { tabs, selectedTab, onTabChange } = header;
  useStatusBar('dark-content');
  // The call bar already clears the status bar.
  const isCallBarShown = useTypedSelector((state) => state.callBar.isActive);
  // The height of the status bar must be cleared exactly once. With a call bar or a
  // headerComponent it is already taken care of, and padding here would leave a second gap.
  const includeStatusBarHeight = !isCallBarShown && !headerComponent;
  const statusBarHeight = Theme.useStatusBarHeight();
  const { width, onLayout } = useComponentLayout();
  const tabKeys = tabs.map(({ key }) => key);

  // The pager speaks in indexes and the caller in keys. An index with no tab is dropped.
  function selectPage(index: number) {
    const key = tabKeys[index];
    if (key !== undefined) onTabChange(key);
  }

  // The titles are keyed by width and tab keys, such as "390-a,b", so a change of either mounts
  // them anew with fresh measurements. The pager waits for a width above zero. An unknown
  // selectedTab gives -1 from indexOf, which becomes the first page.
  return (
    <View style={styles.fill} onLayout={onLayout}>
      <View style={[styles.header, includeStatusBarHeight && { paddingTop: statusBarHeight }]}>
        {headerComponent}
        {isLoading ? (
          <RectangleLoadingSkeleton
            width={160}
            height={16}
            borderRadius="circular"
            containerStyle={styles.placeholder}
          />
        ) : (
          <TabViewHeader key={`${width}-${tabKeys.join()}`} {...header} />
        )}
      </View>
      {width > 0 && (
        <Pager
          pages={tabs}
          index={Math.max(tabKeys.indexOf(selectedTab), 0)}
          onIndexChange={selectPage}
          width={width}
          hasTabs
          style={styles.pages}
        />
      )}
    </View>
  );
}

/**
 * The placeholder reserves MIN_TOUCH_TARGET in height for the titles while they load.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  header: { backgroundColor: Colors.Primary.white },
  placeholder: { height: MIN_TOUCH_TARGET, alignItems: 'center', justifyContent: 'flex-end', paddingBottom: 10 },
  pages: { backgroundColor: Colors.Supporting.background },
});
