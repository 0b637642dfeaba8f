/*
 * Wraps its children in a padded white card with the same corner radius as the personal loan
 * cards.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Colors } from '#/designKit/colors/Colors';
import { colorOfOpacity } from '#/designKit/colors/colorOfOpacity';
import { Spacings } from '#/designKit/theme/Spacings';
import { PERSONAL_LOAN_CARD_BORDER_RADIUS } from '../../common/PersonalLoanCard';

export const BalconIntroCard = ({ children }: { children: ReactNode }) => <View style={styles.card}>{children}</View>;

/**
 * The shadow has no offset and so spreads evenly to all four sides, as a soft edge of black at
 * 0.16 opacity.
 */
const styles = StyleSheet.create({
  card: {
    padding: Spacings.L,
    borderRadius: PERSONAL_LOAN_CARD_BORDER_RADIUS,
    backgroundColor: Colors.Primary.white,
    boxShadow: `0 0 15px ${colorOfOpacity(Colors.Primary.black, 0.16)}`,
  },
});
