import './texts';
import { useState } from 'react';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import type { ButtonRecord } from '#/designKit/button/types';
import { type Contact, formatContact, isSameContact, type SentCode } from '#/domain/customer/profile/Contact';
import { useSettingsBackHandler } from '../staging/stagedEditHooks';
import { sendContactOtp } from './contactActions';

type Options = {
  contact: Contact;
  /** Why the contact cannot be used. It is shown once the customer tries. */
  problem: string | undefined;
  onSent: (sentCode: SentCode) => void;
};

/** The sending of the first code, for the phone number form and the e-mail form. */
export function useContactForm({ contact, problem, onSent }: Options) {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  const isLoading = useTypedSelector((state) => state.customer.isLoadingApi);
  const [lastSentTo, setLastSentTo] = useState<Contact>();
  const [attempt, setAttempt] = useState<{ input: string; secondsToWait?: number }>();
  useSettingsBackHandler();

  const input = formatContact(contact);

  async function submit() {
    if (isLoading) return;
    setAttempt({ input });
    if (problem) return;

    const { isSent, wait } = await dispatch(sendContactOtp(contact));
    // Somebody who only stepped back to check the spelling still has a code that counts.
    if (isSent || (lastSentTo && isSameContact(lastSentTo, contact))) {
      setLastSentTo(contact);
      onSent({ contact, sentAt: Date.now(), wait });
    } else {
      setAttempt({ input, secondsToWait: Math.ceil(wait / 1000) });
    }
  }

  const seconds = attempt?.secondsToWait;
  const message = seconds === undefined ? problem : t('settings.contact.error.tooSoon', { seconds });
  const sendButton: ButtonRecord = { label: t('settings.contact.cta.sendCode'), isLoading, onPress: submit };

  return { sendButton, submit, errorMessage: attempt?.input === input ? message : undefined };
}
