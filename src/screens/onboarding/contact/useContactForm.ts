import './texts';
import { useState } from 'react';
import { usePhoneNumberInputState } from '#/components/phoneNumberInput/usePhoneNumberInputState';
import { removeNonAplhaNumericCharacters } from '#/components/strings/removeNonAplhaNumericCharacters';
import { IdDocumentType } from '#/core/graphql/schema.generated';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { isEmailAddress } from '#/domain/customer/profile/Contact';
import { needsInvitationCodeAttention, refusalKindOf } from '#/domain/rewards/invitation/invitationCodeRules';
import { suggestEmail } from './emailSuggestions';
import { sendOtpToPhoneNumber } from './phoneVerification';

export const PageInputs = {
  nickname: 'nickname',
  email: 'email',
  phoneNumber: 'phoneNumber',
  invitationCode: 'invitationCode',
} as const;
export type PageInputs = keyof typeof PageInputs;

const MAINLAND = { initialCode: '+86', initialCodeISO2: 'CN' };
const HONG_KONG = { initialCode: '+852', initialCodeISO2: 'HK' };

/** A field shows what is wrong with it once it has been left, or the form sent. */
export function useContactForm() {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  const earlier = useTypedSelector(({ onboarding }) => onboarding.contactDetails);
  const errorCode = useTypedSelector(({ onboarding }) => onboarding.errorCode);
  const isMainland = useTypedSelector(({ onboarding }) => onboarding.idDocumentType === IdDocumentType.Cnid);

  const [nickname, setNickname] = useState(earlier?.nickname ?? '');
  const [email, setEmail] = useState(earlier?.email ?? '');
  const [hasCode, setHasCode] = useState(Boolean(earlier?.invitationCode));
  const [code, setCode] = useState(earlier?.invitationCodeForSelection ?? '');
  const [sentCode, setSentCode] = useState<string>();
  const [focused, setFocused] = useState<PageInputs>();
  const [left, setLeft] = useState<readonly PageInputs[]>([]);
  const [submissions, setSubmissions] = useState(0);
  const phone = usePhoneNumberInputState(
    earlier
      ? {
          initialCode: earlier.unverifiedCountryCode,
          initialCodeISO2: earlier.unverifiedCountryCodeISO2,
          initialPhoneNumber: earlier.unverifiedPhoneNumber,
        }
      : isMainland
        ? MAINLAND
        : HONG_KONG,
    'mobile',
  );

  // Copied out of a friend’s message, it may bring a full stop along.
  const invitationCode = hasCode ? removeNonAplhaNumericCharacters(code).toUpperCase() : '';
  const isValid: Record<PageInputs, boolean> = {
    nickname: nickname.trim() !== '',
    email: isEmailAddress(email.trim()),
    phoneNumber: phone.isValid,
    invitationCode: !hasCode || invitationCode !== '',
  };
  const refusal = invitationCode === sentCode ? refusalKindOf(errorCode) : undefined;

  function errorOf(input: PageInputs) {
    if (input === 'invitationCode' && refusal) return t(`onboarding.contact.invitationCode.${refusal}`);
    return left.includes(input) && !isValid[input] ? t(`onboarding.contact.${input}.error`) : undefined;
  }

  function leave(input: PageInputs) {
    setFocused(undefined);
    setLeft([...left, input]);
  }

  /** The field appears empty, which is no mistake yet. */
  function answerHasCode(answer: boolean) {
    setHasCode(answer);
    setLeft(left.filter((input) => input !== 'invitationCode'));
  }

  function submit() {
    setFocused(undefined);
    setLeft(Object.values(PageInputs));
    if (!Object.values(isValid).every(Boolean)) return;

    setSubmissions(submissions + 1);
    setSentCode(invitationCode);
    void dispatch(
      sendOtpToPhoneNumber({
        unverifiedCountryCode: phone.selectedCode,
        unverifiedCountryCodeISO2: phone.selectedCodeISO2,
        unverifiedPhoneNumber: phone.nationalNumber,
        email: email.trim(),
        nickname: nickname.trim(),
        phoneNumberWasChanged:
          phone.selectedCode !== earlier?.unverifiedCountryCode ||
          phone.nationalNumber !== earlier.unverifiedPhoneNumber,
        invitationCode,
        invitationCodeForSelection: code,
      }),
    );
  }

  return {
    values: { nickname, email, hasCode, code },
    setters: { setNickname, setEmail, setHasCode: answerHasCode, setCode },
    phone,
    focused,
    focus: setFocused,
    leave,
    errorOf,
    submit,
    suggestedEmail: focused === 'email' ? '' : suggestEmail(email.trim()),
    needsAttention: needsInvitationCodeAttention({
      errorCode,
      hasCode,
      submissions,
      isFocused: focused === 'invitationCode',
    }),
  };
}
