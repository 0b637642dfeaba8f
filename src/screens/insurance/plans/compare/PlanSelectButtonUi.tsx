/*
 * Draws the head of one column in the comparison: a plan's title, its amount, a button and an
 * optional description. The caller supplies texts and colours, and gets the plan's value back when
 * the button is pressed.
 */
import { StyleSheet, View } from 'react-native';
import { Button } from '#/designKit/button/Button';
import { Colors } from '#/designKit/colors/Colors';
import type { GradientColors } from '#/designKit/colors/Gradients';
import { GradientText } from '#/designKit/text/GradientText';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import type { Plan } from '#/domain/insurance/insuranceConstants';
import { solid } from '../planColours';

export type PlanSelectButtonUiProps = {
  title: string;
  subtitle: string;
  amountGradientColour: GradientColors;
  buttonText: string;
  isDisabled?: boolean;
  onPress: (value: Plan) => void;
  value: Plan;
  description?: string;
  titleGradientColor?: GradientColors;
};

/** One of three, each above its column of the comparison. */
export function PlanSelectButtonUi(props: PlanSelectButtonUiProps) {
  // The title is drawn as gradient text, so its plain black default has to be a gradient too, made
  // of two equal colours.
  const { title, subtitle, buttonText, description, titleGradientColor = solid(Colors.Primary.black) } = props;
  // Without a description, the subtitle's box takes the spare height and pushes the button to the
  // foot of the column. An empty description counts as none in both places. The aria-label adds
  // the title, because buttons with the same text would otherwise sound alike.
  return (
    <View style={styles.column}>
      <GradientText type="H3MediumBlack" textAlign="center" colors={titleGradientColor}>
        {title}
      </GradientText>
      <View style={!description && styles.grows}>
        <GradientText type="Label2BoldBlack" textAlign="center" colors={props.amountGradientColour}>
          {subtitle}
        </GradientText>
      </View>
      <Button
        type="secondary"
        size="SM"
        label={buttonText}
        aria-label={`${buttonText}: ${title}`}
        isDisabled={props.isDisabled}
        onPress={() => props.onPress(props.value)}
        my="S"
        testID={`planSelectButton-${title}`}
      />
      {description ? (
        <Text type="Label2LightBlack" textAlign="center" px="XS">
          {description}
        </Text>
      ) : null}
    </View>
  );
}

/**
 * Half of SM on both sides leaves one SM between the contents of neighbouring columns, like the
 * gap between the table's cells.
 */
const styles = StyleSheet.create({
  column: { flex: 1, alignItems: 'center', gap: Spacings.XXS, paddingHorizontal: Spacings.SM / 2 },
  grows: { flexGrow: 1 },
});
