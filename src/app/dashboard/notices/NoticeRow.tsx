/*
 * Lays the notices out in a row that scrolls sideways, and leaves the drawing of each to the
 * caller. The number of notices in the context sets the card width and decides whether a link to
 * the full list follows the last card.
 */
import './texts';
import { type ReactNode, use } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSideMargin } from '#/app/dashboard/home/useSideMargin';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { PressableOpacity } from '#/designKit/button/PressableOpacity';
import { SidewaysScrollView } from '#/designKit/sidewaysScroll/SidewaysScrollView';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { useDimensions } from '#/designKit/theme/useDimensions';
import { DashboardContext } from '#/domain/notifications/notices/DashboardContext';
import type { DashboardNoticeType } from '#/domain/notifications/notices/noticeTypes';

/** By this much a page is narrower than the screen, so that the next notice looks in. */
const SCROLLING_OFFSET = 45;

/**
 * With isPaged the row snaps from card to card, without it the row scrolls freely.
 */
type Props = { isPaged?: boolean; renderItem: (item: DashboardNoticeType) => ReactNode };

export function NoticeRow({ isPaged, renderItem }: Props) {
  const t = useTranslation();
  const { noticeItems } = use(DashboardContext);
  const { width } = useDimensions();
  const margin = useSideMargin();
  const hasSeveral = noticeItems.length > 1;
  // A lone card fills the width between the margins: 328 on a screen of 360 with margins of 16.
  // With several, a card and the gap after it together take the screen's width less the offset, so
  // 345 on a screen of 390.
  const cardWidth = hasSeveral ? width - SCROLLING_OFFSET - Spacings.S : width - 2 * margin;

  // The snap interval is the card plus the gap, and must match the row's gap style or the pages
  // would drift further off with each card. The notice type is the key, so a type may occur once
  // in the list.
  return (
    <SidewaysScrollView
      snapToInterval={isPaged ? cardWidth + Spacings.S : undefined}
      decelerationRate={isPaged ? 'fast' : 'normal'}
      contentContainerStyle={[styles.row, { paddingHorizontal: margin }]}
    >
      {noticeItems.map((item) => (
        <View key={item} style={{ width: cardWidth }}>
          {renderItem(item)}
        </View>
      ))}
      {hasSeveral && (
        <PressableOpacity
          onPress={() => NavigationService.navigateWithParams(Routes.DashboardNoticeTray)}
          rootStyle={styles.seeAll}
          viewStyle={styles.seeAllLabel}
        >
          <Text type="Label1MediumBrand">{t('dashboard.notice.seeAll')}</Text>
        </PressableOpacity>
      )}
    </SidewaysScrollView>
  );
}

/**
 * The gap here is the same S that the card width and the snap interval reckon with.
 */
const styles = StyleSheet.create({
  row: { alignItems: 'flex-start', gap: Spacings.S },
  seeAll: { alignSelf: 'center' },
  seeAllLabel: { padding: Spacings.M },
});
