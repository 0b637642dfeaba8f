/*
 * Shows the credit agreement row above the submit button. The tick lives in the credit state,
 * shared with the document screen, and not in this component. The first tick can only come from
 * agreeing in the document; after that the box can be switched here.
 */
import './texts';
import { StyleSheet, View } from 'react-native';
import { Checkbox } from '#/components/checkbox/Checkbox';
import { Tagger } from '#/core/analytics/Tagger';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { PressableOpacity } from '#/designKit/button/PressableOpacity';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { useDimensions } from '#/designKit/theme/useDimensions';
import { setAreCreditTermsAndKeyFactsAgreed } from '#/domain/credit/creditSlice';
import { onboardingTaggings } from '#/domain/onboarding/onboardingTaggings';
import { FootLine } from './confirmationBlocks';

/**
 * Used by the label at any time, and by the checkbox until the first agreement.
 */
const openDocument = () => NavigationService.navigateIfNecessary(Routes.SignupCreditTermsAndKeyFactsScreen);

export function CreditTnCFooterContent({ isDisabled }: { isDisabled?: boolean }) {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  const isAgreed = useTypedSelector(({ credit }) => credit.areCreditTermsAndKeyFactsAgreed);
  // Kept apart from isAgreed so that someone who unticks the box can tick it again without
  // reopening the document.
  const wasRead = useTypedSelector(({ credit }) => credit.wereCreditTermsAndKeyFactsAgreedAtLeastOnce);
  const marginHorizontal = useDimensions().selectOnScreenHeightSize({ LARGE: 20, MEDIUM: 16, SMALL: 10 });
  const label = t('onboarding.confirmation.credit.termsAndKeyFactsCheckbox.label');

  // Before the first agreement, a press changes nothing here and the box stays unticked, since it
  // follows isAgreed. Later presses flip it: true becomes false, and the submit button is disabled
  // again. The tracking event is sent for ticking and unticking alike.
  function toggle() {
    if (!wasRead) return openDocument();
    Tagger.track(onboardingTaggings.HK_SUBMIT_APPLICATION_CHECKBOX);
    dispatch(setAreCreditTermsAndKeyFactsAgreed(!isAgreed));
  }

  return (
    <View style={[styles.content, { marginHorizontal }]}>
      <FootLine isDisabled={isDisabled} />
      <View style={styles.row}>
        <Checkbox aria-label={label} checked={isAgreed} isDisabled={isDisabled} onChange={toggle} />
        <PressableOpacity role="link" disabled={isDisabled} onPress={openDocument} rootStyle={styles.label}>
          <Text type="Label2LightBlack">{label}</Text>
        </PressableOpacity>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  content: { gap: Spacings.SM, marginBottom: Spacings.S },
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacings.S },
  label: { flex: 1 },
});
