import '#/domain/activities/detail/texts';
import type { ReactNode } from 'react';
import { useBriefWait } from '#/components/hooks/useBriefWait';
import { PayeeType } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import type { ActivityButton, ActivityData } from '#/domain/activities/detail/ActivityData';
import { ActivityView } from '#/domain/activities/detail/ActivityView';
import type { SavedPayee } from '#/domain/payments/payees/model/contacts';
import { findPaidPayee } from '#/domain/payments/payees/model/findPayee';
import { payeeToIdentifier } from '#/domain/payments/payees/model/identifiers';
import { useGetSavedPayees } from '#/domain/payments/payees/usePayees';
import { useEnterRemitFlowValidation } from '#/domain/remit/gate/useEnterRemitFlowValidation';

type Props = {
  payee: SavedPayee;
  /** Of the saved payee who was paid. */
  payeeId?: string | null;
  canPayAgain: boolean;
  activityData: ActivityData;
  children?: ReactNode;
};

/** The detail of a payment to the mainland, with the ways to pay its payee again and to save them. */
export function MainlandTransferView({ payee, payeeId, canPayAgain, activityData, children }: Props) {
  const t = useTranslation();
  const payees = useGetSavedPayees(PayeeType.CrossBorderPayment);
  const areButtonsAwaited = useBriefWait(payees.loading);
  const gate = useEnterRemitFlowValidation();
  const identifier = payeeToIdentifier(payee);
  const saved = findPaidPayee(payeeId, identifier, payees.data, payee.currency);

  const pay: ActivityButton = {
    label: t('transactions.activityDetail.cta.payAgain'),
    icon: 'bankTransfer',
    isLoading: gate.isLoading,
    isDisabled: payees.loading,
    onPress: () => gate.payMainlandPayee(saved ?? payee),
  };
  const save: ActivityButton = {
    label: t('transactions.activityDetail.cta.savePayee'),
    icon: 'user',
    onPress: () =>
      NavigationService.navigateWithParams(Routes.AddCrossBorderContact, {
        identifierType: identifier.account ? 'BANK' : 'PHONE',
        prefill: { name: '', identifier },
      }),
  };
  return (
    <>
      <ActivityView
        activityData={activityData}
        buttons={[canPayAgain ? pay : undefined, saved || payees.loading || payees.error ? undefined : save]}
        areButtonsAwaited={areButtonsAwaited}
      >
        {children}
      </ActivityView>
      {gate.modals}
    </>
  );
}
