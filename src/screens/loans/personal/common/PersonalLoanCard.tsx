import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Colors } from '#/designKit/colors/Colors';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';

export const PERSONAL_LOAN_CARD_BORDER_RADIUS = Theme.borderRadius.xl;

type Props = { children?: ReactNode; containerStyle?: StyleProp<ViewStyle> };

export const PersonalLoanCard = ({ children, containerStyle }: Props) => (
  <View style={[styles.card, containerStyle]}>{children}</View>
);

export const PersonalLoanConfirmationCard = (props: { children?: ReactNode; style?: StyleProp<ViewStyle> }) => (
  <PersonalLoanCard>
    <View {...props} />
  </PersonalLoanCard>
);

const styles = StyleSheet.create({
  card: {
    padding: Spacings.L,
    borderWidth: 1,
    borderColor: Colors.Supporting.grey200,
    borderRadius: PERSONAL_LOAN_CARD_BORDER_RADIUS,
  },
});
