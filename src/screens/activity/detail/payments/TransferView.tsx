/*
 * Shows a transfer to or from another person and offers to pay them again or save them.
 * TransferView first finds out whether the payee is on the mainland, and gives such payees a view
 * with their own flow. Others go to LocalTransferView, which rebuilds the payee from the record,
 * looks for a saved one that matches, and derives the buttons from both. Banks and saved payees
 * load separately, so the buttons have to wait until it is clear which flow and which payee they
 * stand for.
 */
import '#/domain/activities/detail/texts';
import type { ReactNode } from 'react';
import { useBriefWait } from '#/components/hooks/useBriefWait';
import { ActivityMovement, ActivityStatus, PaymentCurrency } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import type { ActivityButton, ActivityData } from '#/domain/activities/detail/ActivityData';
import { ActivityView } from '#/domain/activities/detail/ActivityView';
import { useGetCrossBorderBanks, useGetPaymentBanks } from '#/domain/payments/payees/banks/usePaymentBanks';
import type { SavedPayee } from '#/domain/payments/payees/model/contacts';
import { findPaidPayee, isPersonSaved } from '#/domain/payments/payees/model/findPayee';
import { payeeToIdentifier } from '#/domain/payments/payees/model/identifiers';
import { usePayContact } from '#/domain/payments/payees/usePayContact';
import { useGetSavedPayees } from '#/domain/payments/payees/usePayees';
import { isMainlandPayee } from '#/domain/remit/crossBorder/mainland';
import { MainlandTransferView } from '../remit/MainlandTransferView';
import type { TransferRecord } from './payeeOfTransfer';
import { getIdentifierType, getUnsavedPayee } from './payeeOfTransfer';

/** The flow opens on its details, where the customer can still change to the credit account. */
const WITHOUT_ACCOUNT_STEP = { creditFpsAvailable: false, hasCreditAccountOpen: false };

/** A payment that is still on its way must not look as if it needed sending again. */
const isUnderWay = ({ status }: TransferRecord) =>
  status === ActivityStatus.Pending || status === ActivityStatus.Processing;

type Props = {
  data: TransferRecord;
  activityData: ActivityData;
  /** Of a payment that can be split, or was. */
  splitButton?: ActivityButton;
  children?: ReactNode;
};

/** A transfer's detail, with the ways to pay its other side and to save them. */
export function TransferView({ data, splitButton, ...view }: Props) {
  // The argument is true when the list is not needed, which is the case for currencies other than
  // CNY.
  const { data: mainlandBanks, loading } = useGetCrossBorderBanks(data.currencyCode !== PaymentCurrency.Cny);
  // With an empty bank list, an account whose bank is known just by its BIC gives no payee at this
  // point. LocalTransferView repeats the attempt with real banks.
  const payee = getUnsavedPayee(data, []);
  if (!loading && payee && isMainlandPayee(payee, mainlandBanks))
    return <MainlandTransferView {...view} payee={payee} payeeId={data.payeeId} canPayAgain={!isUnderWay(data)} />;
  // Also shown while the mainland banks load, so the details are visible at once. The loading flag
  // goes along to keep the buttons from starting the wrong flow in the meantime.
  return <LocalTransferView {...view} data={data} splitButton={splitButton} isRailAwaited={loading} />;
}

type LocalProps = Props & {
  /** The payee may yet turn out to be on the mainland, with the same buttons for another flow. */
  isRailAwaited: boolean;
};

function LocalTransferView({ data, activityData, splitButton, isRailAwaited, children }: LocalProps) {
  const t = useTranslation();
  // Banks are looked up just to turn a BIC into a bank code, so a record that already has the
  // code, or has no BIC, skips the request.
  const needsBanks =
    data.__typename !== 'ActivityInternalPaymentTransaction' &&
    !data.counterPartyBankCode &&
    Boolean(data.counterPartyBIC);
  const unsaved = getUnsavedPayee(data, useGetPaymentBanks(!needsBanks).data);
  // Without a payee there is nobody to compare with, and the saved payees are not needed.
  const payees = useGetSavedPayees(undefined, !unsaved);
  // Loading counts only while there is no data yet, so a refresh in the background does not
  // disable the buttons again.
  const isPayeeAwaited = isRailAwaited || (payees.loading && !payees.data);
  // The wait passed to the view goes through useBriefWait, but the pay button is disabled by
  // isPayeeAwaited directly and so stays disabled for as long as the lookup takes.
  const areButtonsAwaited = useBriefWait(isPayeeAwaited);
  const { payContact, isLoading, modals } = usePayContact(WITHOUT_ACCOUNT_STEP);

  function getButtons(payee: SavedPayee): ActivityButton[] {
    const identifier = payeeToIdentifier(payee);
    // Matches by the record's payee id or by the identifier, so the payee can be recognised from
    // either.
    const saved = findPaidPayee(data.payeeId, identifier, payees.data, data.currencyCode);
    // Saving is offered once the list has arrived and neither this payee nor the same person is in
    // it. Without the check for data, a failed lookup would look like an empty list and invite
    // duplicates.
    const canSave = !isPayeeAwaited && payees.data && !saved && !isPersonSaved(payee, payees.data, data.currencyCode);
    const pay: ActivityButton = {
      label: t(
        data.movement === ActivityMovement.Credit
          ? 'transactions.activityDetail.cta.payBack'
          : 'transactions.activityDetail.cta.payAgain',
      ),
      icon: 'bankTransfer',
      isLoading,
      isDisabled: isPayeeAwaited,
      // A saved payee is preferred over the one rebuilt from the record, while the currency stays
      // that of this transfer.
      onPress: () => payContact(saved ?? payee, payee.currency),
    };
    const save: ActivityButton = {
      label: t('transactions.activityDetail.cta.savePayee'),
      icon: 'user',
      // The form opens filled in with what the transfer says, including the type of identifier, so
      // the customer does not have to type it again.
      onPress: () =>
        NavigationService.navigateWithParams(Routes.AddContact, {
          identifierType: getIdentifierType(identifier),
          prefill: { name: payee.name, identifier, currency: payee.currency },
        }),
    };
    // A pending transfer to someone unsaved gives just the save button, and a completed one to a
    // saved payee just the pay button.
    return [...(isUnderWay(data) ? [] : [pay]), ...(canSave ? [save] : [])];
  }

  // The modals belong to the flow that payContact starts, so they must be rendered here for it to
  // show them. They sit beside the view to stay independent of its content.
  return (
    <>
      <ActivityView
        activityData={activityData}
        buttons={[...(unsaved ? getButtons(unsaved) : []), splitButton]}
        areButtonsAwaited={areButtonsAwaited}
      >
        {children}
      </ActivityView>
      {modals}
    </>
  );
}
