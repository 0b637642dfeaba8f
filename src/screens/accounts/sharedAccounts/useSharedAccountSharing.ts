import './texts';
import { maskName } from '#/components/strings/masks';
import { Logger } from '#/core/log/Logger';
import { Journey, Squad } from '#/core/log/logTags';
import { useTranslation } from '#/core/texts/useTranslation';
import { useGetCustomerQuery } from '#/domain/customer/customer.generated';
import { shareMessage } from '#/platform/share/shareMessage';

export function useSharedAccountSharing(accountNickname: string) {
  const t = useTranslation();
  const customer = useGetCustomerQuery().data?.customer;
  const inviterName = maskName(customer?.lastName ?? '', customer?.firstName ?? '');
  const message = t('accounts.sharedAccount.opening.success.shareMessage', { inviterName, accountNickname });

  return {
    onPressShare: () =>
      shareMessage(message).catch((error: unknown) =>
        Logger.warn(error, {}, { squad: Squad.FX_AND_DEPOSITS, journey: Journey.SHARED }),
      ),
  };
}
