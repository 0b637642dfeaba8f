/*
 * Draws the rows of a plan card's coverage list: one kind with an amount at the right, the other
 * with only Markdown text. Both share the row and label styles and take the icon's gradient as a
 * separate prop, because it is not part of the entry's content.
 */
import { StyleSheet, View } from 'react-native';
import { GradientIcon } from '#/components/gradientShapes/GradientIcon';
import type { GradientColors } from '#/designKit/colors/Gradients';
import { Divider } from '#/designKit/divider/Divider';
import { Markdown } from '#/designKit/markdown/Markdown';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { useDimensions } from '#/designKit/theme/useDimensions';
import { useFont } from '#/designKit/typography/useFont';
import type { CoverageEntry, TextEntry } from './createPlanContent';

type Coloured = { iconColor: GradientColors };

/** On a narrow phone, 1,500,000 HKD needs more than its usual share of the row. */
const NARROW = 360;

/**
 * The amount's cap is a share of the row, chosen by the screen's width: at 320 it may take 50%, at
 * 360 or more 40%. The label has flex 1 and takes what is left.
 */
export function CoverageEntryItem({ icon, iconColor, label, amount, amountDescription }: CoverageEntry & Coloured) {
  const { width } = useDimensions();
  return (
    <>
      <Divider />
      <View style={styles.row}>
        <GradientIcon iconName={icon} gradient={iconColor} width={24} height={24} />
        <View style={styles.label}>
          <Text type="Label1MediumGrey700">{label}</Text>
        </View>
        <View style={[styles.amount, { maxWidth: width < NARROW ? '50%' : '40%' }]}>
          <Text type="Label1BoldBlack" textAlign="right">
            {amount}
          </Text>
          {amountDescription ? (
            <Text type="Label2LightBlack" textAlign="right">
              {amountDescription}
            </Text>
          ) : null}
        </View>
      </View>
    </>
  );
}

/**
 * The fonts come from hooks and are handed to Markdown as its styles; the zero paragraph margin
 * keeps extra space from appearing below the text.
 */
export function PlanMarkdown({ children }: { children: string }) {
  const body = useFont('Label1LightBlack');
  const strong = useFont('Label1BoldBlack');
  return <Markdown style={{ body, strong, paragraph: { marginBottom: 0 } }}>{children}</Markdown>;
}

/**
 * The divider can be left out for a row that stands alone, as the plan card does for its
 * promotion.
 */
export function PureTextCoverageEntryItem({
  icon,
  iconColor,
  label,
  showDivider = true,
}: TextEntry & Coloured & { showDivider?: boolean }) {
  return (
    <>
      {showDivider && <Divider />}
      <View style={styles.row}>
        <GradientIcon iconName={icon} gradient={iconColor} width={24} height={24} />
        <View style={styles.label}>
          <PlanMarkdown>{label}</PlanMarkdown>
        </View>
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacings.S, paddingVertical: Spacings.SM },
  label: { flex: 1 },
  amount: { flexShrink: 1 },
});
