/*
 * Draws one offering inside the hub's card: a pressable line with its name and ticker, and the
 * detail rows below it. A press passes on only the offering's id, so the detail screen has to find
 * the offering itself. Whether the processing pill shows is left to a hook that takes the whole
 * item.
 */
import '../texts';
import { StyleSheet, View } from 'react-native';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { getLocalized } from '#/core/referenceData/localized';
import { useLocale } from '#/core/texts/useLocale';
import { useTranslation } from '#/core/texts/useTranslation';
import { PressableOpacity } from '#/designKit/button/PressableOpacity';
import { Colors } from '#/designKit/colors/Colors';
import { Icon } from '#/designKit/icon/Icon';
import { Pill, PillType } from '#/designKit/pill/Pill';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { formatStockTitle } from '#/domain/investments/instruments/stockTitles';
import { useIsIpoProcessing } from '../activity/useRecentlySubmittedIpoOrder';
import type { IpoItem } from '../ipoStatuses';
import { DetailRows } from './DetailRows';
import { LIST_ITEM_BACKGROUND_COLOR } from './listStyles';

export function IpoListItem({ item }: { item: IpoItem }) {
  const t = useTranslation();
  const locale = useLocale();
  const isProcessing = useIsIpoProcessing(item);
  const { id, ric, productNameEn, productNameZh } = item.ipo;
  // Both names are handed over and the locale decides between them.
  const name = getLocalized(locale, { english: productNameEn, chinese: productNameZh });

  // The detail rows stand outside the pressable, so a tap on them does not set off this
  // navigation.
  return (
    <View style={styles.item}>
      <PressableOpacity
        onPress={() => NavigationService.navigateWithParams(Routes.InvestmentsIpoDetail, { ipoId: id })}
        viewStyle={styles.header}
      >
        <View style={styles.names}>
          <Text type="H4MediumBlack">{name}</Text>
          <Text type="Label2LightGrey700">{formatStockTitle(ric)}</Text>
        </View>
        {isProcessing && <Pill text={t('investments.ipo.status.processing')} type={PillType.PROGRESS} />}
        <Icon name="chevronForward" size={20} color={Colors.Supporting.grey700} />
      </PressableOpacity>
      <DetailRows item={item} />
    </View>
  );
}

/**
 * The item pads only above and below, and the header brings its own side padding, so the detail
 * rows get the full width. The names take all spare room, which keeps the pill and the chevron at
 * the right edge.
 */
const styles = StyleSheet.create({
  item: { paddingVertical: Spacings.M, backgroundColor: LIST_ITEM_BACKGROUND_COLOR },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacings.S,
    marginBottom: Spacings.S,
    paddingHorizontal: Spacings.L,
  },
  names: { flex: 1 },
});
