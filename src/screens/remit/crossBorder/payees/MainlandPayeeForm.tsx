/*
 * Provides the form behind both adding and editing a mainland payee. The identifier lives in
 * `useIdentifierInputState` and the typed name in local state; `save` joins them into a draft,
 * asks the caller how to describe saving it and opens the confirmation. The caller's `send` does
 * the actual saving. A `deletion` marks the payee as saved already, which changes the button
 * label, the name check and the lock check.
 */
import '#/domain/payments/texts';
import '../flow/texts';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { StepTemplate } from '#/components/flowController/StepTemplate';
import { GroundPage } from '#/components/groundPage/GroundPage';
import { IconInitials } from '#/components/initials/IconInitials';
import { type ConfirmedChange, useConfirmedChange } from '#/components/keyValueMenu/useConfirmedChange';
import { useLocale } from '#/core/texts/useLocale';
import { useTranslation } from '#/core/texts/useTranslation';
import { FieldGroup } from '#/designKit/inputFrame/FieldGroup';
import { TextInput } from '#/designKit/textInput/TextInput';
import type { NamedBank } from '#/domain/payments/payees/banks/paymentBanks';
import { getContactKeyValues } from '#/domain/payments/payees/identifier/contactKeyValues';
import { IdentifierInputFields } from '#/domain/payments/payees/identifier/IdentifierInputFields';
import { FLOW_TYPE, useIdentifierInputState } from '#/domain/payments/payees/identifier/useIdentifierInputState';
import { areIdentifiersEqual } from '#/domain/payments/payees/model/identifiers';
import type { PayeeIdentifier } from '#/domain/payments/payees/model/Payee';
import { validateContactName } from '#/domain/payments/payees/model/payeeNames';
import { useGetSavedPayees } from '#/domain/payments/payees/usePayees';
import { ProTip } from '../../instructions/ProTip';
import { usePayeeLockNotice } from '../../recipients/usePayeeLockNotice';
import { NameFormatReminder } from './NameFormatReminder';

export type MainlandPayeeDraft = { name: string; identifier: PayeeIdentifier };

type Props = {
  title: string;
  initial: MainlandPayeeDraft;
  banks: readonly NamedBank[];
  /**
   * The caller leaves out `keyValues`, because the form builds those rows from the same draft it
   * hands over.
   */
  describeSaving: (draft: MainlandPayeeDraft) => Omit<ConfirmedChange, 'keyValues'>;
  /** For a payee who is saved already. */
  deletion?: ConfirmedChange;
};

export function MainlandPayeeForm({ title, initial, banks, describeSaving, deletion }: Props) {
  const t = useTranslation();
  const locale = useLocale();
  // Until the list has loaded it counts as empty, so no name is found to be taken yet.
  const { data: payeeList = [] } = useGetSavedPayees();
  const input = useIdentifierInputState(initial.identifier, FLOW_TYPE.CROSS_BORDER);
  const [typedName, setTypedName] = useState(initial.name);
  // Once it is saved, the list holds this very payee, and the form must not call its name taken.
  const [submittedName, setSubmittedName] = useState<string>();
  const { checkUnlocked, lockNotice } = usePayeeLockNotice();
  const { askToConfirm, changeModals } = useConfirmedChange();
  // Spaces alone count as no name: '  ' trims to '', and the account holder's name is used if
  // there is one. The name that is checked and saved can thus differ from what the field shows.
  const name = typedName.trim() || input.value?.account?.accountHolderName || '';
  // Undefined while adding. While editing, it keeps the payee's present name from counting as a
  // duplicate of itself.
  const ownName = deletion && initial.name;
  // Take a new payee submitted as 'Mum': once the list contains 'Mum', the name still equals
  // `submittedName` and passes as its own. If the customer then types another name, the check goes
  // back to `ownName`.
  const nameError = validateContactName(
    { name, payeeList, isRequired: false, originalName: name === submittedName ? name : ownName },
    t,
  );

  // The order matters: the lock check comes before the name is remembered and the confirmation
  // opens, so a locked change leaves no trace.
  function save() {
    const identifier = input.value;
    if (!identifier) return;
    // A new name for the same account or number skips the lock check. Adding a payee, or changing
    // the identifier, has to pass it.
    const isOnlyRenamed = deletion && areIdentifiersEqual(identifier, initial.identifier);
    if (!isOnlyRenamed && !checkUnlocked()) return;
    setSubmittedName(name);
    // The rows come after the spread and from the same name and identifier, so the customer
    // confirms what `send` will get.
    askToConfirm({
      ...describeSaving({ name, identifier }),
      keyValues: getContactKeyValues(t, locale, banks, { name, ...identifier }),
    });
  }

  // The hint at the bottom follows the identifier that the form opened with, not what is typed:
  // the name reminder for an account, the tip about linked numbers otherwise. Deletion goes
  // through the same confirmation as saving, so `changeModals` has to stay rendered for either to
  // be confirmed.
  return (
    <GroundPage title={title}>
      <StepTemplate
        primaryBtn={{
          label: t(deletion ? 'payment.payee.editContact.save' : 'payment.payee.save'),
          isDisabled: !input.value || nameError !== undefined,
          onPress: save,
        }}
        tertiaryBtn={
          deletion && { label: t('payment.payee.editContact.delete'), onPress: () => askToConfirm(deletion) }
        }
      >
        {deletion && (
          <View style={styles.avatar}>
            <IconInitials name={name || initial.name} size="LG" />
          </View>
        )}
        <FieldGroup>
          <IdentifierInputFields state={input} banks={banks} flowType={FLOW_TYPE.CROSS_BORDER} />
          <TextInput
            title={t('payment.payee.nickname.optional')}
            value={typedName}
            onChangeText={setTypedName}
            errorMessage={nameError}
            autoCapitalize="words"
            returnKeyType="done"
          />
        </FieldGroup>
        {initial.identifier.account ? <NameFormatReminder /> : <ProTip text={t('payment.crossBorder.phone.tip')} />}
      </StepTemplate>
      {changeModals}
      {lockNotice}
    </GroundPage>
  );
}

const styles = StyleSheet.create({ avatar: { alignItems: 'center' } });
