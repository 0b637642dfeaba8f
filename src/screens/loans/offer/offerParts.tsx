/*
 * Draws two small pieces of the offer card: the pill that leads to other terms, and the thin line
 * between two cells.
 */
import './texts';
import { Image, StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { getImage } from '#/designKit/theme/getImage';
import { ImageType } from '#/designKit/theme/ImageType';
import { Spacings } from '#/designKit/theme/Spacings';
import { LoanPill } from '../common/LoanPill';

export function MoreTenorOptionButton({ onPress }: { onPress: () => void }) {
  const t = useTranslation();
  // The picture is decoration, so `aria-hidden` keeps screen readers to the text.
  return (
    <LoanPill
      text={t('loanOnCard.splitPurchase.freeInstalmentPromotion.button.moreTenorOptions')}
      picture={<Image aria-hidden source={getImage(ImageType.repaymentSchedule)} style={styles.picture} />}
      icon={null}
      style={styles.button}
      onPress={onPress}
    />
  );
}

/**
 * Has no height of its own and stretches to that of its parent, which must therefore be laid out
 * as a row.
 */
export const VerticalDivider = () => <View style={styles.divider} />;

/**
 * The button's radius is half its height, which rounds its ends fully: a spacing of 20 gives 40
 * and 20.
 */
const styles = StyleSheet.create({
  button: { height: 2 * Spacings.L, gap: Spacings.S, paddingHorizontal: Spacings.M, borderRadius: Spacings.L },
  picture: { width: 28, height: 28 },
  divider: { width: 1, alignSelf: 'stretch', backgroundColor: Colors.Supporting.grey200 },
});
