/*
 * Asks in which order the applicant's names should appear on the card and previews the result. The
 * chosen order is local state: it feeds nameOnCard for the preview, marks the matching choice, and
 * is dispatched on submit. The sizes of the preview depend on the height of the screen.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { OnboardingScreens } from '#/core/analytics/AnalyticsScreen';
import { CardNamePreferences } from '#/core/graphql/schema.generated';
import { useTypedDispatch } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { Illustration } from '#/designKit/emptyState/Illustration';
import { KivLogo } from '#/designKit/logo/KivLogo';
import { Text } from '#/designKit/text/Text';
import { Theme } from '#/designKit/theme/Theme';
import { useDimensions } from '#/designKit/theme/useDimensions';
import { useGetFullOnboardingCustomerQuery } from '#/domain/onboarding/onboarding.generated';
import { useIsStepBusy } from '../../flow/useIsStepBusy';
import { ChoiceCard } from '../frame/ChoiceCard';
import { QuestionStep } from '../frame/QuestionStep';
import { useOnboardingScreenStartView } from '../frame/useOnboardingScreenStartView';
import { withAnswers } from '../frame/withAnswers';
import { nameOnCard } from './nameOnCard';
import { submitCardNamePreference } from './preferenceActions';
import './texts';

/**
 * Width divided by height. The card's width is set and its height follows, so 300 wide gives about
 * 189 high.
 */
const CARD_ASPECT_RATIO = 1.589;
/**
 * Sets the order in which the choices are listed.
 */
const ORDERS = [CardNamePreferences.SurnameFirst, CardNamePreferences.GivenNameFirst];

function CardPreview({ name }: { name: string }) {
  const { selectOnScreenHeightSize, getResponsiveValue } = useDimensions();
  // One factor shrinks the card and its contents together. On a SMALL screen 0.6 gives a width of
  // 60%, side insets of 16.8 and a logo of 31.2 by 16.8. The name has its large text style only at
  // a scale of exactly 1.
  const scale = selectOnScreenHeightSize({ LARGE: 1, MEDIUM: 0.8, SMALL: 0.6 });
  // The left inset also serves as the top of the logo, which keeps it equally far from both edges.
  // The bottom one follows the height of the screen instead of the scale.
  const inset = { left: 28 * scale, right: 28 * scale, bottom: getResponsiveValue(24, 'height') };
  const marginBottom = selectOnScreenHeightSize({ LARGE: 32, MEDIUM: 26, SMALL: 20 });

  return (
    <View style={[styles.card, { width: `${100 * scale}%`, marginBottom }]}>
      <Illustration imageType="kivCardBackground" style={styles.face} />
      <KivLogo
        aria-hidden
        style={[styles.logo, { top: inset.left, left: inset.left, width: 52 * scale, height: 28 * scale }]}
      />
      <View style={[styles.name, inset]}>
        <Text type={scale === 1 ? 'H4MediumWhite' : 'Label2MediumWhite'} aria-live="polite">
          {name}
        </Text>
      </View>
    </View>
  );
}

/**
 * The customer query runs for its effect, as its result is not read here. 'cache-and-network' asks
 * the server even when the cache already holds the customer.
 */
export const CardNamePreference = withAnswers(function CardNamePreferenceForm({ applicant }) {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  const isDisabled = useIsStepBusy();
  const { getResponsiveValue } = useDimensions();
  // Starts from the saved preference or else surname first, so there is always a choice to submit
  // and the step passes no isValid.
  const [order, setOrder] = useState(applicant.preferences.cardNamePreference ?? CardNamePreferences.SurnameFirst);
  // The first question after the identity check, which has told the bank the applicant's name.
  useGetFullOnboardingCustomerQuery({ fetchPolicy: 'cache-and-network' });
  useOnboardingScreenStartView(OnboardingScreens.OnboardingCardNamePreference);

  return (
    <QuestionStep
      title={t('onboarding.cardName.title')}
      description={t('onboarding.cardName.description')}
      onSubmit={() => dispatch(submitCardNamePreference(order))}
    >
      <View>
        <CardPreview name={nameOnCard(applicant, order)} />
        <View
          role="radiogroup"
          aria-label={t('onboarding.cardName.title')}
          style={{ gap: getResponsiveValue(20, 'height') }}
        >
          {ORDERS.map((choice) => (
            <ChoiceCard
              key={choice}
              title={t(`onboarding.cardName.${choice}`)}
              isChosen={choice === order}
              onChoose={() => setOrder(choice)}
              isDisabled={isDisabled}
            />
          ))}
        </View>
      </View>
    </QuestionStep>
  );
});

/**
 * The face is 1% larger than the card, whose hidden overflow crops the excess, so the background
 * reaches every edge and keeps the rounded corners. Logo and name are positioned absolutely and
 * rendered after the face, which puts them on top of it.
 */
const styles = StyleSheet.create({
  card: { alignSelf: 'center', aspectRatio: CARD_ASPECT_RATIO, overflow: 'hidden', borderRadius: Theme.borderRadius.l },
  face: { position: 'absolute', width: '101%', height: '101%' },
  logo: { position: 'absolute' },
  name: { position: 'absolute' },
});
