import type { ReactNode } from 'react';
import './texts';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/texts/useTranslation';
import { TextInput } from '#/designKit/textInput/TextInput';
import { Spacings } from '#/designKit/theme/Spacings';
import { toPlainText } from '#/platform/keyboard/plainText';
import { BankCodeDrawer } from '../banks/BankCodeDrawer';
import { isKorvelBankCode } from '../banks/bankCodes';
import type { NamedBank } from '../banks/paymentBanks';
import { INITIAL_ACCOUNT } from '../model/initialPayee';
import type { BankAccount } from '../model/Payee';
import { FLOW_TYPE, type IdentifierInputState } from './useIdentifierInputState';

type Props = {
  state: IdentifierInputState;
  banks: readonly NamedBank[];
  flowType: FLOW_TYPE;
  isDisabled?: boolean;
  noBankHelp?: ReactNode;
};

export function BankIdentifierInput({ state, banks, flowType, isDisabled, noBankHelp }: Props) {
  const t = useTranslation();
  const account = state.identifier.account ?? INITIAL_ACCOUNT.account;
  const change = (fields: Partial<BankAccount>) => state.setIdentifier({ account: { ...account, ...fields } });
  const field = {
    isDisabled,
    autoCorrect: false,
    returnKeyType: 'done',
    onEndOfEditing: () => state.setEditedField(undefined),
  } as const;
  const offersKiv = flowType === FLOW_TYPE.PAYMENT || flowType === FLOW_TYPE.PAYEE;

  return (
    <View style={styles.fields}>
      <BankCodeDrawer
        banks={offersKiv ? banks : banks.filter(({ bankCode }) => !isKorvelBankCode(bankCode))}
        bankCode={account.bankCode}
        onSelect={(bankCode) => change({ bankCode })}
        isDisabled={isDisabled}
        noBankHelp={noBankHelp}
      />
      <TextInput
        {...field}
        title={t('payment.payee.addNewBankAccountNumber.placeholder')}
        value={account.accountNumber}
        // Numbers are printed, and so pasted, in groups.
        onChangeText={(text) => change({ accountNumber: toPlainText(text).replace(/[\s\p{Pd}\p{Cf}]/gu, '') })}
        onFocus={() => state.setEditedField('address')}
        autoCapitalize="characters"
        keyboardType="numbers-and-punctuation"
        isLoading={state.isSearching}
        errorMessage={state.errorMessage}
        successMessage={state.kivCustomerName && t('payment.payee.banksWithKiv', { name: state.kivCustomerName })}
      />
      {state.asksForHolder && (
        <TextInput
          {...field}
          title={t('payment.payee.addNewBankAccountHolderName.placeholder')}
          value={account.accountHolderName ?? ''}
          onChangeText={(accountHolderName) => change({ accountHolderName })}
          onFocus={() => state.setEditedField('holder')}
          autoCapitalize="words"
          errorMessage={state.holderErrorMessage}
          // Mainland banks do compare the name.
          helperText={offersKiv ? t('payment.payee.addNewBankAccountHolderName.unchecked') : undefined}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ fields: { gap: Spacings.SM } });
