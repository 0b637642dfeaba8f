/*
 * Draws the blocks of a campaign's detail page: its period, its spending target and its reward
 * table. The words come from one CampaignDetailsContent, while dates and amounts arrive as
 * separate props and are formatted here. The blocks hold no state and do not depend on one
 * another.
 */
import { StyleSheet, View } from 'react-native';
import { formatDateRange } from '#/components/dates/formatDateRange';
import { addCommas } from '#/components/numbers/decimalText';
import { formatMessage } from '#/core/texts/formatMessage';
import { useLocale } from '#/core/texts/useLocale';
import { Colors } from '#/designKit/colors/Colors';
import { Divider } from '#/designKit/divider/Divider';
import { Illustration } from '#/designKit/emptyState/Illustration';
import { Icon } from '#/designKit/icon/Icon';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import type { FontType } from '#/designKit/typography/FontType';
import type { CampaignDetailsContent } from './CampaignDetailsContent';

/**
 * Shared by the exported blocks, so that a page can hand the same content object to each of them.
 */
type Content = { campaignDetailsContent: CampaignDetailsContent };

export function CampaignDetailPromotionPeriod({
  campaignDetailsContent: { promotionPeriodTitle, promotionPeriodDateRange },
  startDate,
  endDate,
}: Content & { startDate?: string; endDate?: string }) {
  const locale = useLocale();
  // A range needs both dates. If one is missing or empty, for example when only startDate is set,
  // the period written in the content is shown instead.
  const hasDates = startDate && endDate;
  return (
    <View style={styles.block}>
      <Text type="H4BoldBlack" role="heading">
        {promotionPeriodTitle}
      </Text>
      <View style={styles.row}>
        <Icon name="date" size={16} color={Colors.Supporting.grey700} />
        <Text type="Label1BoldGrey700">
          {hasDates ? formatDateRange(startDate, endDate, locale) : promotionPeriodDateRange}
        </Text>
      </View>
    </View>
  );
}

/**
 * An unknown amount becomes an empty string, so the word undefined does not end up in the
 * sentence. Zero is a known amount and is still written out.
 */
const grouped = (value: number | undefined) => (value === undefined ? '' : addCommas(value));

/**
 * Both texts are templates: the target goes into the title, the reward into the description.
 */
export const CampaignDetailRewardTargetSpend = ({
  campaignDetailsContent: { targetSpendTitle, targetSpendDescription },
  targetSpend,
  rewardValue,
}: Content & { targetSpend?: number; rewardValue?: number }) => (
  <View style={styles.row}>
    <Illustration imageType="zephyrRewardTarget" style={styles.picture} />
    <View style={styles.words}>
      <Text type="Label1BoldBlack">{formatMessage(targetSpendTitle, { targetSpend: grouped(targetSpend) })}</Text>
      <Text type="Label1LightBlack">
        {formatMessage(targetSpendDescription, { rewardValue: grouped(rewardValue) })}
      </Text>
    </View>
  </View>
);

/**
 * Every cell brings its own font type, so both rows of the table share this layout. The text of a
 * cell is also its React key, so the cells of one row need different texts.
 */
const TableRow = ({ cells }: { cells: readonly [value: string, type: FontType][] }) => (
  <View style={styles.tableRow}>
    {cells.map(([value, type]) => (
      <Text key={value} type={type}>
        {value}
      </Text>
    ))}
  </View>
);

export function CampaignDetailRewardTable({ campaignDetailsContent: content }: Content) {
  // The first cell decides for the whole table: when it is empty, nothing is drawn, not even the
  // border. The other cells are not checked.
  if (!content.rewardTableRow1Value1) return null;
  return (
    <View style={styles.table}>
      <TableRow
        cells={[
          [content.rewardTableRow1Value1, 'Label2MediumBlack'],
          [content.rewardTableRow1Value2, 'Label2MediumBlack'],
        ]}
      />
      <Divider />
      <TableRow
        cells={[
          [content.rewardTableRow2Value1, 'Label2LightGrey700'],
          [content.rewardTableRow2Value2, 'Label2BoldBlack'],
        ]}
      />
    </View>
  );
}

/**
 * The flex of words gives the text the width that the picture of 80 by 80 leaves, so long
 * sentences wrap beside it.
 */
const styles = StyleSheet.create({
  block: { gap: Spacings.S },
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacings.S },
  picture: { width: 80, height: 80 },
  words: { flex: 1, gap: Spacings.XS },
  table: { borderWidth: 1, borderColor: Colors.Supporting.grey200, borderRadius: Theme.borderRadius.xl },
  tableRow: { flexDirection: 'row', justifyContent: 'space-between', gap: Spacings.M, padding: Spacings.M },
});
