/*
 * Tells the customer that a different amount is on offer, and lets them view it or leave it for
 * now. The page sits inside `ConfirmationAnimationContainer`, so its text and buttons appear after
 * the opening animation. `onDismiss` travels on to the offer screen, so that closing the offer
 * there runs the same callback as turning it down here.
 */
import './texts';
import { StyleSheet, View } from 'react-native';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes, type ScreenProps } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { Icon } from '#/designKit/icon/Icon';
import { Text } from '#/designKit/text/Text';
import { ImageType } from '#/designKit/theme/ImageType';
import { Spacings } from '#/designKit/theme/Spacings';
import { LoanStepPage } from '#/domain/loans/application/LoanStepPage';
import { LoanPicture } from '../common/steps/LoanPicture';
import { ConfirmationAnimationContainer } from './ConfirmationAnimationContainer';

export function LoanOnCardCounterOfferScreen({ route }: ScreenProps<'LoanOnCardCounterOfferScreen'>) {
  const t = useTranslation();
  const { loanOfferId, onDismiss } = route.params;
  // Replacing takes this screen off the stack, so that going back from the offer doesn't return
  // here and play the animation again. Only the id is passed, and the 'loan_offer_id' type makes
  // the offer screen load the terms itself.
  const showOffer = () =>
    NavigationService.replace(Routes.LoanOnCardLoanOfferScreen, {
      paramsType: 'loan_offer_id',
      loanOfferId,
      onDismiss,
    });
  // Without an `onDismiss`, the "not now" button is a plain step back.
  return (
    <ConfirmationAnimationContainer>
      <LoanStepPage
        centerVertically
        imageComponent={<LoanPicture image={ImageType.creditCashLoan} />}
        title={t('loanOnCard.counterOffer.title')}
        description={t('loanOnCard.counterOffer.description')}
        primaryBtn={{ label: t('loanOnCard.counterOffer.see'), onPress: showOffer }}
        tertiaryBtn={{ label: t('common.notNow'), onPress: onDismiss ?? NavigationService.goBack }}
      >
        <View style={styles.bubble}>
          <Icon name="insight" size={20} />
          <View style={styles.text}>
            <Text type="Label1LightBlack">{t('loanOnCard.counterOffer.insight')}</Text>
          </View>
        </View>
      </LoanStepPage>
    </ConfirmationAnimationContainer>
  );
}

/**
 * `flexShrink: 1` makes the text wrap beside the icon instead of running out of the bubble.
 */
const styles = StyleSheet.create({
  bubble: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacings.S,
    marginHorizontal: Spacings.L,
    paddingHorizontal: Spacings.L,
    paddingVertical: Spacings.M,
    borderRadius: Spacings.M,
    backgroundColor: Colors.Supporting.selection,
  },
  text: { flexShrink: 1 },
});
