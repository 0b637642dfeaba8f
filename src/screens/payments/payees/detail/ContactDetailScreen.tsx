import { useEffect } from 'react';
import { ErrorService } from '#/core/errors/ErrorService';
import { GqlErrorCodes, PayeeType } from '#/core/graphql/schema.generated';
import type { ScreenProps } from '#/core/navigation/routes';
import { FullscreenError } from '#/designKit/errorBlock/FullscreenError';
import { FullscreenLoadingWheel } from '#/designKit/pullToRefresh/FullscreenLoadingWheel';
import { PayeeGone } from '#/domain/payments/payees/PayeeGone';
import { useGetPayeeQuery } from '#/domain/payments/payees/payees.generated';
import { refetchPayees } from '#/domain/payments/payees/usePayeeMutations';
import { useCheckFpsStatus } from '../../transfer/rail/useCheckFpsStatus';
import { ContactsDetail } from './ContactsDetail';
import { CrossBorderPayeeDetail } from './CrossBorderPayeeDetail';

export function ContactDetailScreen({ route }: ScreenProps<'ContactDetail'>) {
  const { contactId, entryPoint } = route.params;
  const payee = useGetPayeeQuery({ variables: { id: contactId }, notifyOnNetworkStatusChange: true });
  const credit = useCheckFpsStatus();
  const contact = payee.error ? undefined : payee.data?.payee;
  const isGone = payee.error !== undefined && ErrorService.getErrorCode(payee.error) === GqlErrorCodes.Forbidden;

  // Deleted in another window, they may still stand in the lists of this one.
  useEffect(() => {
    if (isGone) void refetchPayees();
  }, [isGone]);

  if (payee.loading || credit.isLoading) return <FullscreenLoadingWheel withNavbar />;
  if (isGone) return <PayeeGone />;
  if (!contact || credit.error)
    return (
      <FullscreenError withNavbar refetch={() => Promise.all([!contact && payee.refetch(), credit.refetch?.()])} />
    );
  if (contact.payeeType === PayeeType.CrossBorderPayment)
    return <CrossBorderPayeeDetail contact={contact} entryPoint={entryPoint} />;
  return (
    <ContactsDetail
      contact={contact}
      entryPoint={entryPoint}
      creditFpsAvailable={credit.isApproved}
      hasCreditAccountOpen={credit.hasCreditAccountOpen}
    />
  );
}
