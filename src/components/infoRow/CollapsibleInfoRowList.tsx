/*
 * Shows the first rows of a list and folds the rest behind a toggle. `splitInfoRows` cuts the
 * groups, an `InfoRowList` draws each half, and where the cut falls decides whether a divider or a
 * plain space stands between the halves. The bare import of the texts runs the module that defines
 * the toggle's labels.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/texts/useTranslation';
import { PressableOpacity } from '#/designKit/button/PressableOpacity';
import { Collapsible } from '#/designKit/collapsible/Collapsible';
import { Colors } from '#/designKit/colors/Colors';
import { Spacer } from '#/designKit/divider/Spacer';
import { Icon } from '#/designKit/icon/Icon';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { InfoRowList, type InfoRowListProps } from './InfoRowList';
import { InfoRowSeparator } from './InfoRowSeparator';
import { splitInfoRows } from './splitInfoRows';
import './texts';

const ICON_SIZE = Spacings.M;

interface CollapsibleInfoRowListProps extends InfoRowListProps {
  /**
   * Counts rows across the groups, not per group; anything below 1 works as 1.
   */
  visibleRowCount: number;
}

/** Nothing uses it yet. */
export function CollapsibleInfoRowList({ rows, visibleRowCount, rowSeparatorHeight }: CollapsibleInfoRowListProps) {
  const t = useTranslation();
  const [isExpanded, setIsExpanded] = useState(false);
  // With groups of 2 and 1 rows, a count of 2 cuts between the groups and asks for a divider. A
  // count of 1 cuts inside the first group, where a divider would look like the start of a new
  // one.
  const { alwaysVisibleRows, collapsibleRows, shouldShowDividerAboveExpandedRows } = splitInfoRows(
    rows,
    visibleRowCount,
  );

  // Collapsible groups can be empty, so the check below looks for a row, not for a group;
  // otherwise the toggle could unfold nothing.
  return (
    <View>
      <InfoRowList rows={alwaysVisibleRows} rowSeparatorHeight={rowSeparatorHeight} />
      {collapsibleRows.some((group) => group.length > 0) && (
        <>
          <Collapsible isCollapsed={!isExpanded}>
            {shouldShowDividerAboveExpandedRows ? <InfoRowSeparator /> : <Spacer size={rowSeparatorHeight} />}
            <InfoRowList rows={collapsibleRows} rowSeparatorHeight={rowSeparatorHeight} />
          </Collapsible>
          <PressableOpacity
            aria-expanded={isExpanded}
            onPress={() => setIsExpanded(!isExpanded)}
            viewStyle={styles.toggle}
          >
            <Text type="Label1MediumBrand">{t(isExpanded ? 'infoRow.showLess' : 'infoRow.showMore')}</Text>
            <View style={isExpanded && styles.turned}>
              <Icon name="chevronDown" size={ICON_SIZE} color={Colors.Primary.brand} />
            </View>
          </PressableOpacity>
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  toggle: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: Spacings.S, marginTop: 10 },
  turned: { transform: [{ rotate: '180deg' }] },
});
