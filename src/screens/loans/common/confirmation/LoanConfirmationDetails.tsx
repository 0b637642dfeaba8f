import { StyleSheet, View } from 'react-native';
import { GradientIcon } from '#/components/gradientShapes/GradientIcon';
import { type GradientColors, Gradients } from '#/designKit/colors/Gradients';
import type { KivIconName } from '#/designKit/icon/KivIconName';
import { Text } from '#/designKit/text/Text';
import { getSpacingStyle, type SpacingProps } from '#/designKit/theme/getSpacingStyle';
import { Spacings } from '#/designKit/theme/Spacings';

export type LoanConfirmationKeyValue = { iconName: KivIconName; description: string };

type RowProps = LoanConfirmationKeyValue & SpacingProps & { gradient: GradientColors; size?: number };

export function LoanConfirmationDetailsKeyValue({ iconName, description, gradient, size = 18, ...spacing }: RowProps) {
  return (
    <View style={[styles.row, getSpacingStyle(spacing)]}>
      <View style={styles.icon}>
        <GradientIcon iconName={iconName} gradient={gradient} width={size} height={size} />
      </View>
      <View style={styles.text}>
        <Text type="Label1LightBlack" mr="L">
          {description}
        </Text>
      </View>
    </View>
  );
}

export const LoanConfirmationDetails = (props: { loanConfirmationKeyValues: readonly LoanConfirmationKeyValue[] }) =>
  props.loanConfirmationKeyValues.map((entry) => (
    <LoanConfirmationDetailsKeyValue key={entry.description} {...entry} gradient={Gradients.Main.S7PinkYellow} my="S" />
  ));

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start' },
  icon: { minHeight: 20, justifyContent: 'center', paddingRight: Spacings.M },
  text: { flex: 1 },
});
