/*
 * A country code and number typed into the phone field go to a lazy query, and the first match
 * appears below with its id ready to copy. The field's submit and the button run the same search.
 * The result is drawn from the query's own state, so neither outcome shows before a first answer.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PhoneNumberInput } from '#/components/phoneNumberInput/PhoneNumberInput';
import { Button } from '#/designKit/button/Button';
import { Spacings } from '#/designKit/theme/Spacings';
import { useSearchCustomerIdByPhoneNumbersLazyQuery } from '#/screens/accounts/sharedAccounts/sharedAccounts.generated';
import { DebugItem } from './DebugItem';

/** Finds the id of the customer with a phone number. */
export function CustomerLookup() {
  const [countryCode, setCountryCode] = useState('+852');
  const [number, setNumber] = useState('');
  // `no-cache` keeps the customer found out of the Apollo cache, so a repeated search asks the
  // server again.
  const [search, { data, loading }] = useSearchCustomerIdByPhoneNumbersLazyQuery({ fetchPolicy: 'no-cache' });
  const find = () => void search({ variables: { phoneNumbers: [{ countryCode, number }] } });
  // Undefined before an answer and also for an empty list; the render checks `data` to tell the
  // two apart.
  const found = data?.searchCustomerIdByPhoneNumbers[0];

  return (
    <View style={styles.column}>
      <PhoneNumberInput
        label="Customer’s phone number"
        phoneNumber={number}
        onChangePhoneNumber={setNumber}
        selectedCode={countryCode}
        onSelectCode={setCountryCode}
        onSubmit={find}
      />
      <Button
        size="SM"
        type="secondary"
        label="Find customer"
        isDisabled={!number}
        isLoading={loading}
        onPress={find}
      />
      {found && <DebugItem title={`${found.firstName} ${found.lastName}`} text={found.customerId ?? ''} showCopyBtn />}
      {data && !found && <DebugItem title="No customer has this number" text={`${countryCode} ${number}`} />}
    </View>
  );
}

const styles = StyleSheet.create({ column: { gap: Spacings.S, paddingHorizontal: Spacings.L } });
