import { NoteCard } from '#/designKit/insightsBox/NoteCard';
import '#/domain/payments/texts';
import './texts';
import { useState } from 'react';
import { useErrorAlert } from '#/core/errors/useErrorAlert';
import { toAppError } from '#/core/graphql/apolloErrorHandler';
import { PaymentCurrency } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import { type RouteName, Routes } from '#/core/navigation/routes';
import { useRunInFront } from '#/core/navigation/useRunInFront';
import { useTypedSelector } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { formatBic } from '#/domain/payments/payees/banks/paymentBanks';
import { useGetPaymentBanks } from '#/domain/payments/payees/banks/usePaymentBanks';
import { convertToRequestee, type SavedPayee } from '#/domain/payments/payees/model/contacts';
import { useGetCreatePayeeLockQuery } from '#/domain/payments/payees/payees.generated';
import { type CreditStanding, usePayContact } from '#/domain/payments/payees/usePayContact';
import { RequestPaymentSteps } from '#/domain/payments/requests/requestPaymentFlow';
import { canBeAsked } from '../../requests/canBeAsked';
import { prepareRequestees } from '../../requests/prepareRequestees';
import { RegisteredPayeeLimitDrawer } from '../lists/RegisteredPayeeLimitDrawer';
import { PayeePage } from './PayeePage';

type Props = CreditStanding & { contact: SavedPayee; entryPoint: RouteName };

export function ContactsDetail({ contact, entryPoint, ...credit }: Props) {
  const t = useTranslation();
  const ownId = useTypedSelector((state) => state.auth.customerId);
  const { data: banks } = useGetPaymentBanks(!contact.account);
  const { payContact, isLoading, modals } = usePayContact(credit);
  const { errorAlert, openErrorAlert } = useErrorAlert();
  const limitDrawer = useIsVisible();
  const [isPreparingRequest, setIsPreparingRequest] = useState(false);
  const isBusy = isLoading || isPreparingRequest;
  const runInFront = useRunInFront();

  const bic =
    contact.currency === PaymentCurrency.Usd &&
    banks.find(({ bankCode }) => bankCode === contact.account?.bankCode)?.bankBic;
  const lock = useGetCreatePayeeLockQuery({ fetchPolicy: 'cache-and-network', skip: contact.isRegisteredPayee });
  const isLocked = lock.data?.getCreatePayeeLock.isThirdPartyPayeeRegistrationEnabled === false;
  const edit = (register?: boolean) =>
    NavigationService.navigateWithParams(Routes.EditContactScreen, { contactId: contact.id, entryPoint, register });

  async function openRequestFlow() {
    const [requestee] = (await prepareRequestees([convertToRequestee(contact)])).validRequestees;
    if (!requestee)
      return openErrorAlert({
        title: t('payment.payee.detail.noRequest.title'),
        description: t('payment.payee.detail.noRequest.description'),
      });
    runInFront(() =>
      NavigationService.navigateWithParams(Routes.RequestPaymentFlow, {
        syncData: [{ key: 'requestees', value: [requestee] }],
        syncStep: RequestPaymentSteps.INPUT_DETAILS,
      }),
    );
  }

  async function goToRequestFlow() {
    if (isBusy) return;
    setIsPreparingRequest(true);
    await openRequestFlow().catch((error: unknown) =>
      openErrorAlert({ errorCodeToTranslate: toAppError(error).errorCode }),
    );
    setIsPreparingRequest(false);
  }

  const onPressPay = () => !isBusy && payContact(contact);
  const request = {
    label: t('payment.payee.detail.request'),
    icon: 'borrow',
    isLoading: isPreparingRequest,
    onPress: goToRequestFlow,
  } as const;

  return (
    <PayeePage
      contact={contact}
      banks={banks}
      moreRows={bic ? [{ keyTitle: t('payment.payee.detail.bic'), value: formatBic(bic) }] : []}
      actions={[
        { label: t('payment.payee.detail.pay'), icon: 'bankTransfer', isLoading, onPress: onPressPay },
        ...(canBeAsked(contact, ownId) ? [request] : []),
        { label: t('common.cta.edit'), icon: 'edit', onPress: () => edit() },
      ]}
    >
      <NoteCard
        isVisible={!contact.isRegisteredPayee}
        description={t(`payment.payee.detail.${isLocked ? 'registrationLocked' : 'notRegistered'}`)}
        primaryBtn={
          isLocked
            ? {
                label: t('payment.payee.detail.unlock'),
                onPress: () => NavigationService.navigateWithParams(Routes.PaymentFeatureSetting),
              }
            : { label: t('payment.payee.detail.register'), onPress: () => edit(true) }
        }
        secondaryBtn={{ label: t('payment.payee.detail.limits'), onPress: limitDrawer.show }}
      />
      <RegisteredPayeeLimitDrawer drawer={limitDrawer} />
      {modals}
      {errorAlert}
    </PayeePage>
  );
}
