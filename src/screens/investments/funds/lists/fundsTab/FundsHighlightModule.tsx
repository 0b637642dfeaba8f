/*
 * Shows one titled block of top funds: an asset class filter, a short list and a drawer with more
 * information. It holds no data of its own beyond whether the drawer is open. Filters, rows,
 * loading state and the retry handler come in from the caller, and changes travel back through the
 * handlers inside those props.
 */
import '../texts';
import { StyleSheet, View } from 'react-native';
import type { MutualFundAssetClass } from '#/core/graphql/schema.generated';
import { useTranslation } from '#/core/texts/useTranslation';
import { Module } from '#/designKit/moduleContainer/Module';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { ScrollViewDrawer } from '#/designKit/scrollViewDrawer/ScrollViewDrawer';
import { Spacings } from '#/designKit/theme/Spacings';
import { VersionedDocumentContent } from '../../../documents/VersionedDocumentContent';
import { FundGroupList } from '../groupList/FundGroupList';
import { FilterButtonOptions, type FilterButtonOptionsProps } from '../search/FilterButtonOptions';
import type { useTopFunds } from './useTopFunds';

type Props = {
  title: string;
  moreInfoSectionId: string;
  /**
   * Needs the options as well as the value and its handler, since the whole object is spread into
   * the filter buttons.
   */
  assetClassFilter: FilterButtonOptionsProps<MutualFundAssetClass>;
  /**
   * Taking the types from the hook keeps the two in step: a change to what it returns shows up
   * here at compile time. The hook is imported as a type, so this module never runs it.
   */
  returnPeriodFilter: ReturnType<typeof useTopFunds>['returnPeriodFilter'];
  fundGroupList: ReturnType<typeof useTopFunds>['list'];
  headerLabelTestID?: string;
  filterButtonOptionsTestID?: string;
  fundNameTestID?: string;
};

export function FundsHighlightModule({
  title,
  moreInfoSectionId,
  assetClassFilter,
  returnPeriodFilter,
  fundGroupList,
  headerLabelTestID,
  filterButtonOptionsTestID,
  fundNameTestID,
}: Props) {
  const t = useTranslation();
  // The drawer sits beside the module rather than in its body, so the clipping of the body does
  // not apply to it.
  const moreInfo = useIsVisible();
  return (
    <View style={styles.module}>
      <Module
        headerTitle={title}
        headerLabelTestID={headerLabelTestID}
        headerButtons={[
          { icon: 'moreInfo', 'aria-label': t('mutualFunds.hub.about', { title }), onPress: moreInfo.show },
        ]}
        moduleBodyStyle={styles.body}
      >
        <FilterButtonOptions {...assetClassFilter} testID={filterButtonOptionsTestID} />
        <View style={styles.list}>
          <FundGroupList
            {...fundGroupList}
            returnPeriodFilter={returnPeriodFilter}
            isPreview
            fundNameTestID={fundNameTestID}
          />
        </View>
      </Module>
      <ScrollViewDrawer isVisible={moreInfo.isVisible} title={title} onDismiss={moreInfo.hide}>
        <View style={styles.info}>
          <VersionedDocumentContent sectionId={moreInfoSectionId} />
        </View>
      </ScrollViewDrawer>
    </View>
  );
}

/**
 * The body has no side padding, so list rows and the column header reach its edges and bring their
 * own.
 */
const styles = StyleSheet.create({
  module: { marginHorizontal: Spacings.M },
  body: { paddingHorizontal: 0, paddingTop: Spacings.M, paddingBottom: 0, overflow: 'hidden' },
  list: { marginTop: Spacings.ML },
  info: { paddingHorizontal: Spacings.L },
});
