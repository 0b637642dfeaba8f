/*
 * Draws one offering as a compact row for the module: ticker and name at the left, the date that
 * matters next at the right. The item's status picks that date, and the locale picks the name. The
 * whole row is pressable and passes the offering's id to the detail screen.
 */
import '../texts';
import { View } from 'react-native';
import { InvestmentIpoStatus } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { getLocalized } from '#/core/referenceData/localized';
import { useLocale } from '#/core/texts/useLocale';
import { useTranslation } from '#/core/texts/useTranslation';
import { PressableOpacity } from '#/designKit/button/PressableOpacity';
import { Pill, PillType } from '#/designKit/pill/Pill';
import { Text } from '#/designKit/text/Text';
import { formatStockTitle } from '#/domain/investments/instruments/stockTitles';
import { useIsIpoProcessing } from '../activity/useRecentlySubmittedIpoOrder';
import type { IpoItem } from '../ipoStatuses';
import { useIpoDates } from '../useIpoDates';
import { moduleRowStyles as styles } from './moduleRowStyles';

export function IpoListItem({ item }: { item: IpoItem }) {
  const { status, ipo } = item;
  const t = useTranslation();
  const locale = useLocale();
  const { formatDateOnly, formatTimeAndDate } = useIpoDates();
  // Asked with the whole item and not only its id, so the hook can compare what the item shows.
  const isProcessing = useIsIpoProcessing(item);

  // An open offering shows its deadline, and one in another status shows its listing date, even
  // after it has listed. The result of formatTimeAndDate goes to the text as its full set of
  // parameters, whereas formatDateOnly supplies the single value date.
  return (
    <PressableOpacity
      onPress={() => NavigationService.navigateWithParams(Routes.InvestmentsIpoDetail, { ipoId: ipo.id })}
      viewStyle={styles.row}
    >
      <View style={styles.left}>
        <View style={styles.tickerLine}>
          <Text type="Label1BoldBlack">{formatStockTitle(ipo.ric)}</Text>
          {isProcessing && <Pill text={t('investments.ipo.status.processing')} type={PillType.PROGRESS} />}
        </View>
        <Text type="Label2LightGrey700">
          {getLocalized(locale, { english: ipo.productNameEn, chinese: ipo.productNameZh })}
        </Text>
      </View>
      <Text type="Label2LightGrey700" textAlign="right">
        {status === InvestmentIpoStatus.Available
          ? t('investments.ipo.module.closes', formatTimeAndDate(ipo.deadlineDatetime))
          : t('investments.ipo.module.lists', { date: formatDateOnly(ipo.listingDate) })}
      </Text>
    </PressableOpacity>
  );
}
