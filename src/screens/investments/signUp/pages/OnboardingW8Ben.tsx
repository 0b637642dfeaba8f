/*
 * Lets the customer choose whether to trade US stocks besides Hong Kong ones, and shows the
 * related declaration when they do. The choice starts from the signup state, lives locally while
 * the page is open, and is dispatched when next is pressed. The outer component does the tracking
 * and dispatching; the inner one holds the checkbox state.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Checkbox } from '#/components/checkbox/Checkbox';
import { InvestmentsContenfulSectionIds } from '#/components/legalDocument/sectionIds';
import { Tagger } from '#/core/analytics/Tagger';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { Button } from '#/designKit/button/Button';
import { Colors } from '#/designKit/colors/Colors';
import { Divider } from '#/designKit/divider/Divider';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { navigateToInvestmentsVersionedDocumentScreen } from '../../common/documents/navigateToInvestmentsVersionedDocumentScreen';
import { InvestmentUserInputTemplate } from '../../profile/inputs/InvestmentUserInputTemplate';
import { setUsTradingEligibility } from '../flow/pageActions';
import { onboardingTaggings } from '../investmentOnboardingTaggings';
import '../texts';

/**
 * The choice is handed over as an argument, because the parent does not see the local checkbox
 * state.
 */
type Props = { onPressNext: (hasUsTrading: boolean) => unknown; isLoading: boolean };

/**
 * The Hong Kong checkbox is fixed as checked, so the US one is the sole choice here. Ticking it
 * reveals the declaration at once, before anything is saved.
 */
function W8Ben({ onPressNext, isLoading }: Props) {
  const t = useTranslation();
  const optInUsTrading = useTypedSelector((state) => state.investments.signup.optInUsTrading);
  // The stored value is read on the first render alone. A later change in the store does not move
  // the checkbox, and a change of the checkbox does not reach the store until next is pressed.
  const [hasUsTrading, setHasUsTrading] = useState(optInUsTrading);

  return (
    <InvestmentUserInputTemplate
      title={t('investments.onboarding.w8Ben.title')}
      primaryBtn={{
        label: t('common.cta.next'),
        // Reads the checkbox as it stands at the press. The result of the callback is returned to
        // the button.
        onPress: () => onPressNext(hasUsTrading),
        isDisabled: isLoading,
        isLoading,
      }}
    >
      <View style={styles.body}>
        <Checkbox
          checked
          isSelectable={false}
          text={t('investments.onboarding.w8Ben.hk.title')}
          description={t('investments.onboarding.w8Ben.hk.description')}
        />
        <Divider />
        <Checkbox
          checked={hasUsTrading}
          onChange={setHasUsTrading}
          text={t('investments.onboarding.w8Ben.us.title')}
          description={t('investments.onboarding.w8Ben.us.description')}
        />
        {hasUsTrading && <Declaration />}
      </View>
    </InvestmentUserInputTemplate>
  );
}

/** Only US stocks ask for it. */
function Declaration() {
  const t = useTranslation();
  return (
    <View style={styles.note}>
      <Text type="Label2LightGrey700">{t('investments.onboarding.w8Ben.explanation')}</Text>
      <Button
        type="tertiary"
        size="SM"
        label={t('investments.onboarding.w8Ben.more')}
        onPress={() => navigateToInvestmentsVersionedDocumentScreen(InvestmentsContenfulSectionIds.w8BenDeclaration)}
      />
    </View>
  );
}

export function OnboardingW8Ben() {
  const dispatch = useTypedDispatch();
  const isLoading = useTypedSelector((state) => state.investments.signup.isLoading);
  // The empty list records the screen view once per mount, not on each toggle or loading change.
  useEffect(() => Tagger.track(onboardingTaggings.invest_onboarding_w8ben_confirmation_screen), []);

  // Tracking comes first, so the event records what was chosen whether or not saving it succeeds.
  // An unticked US box, for example, is tracked as 'HK only' and then dispatched as `false`.
  function choose(hasUsTrading: boolean) {
    Tagger.track(onboardingTaggings.invest_onboarding_w8ben_confirmation_completed, {
      market: hasUsTrading ? 'HK and US' : 'HK only',
    });
    return dispatch(setUsTradingEligibility(hasUsTrading));
  }
  return <W8Ben onPressNext={choose} isLoading={isLoading} />;
}

const styles = StyleSheet.create({
  body: { gap: Spacings.M, marginHorizontal: Spacings.L, marginTop: Spacings.L },
  note: {
    gap: Spacings.S,
    padding: Spacings.M,
    borderRadius: Theme.borderRadius.xl,
    backgroundColor: Colors.Supporting.background,
  },
});
