/*
 * Draws the drawer that explains a cash reward: a gradient header, the table of reward tiers, a
 * disclaimer and a pill that leads to the terms. The data is what mapEligiblePromotions returns,
 * passed in as props next to the visibility flag and the handlers. The drawer keeps no state, so
 * the owner decides when it opens and closes. The bare import of the texts module runs it, so that
 * the keys used here are defined.
 */
import './texts';
import { StyleSheet } from 'react-native';
import { floatToPercentage } from '#/components/numbers/percentages';
import { useTranslation } from '#/core/texts/useTranslation';
import { Gradients } from '#/designKit/colors/Gradients';
import { GradientView } from '#/designKit/gradientView/GradientView';
import { ScrollViewDrawer } from '#/designKit/scrollViewDrawer/ScrollViewDrawer';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { LoanPill } from '../LoanPill';
import { inWholeHkd } from '../loanAmounts';
import type { MappedPromotion } from './mapEligiblePromotions';
import { RewardDetailsTable } from './RewardDetailsTable';

/**
 * A floor, not a fixed height: it is used as minHeight, so the header can grow when it holds all
 * three lines (label, amount and rate).
 */
const GRADIENT_CONTAINER_HEIGHT = 88;

/**
 * Built on the mapper's return type, so a field renamed or dropped there fails to compile here.
 */
type Props = MappedPromotion & {
  isVisible: boolean;
  onDismiss: () => void;
  onBackButtonPress: () => void;
  onPressTnCLink: () => void;
};

export function CashRewardDrawer({ isVisible, onDismiss, onBackButtonPress, onPressTnCLink, ...promotion }: Props) {
  const t = useTranslation();
  // When isEligible is false, bannerTitle is the general text about cash rewards and not the
  // bank's own title, so the header promises no amount. The mapper also turns a rate discount of 0
  // into undefined, which is why comparing apr with undefined is enough to leave the rate line
  // out.
  const { isEligible, discount, apr, tiers, bannerTitle } = promotion;
  return (
    <ScrollViewDrawer
      isVisible={isVisible}
      onDismiss={onDismiss}
      onBackButtonPress={onBackButtonPress}
      title={t('loanOnCard.cashLoc.calculator.cashLoanPromotionDetails.title')}
      contentContainerStyle={styles.content}
    >
      <GradientView colors={Gradients.Main.S1BlueBlue} style={styles.header}>
        <Text type="Label1MediumWhite" textAlign={isEligible ? 'left' : 'center'}>
          {isEligible ? t('loanOnCard.cashLoc.calculator.cashLoanPromotionDetails.yourReward') : bannerTitle}
        </Text>
        {isEligible && <Text type="H2BoldWhite">{inWholeHkd(discount)}</Text>}
        {apr !== undefined && (
          <Text type="Label2LightWhite">
            {t('loanOnCard.cashLoc.calculator.cashLoanPromotionDetails.rateDiscount', { rate: floatToPercentage(apr) })}
          </Text>
        )}
      </GradientView>
      <RewardDetailsTable tiers={tiers} />
      <Text type="Label2LightGrey700" textAlign="center" px="SM">
        {t('loanOnCard.cashLoc.calculator.cashLoanPromotionDetails.disclaimer')}
      </Text>
      <LoanPill text={t('loanOnCard.cashLoc.calculator.cashLoanPromotionDetails.terms')} onPress={onPressTnCLink} />
    </ScrollViewDrawer>
  );
}

const styles = StyleSheet.create({
  content: { gap: Spacings.M, paddingHorizontal: Spacings.L },
  header: {
    minHeight: GRADIENT_CONTAINER_HEIGHT,
    justifyContent: 'center',
    paddingHorizontal: Spacings.L,
    paddingVertical: Spacings.M,
    borderRadius: Theme.borderRadius.xl,
  },
});
