/*
 * Edits the residential or the mailing address of the customer. AddressEdit loads the customer and
 * derives what the form has to know, and AddressForm keeps the fields and the choice to use the
 * address for post as well. The form takes its initial choice from the loaded data once, so it is
 * rendered inside the loader. Saving passes through the unit question before the address is
 * dispatched as a staged edit.
 */
import '../texts';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { PostOnboardingAddressGroup } from '#/components/address/AddressGroup';
import type { StoredAddress } from '#/components/address/addressForm';
import { toAddressInput } from '#/components/address/addressForm';
import { mapAddressStateToAddressGroupProps } from '#/components/address/mapAddressStateToAddressGroupProps';
import { useCustomerAddressState } from '#/components/address/useCustomerAddressState';
import { useUnitQuestion } from '#/components/address/useUnitQuestion';
import { Checkbox } from '#/components/checkbox/Checkbox';
import { spaceAfter } from '#/components/strings/spaceAfter';
import { useIsCustomerFeatureFlagEnabled } from '#/core/flags/useIsCustomerFeatureFlagEnabled';
import type { CustomerAddressInput } from '#/core/graphql/schema.generated';
import { AddressType } from '#/core/graphql/schema.generated';
import { useTypedDispatch } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import type { StagingProfile } from '#/domain/customer/customerSlice';
import { InsuranceProduct } from '#/domain/insurance/insuranceConstants';
import { useHoldsPolicy } from '#/domain/insurance/useHoldsPolicy';
import { CustomerLoader, FRESH_READ } from '../staging/CustomerLoader';
import { StagedEditPage } from '../staging/StagedEditPage';
import { stageEdit } from '../staging/stageEdit';
import type { StagedEditOptions } from '../staging/useStagedEdit';
import { UpdateCustomerAddressDocument, useEditAddressScreenQuery } from './address.generated';

/**
 * The second argument of stageEdit picks this mutation's own result out of the response.
 */
const updateCustomerAddress = (address: CustomerAddressInput, addressType: AddressType) =>
  stageEdit(
    { mutation: UpdateCustomerAddressDocument, variables: { input: { address, addressType } } },
    (data) => data.updateCustomerAddress,
  );

/**
 * The keys match the AddressType values and the text keys, so one kind serves to find the profile
 * field, to name the address type and to choose the texts.
 */
export const ADDRESS_FIELDS = { RESIDENTIAL: 'residentialAddress', MAILING: 'mailingAddress' } as const;

type Props = StagedEditOptions & {
  kind: keyof typeof ADDRESS_FIELDS;
  /** Fills the form in place of the address on record. */
  suggestion?: StoredAddress;
};

export function AddressEdit(props: Props) {
  const query = useEditAddressScreenQuery(FRESH_READ);
  // False while the query loads and when there is no credit metadata.
  const hasCreditAccount = Boolean(query.data?.creditAccountMetadata?.hasActiveCredit);

  // Post counts as sent home when both full addresses are the same string. Two undefined addresses
  // compare as equal too.
  return (
    <CustomerLoader query={query}>
      {(customer) => (
        <AddressForm
          {...props}
          saved={customer[ADDRESS_FIELDS[props.kind]]}
          isPostSentHome={customer.mailingAddress?.fullAddress === customer.residentialAddress?.fullAddress}
          hasCreditAccount={hasCreditAccount}
        />
      )}
    </CustomerLoader>
  );
}

/**
 * What remains in edit, such as onDone or entryRoute, goes on to the page unchanged.
 */
function AddressForm({
  kind,
  suggestion,
  saved,
  isPostSentHome,
  hasCreditAccount,
  ...edit
}: Props & { saved: StoredAddress | null; isPostSentHome: boolean; hasCreditAccount: boolean }) {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  const isStructuredAddressEnabled = useIsCustomerFeatureFlagEnabled('customer_structured_address_etb');
  const state = useCustomerAddressState({
    addressFromDB: suggestion ?? saved,
    addressType: kind,
    hasCreditAccount,
    isStructuredAddressEnabled,
  });
  // New cards come with their activation code, so post follows whoever gets it at home.
  const [isMailingToo, setIsMailingToo] = useState(kind === AddressType.Residential && isPostSentHome);
  // With the box ticked, one save covers both addresses and the notice changes with it, while the
  // title and the displayed value stay with the residential one. A mailing form starts with false
  // and renders no box, so its type stays that of its kind.
  const addressType = isMailingToo ? AddressType.ResidentialAndMailing : kind;
  const notice = t(`settings.address.${addressType}.notice`);
  // The hook decides when the save runs. Its question has to be rendered as well, which happens at
  // the end of the page; without it there would be nowhere to answer.
  const { submitOrAsk, unitQuestion } = useUnitQuestion(state, () =>
    dispatch(updateCustomerAddress(toAddressInput(state), addressType)),
  );

  // The second argument is true only on the residential form. A positive answer puts the insurance
  // text in front of the usual notice.
  const hasHomeInsurance = useHoldsPolicy(InsuranceProduct.HOME, kind === AddressType.Residential);

  // onSave is false until the inputs are valid, so an incomplete address has no save function to
  // run.
  return (
    <StagedEditPage
      {...edit}
      title={t(`settings.address.${kind}.title`)}
      pageTitle={t(`settings.address.${kind}.question`)}
      pageDescription={t(`settings.address.${kind}.description`)}
      onSave={state.areInputsValid && submitOrAsk}
      getValue={(profile: StagingProfile) => profile[ADDRESS_FIELDS[kind]]?.fullAddress}
      notice={hasHomeInsurance ? spaceAfter(t('settings.address.homeInsurance')) + notice : notice}
    >
      <PostOnboardingAddressGroup {...mapAddressStateToAddressGroupProps(state)} />
      {kind === AddressType.Residential && (
        <Checkbox
          text={t('settings.address.mailingToo')}
          checked={isMailingToo}
          onChange={setIsMailingToo}
          containerStyle={styles.checkbox}
        />
      )}
      {unitQuestion}
    </StagedEditPage>
  );
}

const styles = StyleSheet.create({ checkbox: { paddingHorizontal: 0 } });
