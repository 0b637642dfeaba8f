import './texts';
import { StepTemplate } from '#/components/flowController/StepTemplate';
import { DividedRows } from '#/components/listingCard/DividedRows';
import { useTypedSelector } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { Card } from '#/designKit/card/Card';
import { FieldGroup } from '#/designKit/inputFrame/FieldGroup';
import { Text } from '#/designKit/text/Text';
import { TYPED } from '#/domain/payments/payees/choose/usePayeeChoice';
import { IdentifierInputFields } from '#/domain/payments/payees/identifier/IdentifierInputFields';
import { FLOW_TYPE, useIdentifierInputState } from '#/domain/payments/payees/identifier/useIdentifierInputState';
import { ContactListItem } from '#/domain/payments/payees/lists/ContactListItem';
import { getContactKey } from '#/domain/payments/payees/lists/contactSearch';
import type { Contact } from '#/domain/payments/payees/model/contacts';
import { INITIAL_ACCOUNT } from '#/domain/payments/payees/model/initialPayee';
import type { PayeeIdentifier } from '#/domain/payments/payees/model/Payee';
import { usePhoneBook } from '#/domain/payments/payees/phoneBook/usePhoneBook';
import { selectCrossBorder } from '#/domain/remit/crossBorder/crossBorderSlice';
import { MAINLAND_DIAL_CODE } from '#/domain/remit/crossBorder/mainland';
import { ProTip } from '../../instructions/ProTip';
import { NameFormatReminder } from '../payees/NameFormatReminder';
import type { CrossBorderStepProps } from './CrossBorderStepProps';
import { useMainlandPayeeStep } from './useMainlandPayeeStep';

const MAX_PHONE_BOOK_ENTRIES = 30;

function PayeeStep({
  initial,
  contacts,
  phoneBook = [],
  ...props
}: CrossBorderStepProps & {
  initial: PayeeIdentifier;
  contacts: readonly Contact[];
  phoneBook?: readonly Contact[];
}) {
  const t = useTranslation();
  const input = useIdentifierInputState(initial, FLOW_TYPE.CROSS_BORDER);
  const { payAdHoc, navigateToInputPaymentDetails, busyWith, modals } = useMainlandPayeeStep(
    props,
    input.identifier.phoneNumber?.number,
  );
  const goOn = () => input.value && payAdHoc(input.value);
  const typedNumber = input.identifier.phoneNumber?.number ?? '';
  const fits = ({ phoneNumber }: Contact) => !phoneNumber || phoneNumber.number.includes(typedNumber);
  // Typing brings up those that the short list leaves out.
  const listed = [...contacts.filter(fits), ...phoneBook.filter(fits).slice(0, MAX_PHONE_BOOK_ENTRIES)];

  return (
    <StepTemplate
      primaryBtn={{
        label: t('common.cta.continue'),
        isDisabled: !input.value,
        isLoading: busyWith === TYPED,
        onPress: goOn,
      }}
    >
      <FieldGroup>
        <IdentifierInputFields
          state={input}
          banks={props.banks}
          flowType={FLOW_TYPE.CROSS_BORDER}
          isDisabled={busyWith !== undefined}
          onSubmit={goOn}
        />
      </FieldGroup>
      {initial.account ? <NameFormatReminder /> : <ProTip text={t('payment.crossBorder.phone.tip')} />}
      {listed.length > 0 && (
        <Card disableShadow pt="M" pb="S">
          <Text type="Label1MediumGrey700" role="heading" mx="L">
            {t('payment.crossBorder.payees')}
          </Text>
          <DividedRows>
            {listed.map((contact) => (
              <ContactListItem
                key={getContactKey(contact)}
                contact={contact}
                banks={props.banks}
                noBackground
                isLoading={busyWith === getContactKey(contact)}
                onPress={navigateToInputPaymentDetails}
              />
            ))}
          </DividedRows>
        </Card>
      )}
      {modals}
    </StepTemplate>
  );
}

export function ChoosePayeePhone(props: CrossBorderStepProps) {
  const { searchInput = '' } = useTypedSelector(selectCrossBorder).data;
  const phoneBook = usePhoneBook();
  return (
    <PayeeStep
      {...props}
      initial={{ phoneNumber: { countryCode: MAINLAND_DIAL_CODE, number: searchInput } }}
      contacts={props.payees.filter(({ phoneNumber }) => phoneNumber)}
      phoneBook={phoneBook.contacts.filter(({ phoneNumber }) => phoneNumber?.countryCode === MAINLAND_DIAL_CODE)}
    />
  );
}

export function ChoosePayeeBank(props: CrossBorderStepProps) {
  const { payee } = useTypedSelector(selectCrossBorder).data;
  // Coming back to correct a typed account, the customer finds it as it was.
  const initial = payee.account && !payee.id ? { account: payee.account } : INITIAL_ACCOUNT;
  return <PayeeStep {...props} initial={initial} contacts={props.payees.filter(({ account }) => account)} />;
}
