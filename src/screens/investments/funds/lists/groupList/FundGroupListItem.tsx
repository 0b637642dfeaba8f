/*
 * Draws one pressable row for a group of funds, with a name, two figures and a strip of small
 * tags. The name, the expert pick and the asset class belong to the group, while the return, the
 * dividend yield and the risk are read from the first entry of its funds. The row does no sorting
 * of its own, so whoever passes the item decides by the order of funds which share class is seen.
 */
import '../texts';
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { floatToPercentage } from '#/components/numbers/percentages';
import { ListItemPressedOverlay } from '#/components/pressableCard/ListItemPressedOverlay';
import { MutualFundLanguage, MutualFundTag } from '#/core/graphql/schema.generated';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { DeltaPrice } from '../../../common/DeltaPrice';
import type { FundGroupFragment } from '../fundSearch.generated';
import { columns } from './columns';

export type FundGroupListItemType = FundGroupFragment & { suggestedShareClass?: string };

/**
 * A theme without an entry here yields undefined, which leaves the tag with no fill of its own.
 */
const TAG_FILLS: Partial<Record<string, string>> = {
  background: Colors.Supporting.background,
  highlight: Colors.Supporting.selection,
};

export function Tag({ theme, text }: { theme?: string; text: string }) {
  return (
    <View style={[styles.tag, { backgroundColor: TAG_FILLS[theme ?? ''] }]}>
      <Text type="Label2LightGrey700">{text}</Text>
    </View>
  );
}

type Props = {
  item: FundGroupListItemType;
  language?: MutualFundLanguage;
  returnPeriodLabel?: string;
  /**
   * Receives no fund, so the caller has to take the first of item.funds itself to open the class
   * that the row shows.
   */
  onPress: () => void;
  /**
   * Takes the place of the group name; a result of null or undefined falls back to that name.
   */
  renderNameView?: () => ReactNode;
  /**
   * Covers the expert pick and the asset class but not the risk, which has its own switch. With
   * both set, the strip is left out altogether, and the row's gap above it too.
   */
  tagsHidden?: boolean;
  riskHidden?: boolean;
  fundNameTestID?: string;
};

/** A group is shown by its first share class, which is also what a press opens. */
export function FundGroupListItem({
  item,
  language = MutualFundLanguage.En,
  returnPeriodLabel,
  onPress,
  renderNameView,
  tagsHidden,
  riskHidden,
  fundNameTestID,
}: Props) {
  const t = useTranslation();
  // An empty list leaves this undefined: both figures then show a dash and the risk tag is
  // dropped, while the name and asset class remain.
  const [fund] = item.funds;
  const isPick = item.tags.includes(MutualFundTag.CioFund);

  // A return of 0 is a number and is drawn as a change, whereas a dividend yield of 0 shows the
  // same dash as a missing one.
  return (
    <Pressable role="button" onPress={onPress}>
      {({ pressed }) => (
        <View style={styles.row}>
          {pressed && <ListItemPressedOverlay />}
          <View style={styles.cells}>
            <View style={columns.name}>
              {renderNameView?.() ?? (
                <Text type="Label1MediumBlack" testID={fundNameTestID}>
                  {item.fundGroupNameByLanguage[language]}
                </Text>
              )}
            </View>
            <View style={columns.figure}>
              {typeof fund?.returns === 'number' ? (
                <DeltaPrice fontType="Label1BoldGrey700" deltaPercentage={fund.returns} showPercentageSign />
              ) : (
                <Text type="Label1BoldGrey700">–</Text>
              )}
              {returnPeriodLabel ? <Text type="Label2LightGrey700">{returnPeriodLabel}</Text> : null}
            </View>
            <View style={columns.figure}>
              <Text type="Label1MediumBlack" hasTabularFigures>
                {fund?.dividendYieldRate ? floatToPercentage(fund.dividendYieldRate) : '–'}
              </Text>
            </View>
          </View>
          {!(tagsHidden && riskHidden) && (
            <View style={styles.tags}>
              {!tagsHidden && isPick && <Tag theme="highlight" text={t('mutualFunds.fundGroupList.expertPick')} />}
              {!tagsHidden && (
                <Tag theme="background" text={t(`mutualFunds.filter.assetClass.${item.fundAssetClass}`)} />
              )}
              {!riskHidden && fund && (
                <Tag theme="background" text={t('mutualFunds.fundGroupList.risk', { risk: fund.risk })} />
              )}
            </View>
          )}
        </View>
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: { gap: Spacings.S, paddingHorizontal: 16, paddingVertical: Spacings.SM, backgroundColor: Colors.Primary.white },
  cells: { flexDirection: 'row', alignItems: 'flex-start', gap: 8 },
  tags: { flexDirection: 'row', flexWrap: 'wrap', gap: Spacings.XS },
  tag: { paddingHorizontal: 6, paddingVertical: 2, borderRadius: 4 },
});
