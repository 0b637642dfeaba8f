import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/texts/useTranslation';
import { PressableOpacity } from '#/designKit/button/PressableOpacity';
import { Collapsible } from '#/designKit/collapsible/Collapsible';
import { Divider } from '#/designKit/divider/Divider';
import { Icon } from '#/designKit/icon/Icon';
import { Markdown } from '#/designKit/markdown/Markdown';
import type { MarkdownRules } from '#/designKit/markdown/types';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { DestinationCategoryEnum } from '../region/TravelRegions';
import './texts';

const SECTIONS = [
  { value: DestinationCategoryEnum.ASIA, name: 'asia', hasDivider: true },
  { value: DestinationCategoryEnum.WORLDWIDE, name: 'worldwide', hasDivider: true },
  { value: DestinationCategoryEnum.SANCTIONED_COUNTRIES, name: 'sanctionedList', hasDivider: false },
] as const;

/** The lists are written as tables, and each cell becomes a bullet. */
const markdownRules: MarkdownRules = {
  table: ({ children }) => <View>{children}</View>,
  th: () => null,
  tr: ({ children }) => <View style={styles.row}>{children}</View>,
  td: ({ children }) => (
    <View style={styles.cell}>
      <Text type="Label1LightBlack" aria-hidden>
        •
      </Text>
      <View style={styles.shrink}>
        <Text type="Label1LightBlack">{children}</Text>
      </View>
    </View>
  ),
};

type RowProps = { title: string; contents: string; isCollapsed: boolean; hasDivider: boolean; onPress: () => void };

function CollapsibleRow({ title, contents, isCollapsed, hasDivider, onPress }: RowProps) {
  return (
    <View>
      <PressableOpacity aria-expanded={!isCollapsed} onPress={onPress} viewStyle={styles.header}>
        <View style={styles.shrink}>
          <Text type="Label1BoldBlack">{title}</Text>
        </View>
        <Icon name={isCollapsed ? 'chevronDown' : 'chevronUp'} size={Spacings.M} />
      </PressableOpacity>
      {hasDivider && <Divider />}
      <Collapsible isCollapsed={isCollapsed}>
        <View style={styles.contents}>
          <Markdown rules={markdownRules}>{contents}</Markdown>
        </View>
      </Collapsible>
    </View>
  );
}

/** At most one section is open. */
export function DestinationListCollapsableGroup({
  defaultOpenSection,
}: {
  defaultOpenSection?: DestinationCategoryEnum;
}) {
  const t = useTranslation();
  const [open, setOpen] = useState(defaultOpenSection);
  return SECTIONS.map(({ value, name, hasDivider }) => (
    <CollapsibleRow
      key={value}
      title={t(`insurance.travel.destinationList.${name}.title`)}
      contents={t(`insurance.travel.destinationList.${name}.contents`)}
      isCollapsed={value !== open}
      hasDivider={hasDivider}
      onPress={() => setOpen(value === open ? undefined : value)}
    />
  ));
}

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: Spacings.S,
    paddingVertical: Spacings.M,
  },
  contents: { paddingTop: Spacings.SM, paddingBottom: Spacings.L },
  row: { flexDirection: 'row', marginBottom: Spacings.XS },
  cell: { flex: 1, flexDirection: 'row', gap: Spacings.XS },
  shrink: { flexShrink: 1 },
});
