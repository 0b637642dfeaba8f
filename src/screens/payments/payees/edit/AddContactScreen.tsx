import '#/domain/payments/texts';
import '../texts';
import { useConfirmedChange } from '#/components/keyValueMenu/useConfirmedChange';
import { NavigationService } from '#/core/navigation/NavigationService';
import type { ScreenProps } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { FullscreenError } from '#/designKit/errorBlock/FullscreenError';
import { FullscreenLoadingWheel } from '#/designKit/pullToRefresh/FullscreenLoadingWheel';
import { BackButtonProps } from '#/designKit/topNavBar/slots';
import { TopNavBar } from '#/designKit/topNavBar/TopNavBar';
import { UserInputTemplate } from '#/designKit/userInputTemplate/UserInputTemplate';
import type { PaymentBank } from '#/domain/payments/payees/banks/paymentBanks';
import { useGetPaymentBanks } from '#/domain/payments/payees/banks/usePaymentBanks';
import { payeeToIdentifier } from '#/domain/payments/payees/model/identifiers';
import { useCreateContact } from '#/domain/payments/payees/usePayeeMutations';
import {
  INITIAL_ACCOUNT,
  INITIAL_EMAIL,
  INITIAL_FPS_ID,
  INITIAL_PHONE_NUMBER,
} from '#/domain/payments/transfers/initialPayee';
import { PayeeFormFields } from './PayeeFormFields';
import { useDraftKeyValues } from './useDraftKeyValues';
import { usePayeeForm } from './usePayeeForm';

const INITIAL_IDENTIFIERS = {
  PHONE: INITIAL_PHONE_NUMBER,
  EMAIL: INITIAL_EMAIL,
  BANK: INITIAL_ACCOUNT,
  FPSID: INITIAL_FPS_ID,
};

type Params = ScreenProps<'AddContact'>['route']['params'];

export function AddContactScreen({ route }: ScreenProps<'AddContact'>) {
  const banks = useGetPaymentBanks(route.params.identifierType !== 'BANK');

  if (banks.loading) return <FullscreenLoadingWheel withNavbar />;
  if (banks.error) return <FullscreenError withNavbar refetch={() => banks.refetch()} />;
  return <AddContactForm {...route.params} banks={banks.data} />;
}

function AddContactForm({ identifierType, prefill, banks }: Params & { banks: readonly PaymentBank[] }) {
  const t = useTranslation();
  const identifier = prefill ? payeeToIdentifier(prefill.identifier) : INITIAL_IDENTIFIERS[identifierType];
  const form = usePayeeForm({ initial: { ...prefill, identifier }, banks });
  const getKeyValues = useDraftKeyValues(banks);
  const { createContact } = useCreateContact();
  const { askToConfirm, changeModals } = useConfirmedChange();

  async function save() {
    const draft = await form.review();
    if (!draft) return;
    askToConfirm({
      title: t('payment.payee.addContact.confirm.title'),
      description: t('payment.payee.addContact.confirm.description'),
      keyValues: getKeyValues(draft),
      send: () => createContact(draft),
      success: {
        title: t('payment.payee.addContact.success.title', { name: draft.name }),
        onClose: NavigationService.goBack,
      },
    });
  }

  return (
    <>
      <TopNavBar leftComponent={BackButtonProps} />
      <UserInputTemplate
        title={t('payment.payee.add')}
        primaryBtn={{ label: t('payment.payee.save'), isDisabled: !form.isComplete, onPress: save }}
      >
        <PayeeFormFields form={form} />
      </UserInputTemplate>
      {changeModals}
    </>
  );
}
