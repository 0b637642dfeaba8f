import '#/domain/payments/texts';
import '../texts';
import { useErrorAlert } from '#/core/errors/useErrorAlert';
import { toAppError } from '#/core/graphql/apolloErrorHandler';
import { NavigationService } from '#/core/navigation/NavigationService';
import type { ScreenProps } from '#/core/navigation/routes';
import { useRunInFront } from '#/core/navigation/useRunInFront';
import { showSnackbar } from '#/core/state/appActions';
import { useTypedDispatch } from '#/core/state/hooks';
import { useSubmitOnce } from '#/core/submission/useSubmitOnce';
import { useTranslation } from '#/core/texts/useTranslation';
import { FullscreenError } from '#/designKit/errorBlock/FullscreenError';
import { FullscreenLoadingWheel } from '#/designKit/pullToRefresh/FullscreenLoadingWheel';
import { Text } from '#/designKit/text/Text';
import { BackButtonProps } from '#/designKit/topNavBar/slots';
import { TopNavBar } from '#/designKit/topNavBar/TopNavBar';
import { UserInputTemplate } from '#/designKit/userInputTemplate/UserInputTemplate';
import type { PaymentBank } from '#/domain/payments/payees/banks/paymentBanks';
import { useGetPaymentBanks } from '#/domain/payments/payees/banks/usePaymentBanks';
import { payeeToIdentifier } from '#/domain/payments/payees/model/identifiers';
import {
  INITIAL_ACCOUNT,
  INITIAL_EMAIL,
  INITIAL_FPS_ID,
  INITIAL_PHONE_NUMBER,
} from '#/domain/payments/payees/model/initialPayee';
import { useCreateContact } from '#/domain/payments/payees/usePayeeMutations';
import { PayeeFormFields } from './PayeeFormFields';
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
  const dispatch = useTypedDispatch();
  const { createContact } = useCreateContact();
  const { errorAlert, openErrorAlert } = useErrorAlert();
  const runInFront = useRunInFront();

  async function create() {
    const draft = await form.review();
    if (!draft) return;
    if (!(await createContact(draft))) return openErrorAlert();
    runInFront(() => {
      NavigationService.goBack();
      dispatch(showSnackbar({ message: t('payment.payee.addContact.success.title', { name: draft.name }) }));
    });
  }

  // Nothing more is asked: the form shows all that is saved, and a registration has its step-up.
  const { submit, isSubmitting } = useSubmitOnce(() =>
    create().catch((error: unknown) => openErrorAlert({ errorCodeToTranslate: toAppError(error).errorCode })),
  );

  return (
    <>
      <TopNavBar leftComponent={BackButtonProps} />
      <UserInputTemplate
        title={t('payment.payee.add')}
        primaryBtn={{
          label: t('payment.payee.save'),
          isDisabled: !form.isComplete,
          isLoading: isSubmitting,
          onPress: () => submit(undefined),
        }}
      >
        <PayeeFormFields form={form} />
        <Text type="Label2LightGrey700" px="L" mt="M">
          {t('payment.payee.addContact.warning')}
        </Text>
      </UserInputTemplate>
      {errorAlert}
    </>
  );
}
