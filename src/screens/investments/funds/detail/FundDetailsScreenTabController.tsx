/*
 * Draws the bar of section tabs and reports a tap to the screen. The screen owns the active
 * section and changes it as the page scrolls; nothing is stored here but a handle to the tabs. The
 * screen's scroll logic reads the same list of keys.
 */
import './texts';
import { useRef } from 'react';
import { StyleSheet } from 'react-native';
import { type AnimatedTabsHandle, BaseAnimatedTabs } from '#/components/animatedTabs/BaseAnimatedTabs';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';

/**
 * Must follow the order of the sections on the page: the scroll logic takes the last key reached,
 * and the last of the list at the page's end.
 */
export const SECTION_KEYS = ['Performance', 'Breakdown', 'Profile'] as const;
export type SectionKey = (typeof SECTION_KEYS)[number];

/** Large enough to be hit by a finger. */
export const TAB_CONTAINER_HEIGHT = 44;

/**
 * A key added to SECTION_KEYS needs its title here too.
 */
const TITLES = {
  Performance: 'mutualFunds.product.details.tab.performance.title',
  Breakdown: 'mutualFunds.product.details.tab.breakdown.title',
  Profile: 'mutualFunds.product.details.tab.profile.title',
} as const;

type Props = { scrollToSection: (section: SectionKey) => void; activeSection: SectionKey | undefined };

/**
 * Until the first scroll event the screen passes undefined, which stands for the top section.
 */
export function FundDetailsScreenTabController({ scrollToSection, activeSection = 'Performance' }: Props) {
  const t = useTranslation();
  const tabs = useRef<AnimatedTabsHandle<SectionKey>>(null);

  return (
    <BaseAnimatedTabs
      ref={tabs}
      items={SECTION_KEYS.map((key) => ({ key, label: t(TITLES[key]) }))}
      selectedTab={activeSection}
      onTabPress={(section) => {
        // Moved on the tap itself, since activeSection follows only when scroll events come in.
        tabs.current?.moveIndicatorToTab(section);
        scrollToSection(section);
      }}
      fontFocused="Label1BoldBlack"
      fontNotFocused="Label1LightBlack"
      lineWidth={2.5}
      lineBackgroundColor={Colors.Supporting.grey200}
      containerStyle={styles.bar}
    />
  );
}

const styles = StyleSheet.create({
  bar: { height: TAB_CONTAINER_HEIGHT, backgroundColor: Colors.Primary.white },
});
