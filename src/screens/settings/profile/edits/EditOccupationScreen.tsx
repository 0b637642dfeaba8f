/*
 * Edits the customer's occupation. The screen needs two things before it shows the form: the
 * reference lists that the fields draw on, and a fresh read of the customer. The form turns its
 * field state into an input for the bank, saves it with the version of the profile that was read,
 * and describes the staged occupation for confirmation. Customers with accident insurance get a
 * longer notice when the sector changes.
 */
import '../texts';
import { OccupationInput } from '#/components/occupation/OccupationInput';
import { useCustomerOccupationDescription } from '#/components/occupation/useCustomerOccupationDescription';
import { toOccupationInput, useOccupationInputState } from '#/components/occupation/useOccupationInputState';
import { spaceAfter } from '#/components/strings/spaceAfter';
import { useGetReferenceDataFromService } from '#/core/referenceData/useGetReferenceDataFromService';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { FullscreenError } from '#/designKit/errorBlock/FullscreenError';
import { FullscreenLoadingWheel } from '#/designKit/pullToRefresh/FullscreenLoadingWheel';
import type { EditOccupationScreenQuery } from '#/domain/customer/profile/edits.generated';
import { useEditOccupationScreenQuery } from '#/domain/customer/profile/edits.generated';
import { InsuranceProduct } from '#/domain/insurance/insuranceConstants';
import { useHoldsPolicy } from '#/domain/insurance/useHoldsPolicy';
import { CustomerLoader, FRESH_READ } from '../staging/CustomerLoader';
import { StagedEditPage } from '../staging/StagedEditPage';
import { updateCustomerOccupation } from './updateActions';

export function EditOccupationScreen() {
  // Both hooks stand above the early returns, because React needs the same hooks in the same order
  // on each render. It also lets the customer load while the lists are still on their way.
  const lists = useGetReferenceDataFromService();
  const query = useEditOccupationScreenQuery(FRESH_READ);

  if (lists.isLoading) return <FullscreenLoadingWheel withNavbar />;
  // Without the lists no field counts as required, and saving would empty them all.
  if (lists.hasError) return <FullscreenError withNavbar refetch={lists.refetch} />;
  return (
    <CustomerLoader query={query}>
      {(customer) => <EditOccupationScreenComponent customer={customer} onOutdated={query.refetch} />}
    </CustomerLoader>
  );
}

/**
 * `onOutdated` refetches the customer. That shows as loading and unmounts the form, so its fields
 * are built anew from the latest record.
 */
type Props = Pick<EditOccupationScreenQuery, 'customer'> & { onOutdated: () => unknown };

function EditOccupationScreenComponent({ customer, onOutdated }: Props) {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  const state = useOccupationInputState(customer);
  // Can be missing, in which case `onSave` below is not a function and `changesSector` is false.
  const input = toOccupationInput(state);
  // The staged occupation, not the one in the fields: the description has to show what a commit
  // would put on record.
  const staged = useTypedSelector(({ customer: { currentStagingProfile } }) => currentStagingProfile?.occupation);
  const { getOccupationDescription } = useCustomerOccupationDescription(staged);
  const hasAccidentInsurance = useHoldsPolicy(InsuranceProduct.PERSONAL_ACCIDENT);
  // With sector `A` on record, choosing `B` is a change and `A` is not. With no occupation on
  // record, any chosen sector is a change, as it differs from undefined.
  const changesSector = Boolean(input?.sector) && input?.sector !== customer.occupation?.sector;
  const notice = t('settings.occupation.notice');

  // The sentence about accident insurance is added to the usual notice only if the customer holds
  // that policy and the sector changes.
  return (
    <StagedEditPage
      title={t('settings.occupation.title')}
      pageTitle={t('settings.occupation.question')}
      pageDescription={t('settings.occupation.description')}
      onSave={input && (() => dispatch(updateCustomerOccupation(input, customer.profileVersion)))}
      onOutdated={onOutdated}
      getValue={getOccupationDescription}
      notice={
        hasAccidentInsurance && changesSector ? spaceAfter(notice) + t('settings.occupation.accidentInsurance') : notice
      }
    >
      <OccupationInput state={state} />
    </StagedEditPage>
  );
}
