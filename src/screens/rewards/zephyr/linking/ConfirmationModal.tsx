import '../texts';
import { type Ref, useImperativeHandle, useState } from 'react';
import { KeyValueMenuModal } from '#/components/keyValueMenu/KeyValueMenuModal';
import { useTranslation } from '#/core/texts/useTranslation';
import type { MembershipForm } from './useMembershipForm';

export type ConfirmationModalRef = { isOpen: (form: MembershipForm) => void; close: () => void };
type Props = {
  ref: Ref<ConfirmationModalRef>;
  isLoading: boolean;
  /** A page of the order's own has taken the screen. */
  isHidden: boolean;
  onConfirm: (form: MembershipForm) => void;
};

/** The last look at the entries before they are sent. */
export function ConfirmationModal({ ref, isLoading, isHidden, onConfirm }: Props) {
  const t = useTranslation();
  const [form, setForm] = useState<MembershipForm>();
  const close = () => setForm(undefined);
  useImperativeHandle(ref, () => ({ isOpen: setForm, close }));

  return (
    <KeyValueMenuModal
      cancelLabel={t('common.cta.cancel')}
      isVisible={form !== undefined && !isHidden}
      isLoading={isLoading}
      onClose={close}
      menuTitle={t('cards.zephyr.confirmation.title')}
      keyValues={
        form && [
          { keyTitle: t('cards.zephyr.input.membershipNumber'), value: form.membershipNumber },
          { keyTitle: t('cards.zephyr.confirmation.name'), value: `${form.familyName} ${form.givenName}`.trim() },
        ]
      }
      primaryButton={{ label: t('common.cta.confirm'), onPress: () => form && onConfirm(form) }}
    />
  );
}
