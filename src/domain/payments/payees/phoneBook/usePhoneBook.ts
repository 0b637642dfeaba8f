import { useState } from 'react';
import { useActiveAppStateEffect } from '#/components/hooks/useActiveAppStateEffect';
import { useEffectOnce } from '#/components/hooks/useEffectOnce';
import { checkPermission } from '#/core/device/permissions';
import { usePermission } from '#/core/device/usePermission';
import { Journey, Logger, Squad } from '#/core/log/Logger';
import { readContacts } from '#/platform/contacts/readContacts';
import { AllowedPermission, PermissionStatus } from '#/platform/permissions/types';
import type { PhoneBookContact } from '../model/contacts';
import { mapPhoneBookContacts } from './phoneBookContacts';

type PhoneBookStatus = 'loading' | 'notAllowed' | 'failed' | 'read';

/** The phone book stays on the phone and is never stored. `allow` asks for it; the screen renders `requestModal`. */
export function usePhoneBook() {
  const { requestIfNeeded, requestModal } = usePermission(AllowedPermission.Contacts);
  const [book, setBook] = useState<{ status: PhoneBookStatus; contacts: readonly PhoneBookContact[] }>({
    status: 'loading',
    contacts: [],
  });

  async function load(): Promise<typeof book> {
    const status = await checkPermission(AllowedPermission.Contacts);
    if (status !== PermissionStatus.GRANTED && status !== PermissionStatus.LIMITED)
      return { status: 'notAllowed', contacts: [] };
    return { status: 'read', contacts: mapPhoneBookContacts(await readContacts()) };
  }

  const read = () =>
    load().then(setBook, (error: unknown) => {
      Logger.error(error, {}, { squad: Squad.PAYMENTS, journey: Journey.PAYMENT });
      setBook({ status: 'failed', contacts: [] });
    });

  // Also when the customer is back from the settings.
  useActiveAppStateEffect(read);
  useEffectOnce(() => void read());

  return { ...book, allow: () => void requestIfNeeded(read), requestModal };
}
