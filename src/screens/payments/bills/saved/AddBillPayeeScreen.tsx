/*
 * Saves a new bill in three steps: the form is filled in, the entry is validated, and the customer
 * confirms before it's added. One `input` object runs through all three, so what was validated is
 * also what's shown and sent. Afterwards the new bill's detail page takes the place of this
 * screen. The confirmation and the error alert are drawn beside the form, which keeps its entries
 * while they're open.
 */
import './texts';
import { useState } from 'react';
import { useConfirmedChange } from '#/components/keyValueMenu/useConfirmedChange';
import { ErrorService } from '#/core/errors/ErrorService';
import { useErrorAlert } from '#/core/errors/useErrorAlert';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useLocale } from '#/core/texts/useLocale';
import { useTranslation } from '#/core/texts/useTranslation';
import { FullscreenError } from '#/designKit/errorBlock/FullscreenError';
import { FieldGroup } from '#/designKit/inputFrame/FieldGroup';
import { FullscreenLoadingWheel } from '#/designKit/pullToRefresh/FullscreenLoadingWheel';
import { BillNumberInput } from '#/domain/bills/merchants/BillNumberInput';
import { BillTypeDrawer } from '#/domain/bills/merchants/BillTypeDrawer';
import {
  type BillMerchant,
  type EPSCOMerchantBill,
  getOnlyBillType,
  lacksBillType,
} from '#/domain/bills/merchants/merchantTerms';
import { useBillMerchants } from '#/domain/bills/merchants/useBillMerchants';
import { useAddBillPayee, useValidateBillPayee } from '#/domain/bills/saved/useBillPayees';
import { getBillPayeeKeyValues } from '../billKeyValues';
import { MerchantListDrawer } from '../merchants/MerchantListDrawer';
import { BillFormPage } from './BillFormPage';
import { NicknameInput } from './NicknameInput';

export function AddBillPayeeScreen() {
  const t = useTranslation();
  const locale = useLocale();
  const { merchants, hasError, refetch } = useBillMerchants();
  const { validateBillPayee, isLoading } = useValidateBillPayee();
  const { addBillPayee } = useAddBillPayee();
  const { askToConfirm, changeModals } = useConfirmedChange();
  const { errorAlert, openErrorAlert } = useErrorAlert();
  // Merchant and bill type share one state because a type belongs to its merchant. Choosing a
  // merchant replaces both at once, so a type of the previous merchant can't linger;
  // getOnlyBillType supplies the new one, if it finds any.
  const [{ merchant, bill }, setChoice] = useState<{ merchant?: BillMerchant; bill?: EPSCOMerchantBill }>({});
  const [billAccount, setBillAccount] = useState('');
  const [nickname, setNickname] = useState('');

  function review() {
    // Repeats part of the button's `isDisabled` check, and also tells TypeScript that `merchant`
    // is defined from here on.
    if (!merchant || lacksBillType(merchant, bill)) return;
    // Built once per press. The nickname loses its outer spaces here, matching the button, which
    // stays disabled for a name made of spaces alone.
    const input = {
      merchantNo: merchant.merchantNo,
      billAccount,
      nickname: nickname.trim(),
      billTypeCode: bill?.typeCode,
    };
    // Carries the id from `send` to `onClose`. Both hold the same object, so `send` has to write
    // into it: replacing it would leave `onClose` with the old one.
    const added = { billPayeeId: '' };

    const confirm = () =>
      askToConfirm({
        title: t('payment.billPayment.payee.add.confirm'),
        cancelLabel: t('common.cta.cancel'),
        keyValues: getBillPayeeKeyValues(t, locale, { ...input, merchant, bill: bill ?? null }),
        // A failed addBillPayee rejects before `true` is returned, so the success step isn't
        // reported by mistake and no id is written.
        async send() {
          added.billPayeeId = (await addBillPayee(input)).id;
          return true;
        },
        success: {
          title: t('payment.billPayment.payee.add.done'),
          // `replace` takes the form off the stack, so going back from the new bill doesn't lead
          // to a filled-in form that could add it again.
          onClose: () => NavigationService.replace(Routes.BillPayeeDetail, added),
        },
      });

    // The handlers are passed side by side and not chained with `catch`, so the alert is for a
    // failed validation alone and not for an error thrown inside `confirm`.
    validateBillPayee(input).then(confirm, (error: unknown) =>
      openErrorAlert({ errorCodeToTranslate: ErrorService.getErrorCode(error) }),
    );
  }

  // Stays below the hooks, which must run on each render. An error takes over the screen just
  // while there are no merchants; once they're loaded, a failed refetch leaves the form in place.
  if (!merchants)
    return hasError ? <FullscreenError withNavbar refetch={refetch} /> : <FullscreenLoadingWheel withNavbar />;
  return (
    <>
      <BillFormPage
        title={t('payment.billPayment.payee.add.title')}
        merchant={merchant}
        primaryBtn={{
          label: t('common.cta.next'),
          isLoading,
          isDisabled: !merchant || lacksBillType(merchant, bill) || !billAccount || !nickname.trim(),
          onPress: review,
        }}
      >
        <FieldGroup>
          <MerchantListDrawer
            merchants={merchants}
            selectedMerchant={merchant}
            onSelectMerchant={(chosen) => setChoice({ merchant: chosen, bill: getOnlyBillType(chosen) })}
          />
          {merchant && (
            <BillTypeDrawer
              merchant={merchant}
              billType={bill}
              onSelect={(chosen) => setChoice({ merchant, bill: chosen })}
            />
          )}
          <BillNumberInput bill={bill} value={billAccount} onChange={setBillAccount} />
          <NicknameInput value={nickname} onChange={setNickname} />
        </FieldGroup>
      </BillFormPage>
      {changeModals}
      {errorAlert}
    </>
  );
}
