/*
 * Shows the form for adding a mainland payee, by bank account or by mobile number. The route says
 * which kind and may bring a prefilled draft, which replaces the empty one as a whole. The form
 * waits for the bank list, so it mounts with its starting values and banks settled. A confirmed
 * draft comes back through `describeSaving` and goes to `createContact`.
 */
import '#/domain/payments/texts';
import './texts';
import { PayeeType, PaymentCurrency } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import type { ScreenProps } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { FullscreenError } from '#/designKit/errorBlock/FullscreenError';
import { FullscreenLoadingWheel } from '#/designKit/pullToRefresh/FullscreenLoadingWheel';
import { useGetCrossBorderBanks } from '#/domain/payments/payees/banks/usePaymentBanks';
import { convertIdentifierToString } from '#/domain/payments/payees/model/identifiers';
import { INITIAL_ACCOUNT } from '#/domain/payments/payees/model/initialPayee';
import { useCreateContact } from '#/domain/payments/payees/usePayeeMutations';
import { facadeCrossBorderBankToMixedBank, MAINLAND_DIAL_CODE } from '#/domain/remit/crossBorder/mainland';
import { type MainlandPayeeDraft, MainlandPayeeForm } from './MainlandPayeeForm';

/**
 * The dial code is set from the start, so the number is the part left to fill in.
 */
const INITIAL_PHONE_NUMBER = { phoneNumber: { number: '', countryCode: MAINLAND_DIAL_CODE } };

export function AddCrossBorderContactScreen({ route }: ScreenProps<'AddCrossBorderContact'>) {
  const { identifierType, prefill } = route.params;
  const t = useTranslation();
  // The argument is true for anything but 'BANK', since a mobile number has no bank to choose.
  const banks = useGetCrossBorderBanks(identifierType !== 'BANK');
  const { createContact } = useCreateContact();
  // These returns come after the hooks, because React needs the same hooks to run on each render.
  if (banks.loading) return <FullscreenLoadingWheel withNavbar />;
  if (banks.error) return <FullscreenError withNavbar refetch={() => banks.refetch()} />;

  // Currency and payee type are set after the spread, so a draft cannot change them.
  const handleAddPayee = (draft: MainlandPayeeDraft) =>
    createContact({ ...draft, currency: PaymentCurrency.Cny, payeeType: PayeeType.CrossBorderPayment });
  return (
    <MainlandPayeeForm
      title={t('payment.crossBorder.addPayee')}
      initial={prefill ?? { name: '', identifier: identifierType === 'BANK' ? INITIAL_ACCOUNT : INITIAL_PHONE_NUMBER }}
      banks={facadeCrossBorderBankToMixedBank(banks.data)}
      describeSaving={(draft) => ({
        title: t('payment.payee.addContact.confirm.title'),
        description: t('payment.payee.addContact.warning'),
        cancelLabel: t('common.cta.cancel'),
        // The draft's name may be '', and the success title then shows the account or mobile
        // number instead.
        send: () => handleAddPayee(draft),
        success: {
          title: t('payment.payee.addContact.success.title', {
            name: draft.name || convertIdentifierToString(draft.identifier),
          }),
          onClose: NavigationService.goBack,
        },
      })}
    />
  );
}
