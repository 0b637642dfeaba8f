/*
 * Pictures a top-up as a two-part bar, principal owed on the left and additional funds on the
 * right. A bubble above points down at the funds and one below points up at the principal, and
 * each opens what its caller passes in. The bar is hidden from screen readers, since the bubbles
 * state the same amounts in words.
 */
import '../../common/confirmation/texts';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { Gradients } from '#/designKit/colors/Gradients';
import { Shadows } from '#/designKit/moduleShadows/Shadows';
import { Spacings } from '#/designKit/theme/Spacings';
import { ARROW_GRADIENT_COORDINATES } from './GradientInfoArrow';
import { GradientInfoBubble } from './GradientInfoBubble';

const BAR_HEIGHT = 14;
/**
 * Half the height makes the bar's ends full semicircles.
 */
const RADIUS = BAR_HEIGHT / 2;
const GAP = 3;
/** Each segment reaches at least under its bubble's pointer. */
const MIN_SEGMENT = 56;

type Props = {
  /**
   * Serves as the bubble's amount and as the segment's flexGrow. With 30,000 owed and 20,000 in
   * funds, the spare width is shared 3 to 2; an amount of 0 leaves its segment at MIN_SEGMENT.
   */
  remainingPrincipal: number;
  additionalFunds: number;
  onPressFunds: () => void;
  onPressPrincipal: () => void;
};

export function TopUpBorrowingExplainer({
  remainingPrincipal,
  additionalFunds,
  onPressFunds,
  onPressPrincipal,
}: Props) {
  const t = useTranslation();
  return (
    <View style={[styles.card, Shadows.moduleShadow]}>
      <GradientInfoBubble
        bottomArrow
        marginRight
        icon="addMoney"
        text={t('loanOnCard.confirmation.header.additionalFund')}
        amount={additionalFunds}
        gradient={Gradients.Main.BrandDebit}
        arrowGradientCoordinates={ARROW_GRADIENT_COORDINATES.additionalFunds}
        onPress={onPressFunds}
      />
      <View style={styles.bar} aria-hidden>
        <View style={[styles.owed, { flexGrow: remainingPrincipal }]}>
          <View style={styles.principal} />
        </View>
        <View style={[styles.funds, { flexGrow: additionalFunds }]} />
      </View>
      <GradientInfoBubble
        icon="cashLoan"
        text={t('loanOnCard.confirmation.header.remainingPrincipleOwned')}
        amount={remainingPrincipal}
        gradient={Gradients.Text.Credit}
        arrowGradientCoordinates={ARROW_GRADIENT_COORDINATES.principleOwed}
        onPress={onPressPrincipal}
      />
    </View>
  );
}

/**
 * The funds segment slides left by RADIUS beneath the owed one, which zIndex keeps on top. The
 * owed segment's white background and its right padding of GAP then form a curved white gap
 * between the two colours. Dropping the negative margin would leave bare corners beside the
 * rounded end.
 */
const styles = StyleSheet.create({
  card: {
    gap: Spacings.XS,
    padding: Spacings.M,
    borderWidth: 1,
    borderColor: Colors.Supporting.grey200,
    borderRadius: Spacings.L,
    backgroundColor: Colors.Primary.white,
  },
  bar: { flexDirection: 'row', height: BAR_HEIGHT },
  owed: {
    zIndex: 1,
    minWidth: MIN_SEGMENT,
    paddingRight: GAP,
    borderRadius: RADIUS,
    backgroundColor: Colors.Primary.white,
  },
  principal: { flex: 1, borderRadius: RADIUS, backgroundColor: Colors.Accounts.loan },
  funds: {
    minWidth: MIN_SEGMENT,
    marginLeft: -RADIUS,
    borderTopRightRadius: RADIUS,
    borderBottomRightRadius: RADIUS,
    backgroundColor: Colors.Primary.brand,
  },
});
