/*
 * Collects the nickname, phone number, email and optional invitation code on one page. Values,
 * errors and submission live in useContactForm; this component binds them to the inputs, tracks
 * what the applicant touches and locks the inputs while the step is busy. Email suggestions go
 * back into the form through the same setter as typing. A button to change the product appears
 * only where the store allows it.
 */
import './texts';
import { StyleSheet, View } from 'react-native';
import { Checkbox } from '#/components/checkbox/Checkbox';
import { PhoneNumberInput } from '#/components/phoneNumberInput/PhoneNumberInput';
import { Tagger } from '#/core/analytics/Tagger';
import { OnboardingJourneyType } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTypedSelector } from '#/core/state/hooks';
import type { RootState } from '#/core/state/types';
import { useTranslation } from '#/core/texts/useTranslation';
import { Illustration } from '#/designKit/emptyState/Illustration';
import { FieldGroup } from '#/designKit/inputFrame/FieldGroup';
import { Text } from '#/designKit/text/Text';
import { TextInput } from '#/designKit/textInput/TextInput';
import { Spacings } from '#/designKit/theme/Spacings';
import { UserInputTemplate } from '#/designKit/userInputTemplate/UserInputTemplate';
import { MAX_NICKNAME_LENGTH } from '#/domain/customer/nickname';
import { OnboardingStates } from '#/domain/onboarding/OnboardingStates';
import { useIsStepBusy } from '../flow/useIsStepBusy';
import { useJourneyEvent } from '../flow/useJourneyEvent';
import { EmailInputSuggestions } from './EmailInputSuggestions';
import { suggestProviders } from './emailSuggestions';
import { type PageInputs, useContactForm } from './useContactForm';

/** Where the product was chosen before the terms, there is no step to go back to. */
const mayChangeProductSelector = ({ onboarding: { currentState, stateHistory, journeyType } }: RootState) =>
  currentState === OnboardingStates.NICKNAME_EMAIL_PHONE &&
  stateHistory.length === 0 &&
  journeyType !== OnboardingJourneyType.Loan;

export function NicknameEmailPhone() {
  const t = useTranslation();
  const isBusy = useIsStepBusy();
  const eventOf = useJourneyEvent();
  const form = useContactForm();
  // All three conditions must hold: this exact state, an empty history and a journey other than
  // Loan. A single earlier state in the history is enough to hide the button.
  const mayChangeProduct = useTypedSelector(mayChangeProductSelector);
  // The invitation code is held by the form, not by its input. Unticking the checkbox unmounts the
  // input, but nothing here clears what was typed.
  const { nickname, email, hasCode, code } = form.values;
  const { setNickname, setEmail, setHasCode, setCode } = form.setters;

  // Props shared by the four inputs, keyed by the name the form knows them by. For the phone
  // number they are spread after form.phone, so where both set the same prop, these win.
  const field = (input: PageInputs) => ({
    isDisabled: isBusy,
    errorMessage: form.errorOf(input),
    onFocus: () => form.focus(input),
    // Focus and blur are both reported with the input's name, since the form has no other way from
    // here to learn which input the applicant is in.
    onBlur: () => form.leave(input),
  });

  function answerHasCode(answer: boolean) {
    // Tracked for ticking and unticking alike; the event itself doesn't say which it was.
    Tagger.track(eventOf('SELECT_INVITATION_CODE'));
    setHasCode(answer);
  }

  function send() {
    // Tracked before the form is submitted, so the event counts presses of the button, whatever
    // the form then makes of the input.
    Tagger.track(eventOf('SUBMIT_NICKNAME_PHONE_EMAIL'));
    form.submit();
  }

  // Taps are persisted as "handled" so that a suggestion can be pressed while the keyboard is
  // open; otherwise the first tap would merely close the keyboard. The wrapping views track
  // touches, so moving to a field from the keyboard isn't counted. For the providers, "yan@"
  // matches the whole list and is cut to the first three: gmail.com, yahoo.com.hk and hotmail.com.
  // "yan@g" leaves just gmail.com. Pressing one replaces the whole address, not only the part
  // after the at sign.
  return (
    <UserInputTemplate
      keyboardAwareScrollViewEnabled
      keyboardShouldPersistTaps="handled"
      imageComponent={<Illustration imageType="generalGoodbye" imageSize="MODULE" />}
      title={t('onboarding.contact.title')}
      description={t('onboarding.contact.description')}
      primaryBtn={{ label: t('onboarding.contact.cta'), isLoading: isBusy, onPress: send }}
      tertiaryBtn={
        mayChangeProduct
          ? {
              label: t('onboarding.contact.changeProduct'),
              isDisabled: isBusy,
              // Unavailable while the step is busy, so the applicant can't go off to another
              // product while the contact details are being sent.
              onPress: () => NavigationService.navigateWithParams(Routes.UpdateAccountType),
            }
          : undefined
      }
    >
      <View style={styles.form}>
        <FieldGroup>
          <View onTouchStart={() => Tagger.track(eventOf('ENTER_NAME'))}>
            <TextInput
              {...field('nickname')}
              title={t('onboarding.contact.nickname.label')}
              value={nickname}
              onChangeText={setNickname}
              maxLength={MAX_NICKNAME_LENGTH}
              autoCapitalize="words"
            />
          </View>
          <View onTouchStart={() => Tagger.track(eventOf('ENTER_MOBILE_NUMBER'))}>
            <PhoneNumberInput
              {...form.phone}
              {...field('phoneNumber')}
              label={t('onboarding.contact.phoneNumber.label')}
            />
          </View>
          <View onTouchStart={() => Tagger.track(eventOf('ENTER_EMAIL'))}>
            <TextInput
              {...field('email')}
              title={t('onboarding.contact.email.label')}
              value={email}
              onChangeText={setEmail}
              inputMode="email"
              autoComplete="email"
              autoCapitalize="none"
              autoCorrect={false}
            />
          </View>
          <EmailInputSuggestions
            suggestedEmail={form.suggestedEmail}
            onPressSuggestedEmail={() => setEmail(form.suggestedEmail)}
            providerSuggestions={suggestProviders(email)}
            onPressProviderSuggestion={({ value }) => setEmail(value)}
            isDisabled={isBusy}
          />
          <Checkbox
            checked={hasCode}
            onChange={answerHasCode}
            text={t('onboarding.contact.invitationCode.question')}
            isDisabled={isBusy}
          />
          {hasCode && (
            <View onTouchStart={() => Tagger.track(eventOf('ENTER_INVITATION_CODE'))}>
              <TextInput
                {...field('invitationCode')}
                title={t('onboarding.contact.invitationCode.label')}
                value={code}
                onChangeText={setCode}
                maxLength={20}
                autoCapitalize="characters"
                autoCorrect={false}
              />
            </View>
          )}
          {hasCode && form.needsAttention && (
            <Text type="Label2LightGrey700" textAlign="center">
              {t('onboarding.contact.invitationCode.hint')}
            </Text>
          )}
        </FieldGroup>
      </View>
    </UserInputTemplate>
  );
}

const styles = StyleSheet.create({ form: { marginHorizontal: Spacings.L, marginTop: Spacings.S } });
