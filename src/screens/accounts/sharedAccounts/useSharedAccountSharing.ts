/*
 * Prepares the text that invites someone to a shared account and returns a handler that shares it.
 */
import './texts';
import { maskName } from '#/components/strings/masks';
import { useTranslation } from '#/core/texts/useTranslation';
import { useGetCustomerQuery } from '#/domain/customer/customer.generated';
import { shareMessage } from '#/platform/share/shareMessage';

export function useSharedAccountSharing(accountNickname: string) {
  const t = useTranslation();
  const customer = useGetCustomerQuery().data?.customer;
  // Until the customer has loaded, both names are empty strings; the message is rebuilt on the
  // render that follows.
  const inviterName = maskName(customer?.lastName ?? '', customer?.firstName ?? '');
  const message = t('accounts.sharedAccount.opening.success.shareMessage', { inviterName, accountNickname });

  return { onPressShare: () => shareMessage(message) };
}
