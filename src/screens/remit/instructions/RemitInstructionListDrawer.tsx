/*
 * Lists the scheduled remittances of one recipient in a drawer, with a main button below them. The
 * query state decides between error, list and empty message, and the error's retry uses the same
 * `refetch` that is given to `useRefetchOnReturn`. Closing and both kinds of press are left to the
 * caller.
 */
import './texts';
import { EmptyCardBody } from '#/components/listingCard/EmptyCardBody';
import { useIsCustomerFeatureFlagEnabled } from '#/core/flags/useIsCustomerFeatureFlagEnabled';
import { useQueryState } from '#/core/graphql/useQueryState';
import { useRefetchOnReturn } from '#/core/navigation/useRefetchOnReturn';
import { useTranslation } from '#/core/texts/useTranslation';
import { Error as ErrorBlock } from '#/designKit/errorBlock/Error';
import { ScrollViewDrawer } from '#/designKit/scrollViewDrawer/ScrollViewDrawer';
import { useSearchScheduledRemitTransferQuery } from '#/domain/remit/instructions/instructions.generated';
import type { SavedInstruction } from '#/domain/remit/instructions/savedInstructions';
import { SavedInstructionList } from './SavedInstructionList';

type Props = {
  isVisible: boolean;
  onCancel: () => void;
  recipientId: string;
  /**
   * Belongs to the drawer's main button; a press on a row goes to `onPressRemitInstruction`.
   */
  onPress: () => void;
  onPressRemitInstruction: (instruction: SavedInstruction) => void;
};

export function RemitInstructionListDrawer({
  isVisible,
  onCancel,
  recipientId,
  onPress,
  onPressRemitInstruction,
}: Props) {
  const t = useTranslation();
  const isEnabled = useIsCustomerFeatureFlagEnabled('enable_recurring_remit');
  // With the flag off no request is made. `isVisible` plays no part, so the query also runs while
  // the drawer is mounted but closed. `notifyOnNetworkStatusChange` makes a refetch render again,
  // so that loading can show then too.
  const query = useSearchScheduledRemitTransferQuery({
    variables: { input: { recipientId } },
    skip: !isEnabled,
    fetchPolicy: 'network-only',
    notifyOnNetworkStatusChange: true,
  });
  const { data, isLoading, hasError, refetch } = useQueryState(query, (answer) => answer.internationalScheduledRemits);
  useRefetchOnReturn(refetch);

  // An error replaces the list. The empty message waits for a length of exactly 0: while data is
  // undefined, as when the query is skipped, it does not claim that there are no instructions.
  return (
    <ScrollViewDrawer
      title={t('remit.instruction.list.drawer.title')}
      isVisible={isVisible}
      onDismiss={onCancel}
      onBackButtonPress={onCancel}
      primaryBtn={{ label: t('remit.instruction.list.drawer.button'), onPress }}
    >
      {hasError ? (
        <ErrorBlock imageSize="MODULE" onRetryPress={refetch} />
      ) : (
        <SavedInstructionList
          remitInstructions={data}
          isLoading={isLoading}
          onPressRemitInstruction={onPressRemitInstruction}
        />
      )}
      {!hasError && data?.length === 0 && (
        <EmptyCardBody animationType="NoRule" description={t('remit.instruction.list.empty')} />
      )}
    </ScrollViewDrawer>
  );
}
