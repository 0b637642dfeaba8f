/*
 * Renames a saved bill. The bill is found by the route's id, its nickname is edited in a form, and
 * a confirmation lists the details with the new name before anything is sent. The other details
 * are shown beneath the field but can't be edited.
 */
import '#/domain/payments/rules/texts';
import '../../rules/texts';
import './texts';
import { useState } from 'react';
import { KeyValueItems } from '#/components/keyValueMenu/KeyValueItems';
import { useConfirmedChange } from '#/components/keyValueMenu/useConfirmedChange';
import { NavigationService } from '#/core/navigation/NavigationService';
import type { ScreenProps } from '#/core/navigation/routes';
import { useLocale } from '#/core/texts/useLocale';
import { useTranslation } from '#/core/texts/useTranslation';
import { Card } from '#/designKit/card/Card';
import { FieldGroup } from '#/designKit/inputFrame/FieldGroup';
import type { BillPayeeFragment } from '#/domain/bills/billRecords.generated';
import { useBillPayees, useChangeBillPayee } from '#/domain/bills/saved/useBillPayees';
import { OpenedRecord } from '../../rules/OpenedRecord';
import { getBillPayeeKeyValues } from '../billKeyValues';
import { BillFormPage } from './BillFormPage';
import { NicknameInput } from './NicknameInput';

export function EditBillPayeeScreen({ route }: ScreenProps<'EditBillPayee'>) {
  // The lookup gives undefined until the bills have loaded, so the form, which takes its starting
  // name from the record, is left to OpenedRecord to render.
  const { billPayees, ...query } = useBillPayees();
  return (
    <OpenedRecord query={query} record={billPayees?.find(({ id }) => id === route.params.billPayeeId)}>
      {(billPayee) => <NicknameForm billPayee={billPayee} />}
    </OpenedRecord>
  );
}

/** Another number is another bill, so only the name can be changed. */
function NicknameForm({ billPayee }: { billPayee: BillPayeeFragment }) {
  const t = useTranslation();
  const locale = useLocale();
  const { renameBillPayee } = useChangeBillPayee(billPayee.id);
  const { askToConfirm, changeModals } = useConfirmedChange();
  // Undefined means that nothing has been typed yet. With `??` a cleared field stays empty; `||`
  // would bring the saved name back as soon as the last letter was deleted.
  const [entered, setEntered] = useState<string>();
  const typed = entered ?? billPayee.nickname;
  // Used for comparing, confirming and sending, while the field keeps the raw text, so a space can
  // be typed between two words. With "Home" saved, typing "Home " trims back to "Home" and the
  // button stays disabled; "Home 2" enables it.
  const nickname = typed.trim();
  // The saved nickname is overridden by the new one, so the confirmation shows the name about to
  // be sent. The card on the page leaves out the first row, as the field above covers the name.
  const keyValues = getBillPayeeKeyValues(t, locale, { ...billPayee, nickname });

  const save = () =>
    askToConfirm({
      title: t('payment.payee.editContact.confirmUpdate.title'),
      cancelLabel: t('common.cta.cancel'),
      keyValues,
      // Boils the result down to true or false for the confirmation. A rejection isn't caught here
      // and passes through.
      send: () => renameBillPayee(nickname).then(Boolean),
      success: { title: t('payment.rules.edit.saved'), onClose: NavigationService.goBack },
    });

  return (
    <>
      <BillFormPage
        title={t('payment.billPayment.payee.edit.title')}
        merchant={billPayee.merchant}
        primaryBtn={{
          label: t('payment.rules.edit.save'),
          isDisabled: !nickname || nickname === billPayee.nickname,
          onPress: save,
        }}
      >
        <FieldGroup>
          <NicknameInput value={typed} onChange={setEntered} />
        </FieldGroup>
        <Card disableShadow py="S">
          <KeyValueItems keyValues={keyValues.slice(1)} />
        </Card>
      </BillFormPage>
      {changeModals}
    </>
  );
}
