/*
 * Lets the applicant correct the email address from the review. The outer component loads the
 * identity and shows a wheel or an error until there is data; the form then starts from the stored
 * address and sends the new one through submitAnswer, which is given the confirmation state. The
 * nickname travels along unchanged, because the mutation sets both.
 */
import './texts';
import { useState } from 'react';
import { apolloClient } from '#/core/graphql/apolloClient';
import { useQueryState } from '#/core/graphql/useQueryState';
import { useTypedDispatch } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { FullscreenError } from '#/designKit/errorBlock/FullscreenError';
import { FieldGroup } from '#/designKit/inputFrame/FieldGroup';
import { FullscreenLoadingWheel } from '#/designKit/pullToRefresh/FullscreenLoadingWheel';
import { TextInput } from '#/designKit/textInput/TextInput';
import { isEmailAddress } from '#/domain/customer/profile/Contact';
import { OnboardingStates } from '#/domain/onboarding/OnboardingStates';
import { useIsStepBusy } from '../flow/useIsStepBusy';
import { useGetApplicantIdentityQuery } from '../identity/identity.generated';
import { QuestionStep } from '../questions/frame/QuestionStep';
import { submitAnswer } from '../questions/frame/submitAnswer';
import { SetOnboardingContactDocument } from './contact.generated';

type Contact = { nickname: string; email: string };

function EmailForm({ nickname, email: earlier }: Contact) {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  // The stored address is read only when the form mounts. That is why the form must not be
  // rendered before the data is there: it would start empty and stay so.
  const [email, setEmail] = useState(earlier);
  // Holds the error back until the field has been left once, so nobody is corrected while still
  // typing the first time. After that the message follows each change.
  const [isLeft, setIsLeft] = useState(false);
  // Checked on the trimmed text, the same form that is sent. A trailing space added by
  // autocomplete therefore neither blocks the step nor reaches the bank.
  const isValid = isEmailAddress(email.trim());

  const send = () =>
    apolloClient.mutate({
      mutation: SetOnboardingContactDocument,
      // The invitation code stays as it is.
      variables: { input: { nickname, email: email.trim() } },
    });

  return (
    <QuestionStep
      title={t('onboarding.contact.email.correction')}
      isValid={isValid}
      onSubmit={() => dispatch(submitAnswer(OnboardingStates.CONFIRMATION_SCREEN, send))}
    >
      <FieldGroup>
        <TextInput
          title={t('onboarding.contact.email.label')}
          value={email}
          onChangeText={setEmail}
          onBlur={() => setIsLeft(true)}
          errorMessage={isLeft && !isValid ? t('onboarding.contact.email.error') : undefined}
          isDisabled={useIsStepBusy()}
          inputMode="email"
          autoComplete="email"
          autoCapitalize="none"
          autoCorrect={false}
        />
      </FieldGroup>
    </QuestionStep>
  );
}

/** For the review. The flow asks for the address together with the phone number, which is verified by then. */
export function EmailCorrection() {
  const { data, hasError, refetch } = useQueryState(useGetApplicantIdentityQuery(), ({ customer }) => customer);
  // Data comes before the error, so a failed refetch doesn't take the form away while data is
  // still held. A missing nickname or address becomes the empty text.
  if (data) return <EmailForm nickname={data.nickname ?? ''} email={data.email ?? ''} />;
  return hasError ? <FullscreenError refetch={refetch} /> : <FullscreenLoadingWheel />;
}
