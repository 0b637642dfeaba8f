/*
 * Explains, in place of the details, that a deposit is still opening, is closing or has ended.
 */
import '#/domain/deposits/texts';
import './texts';
import { AccountPage } from '#/components/cardPage/AccountPage';
import { TimeDepositAccountStatus } from '#/core/graphql/schema.generated';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { Error as ErrorBlock } from '#/designKit/errorBlock/Error';
import type { TimeDepositAccount } from '#/domain/deposits/useTimeDepositAccounts';

/** Without a deposit it has ended: the bank lists only those that are open or on their way. */
export function DepositNotOpen({ deposit }: { deposit: TimeDepositAccount | undefined }) {
  const t = useTranslation();
  // Every status other than PendingOpening reads as closing, so an open deposit must not be passed
  // in. Without a deposit this value is closing too, but the texts below then use ended and
  // ended.description instead.
  const change = deposit?.status === TimeDepositAccountStatus.PendingOpening ? 'opening' : 'closing';
  return (
    <AccountPage>
      <ErrorBlock
        imageSize="FULL_PAGE"
        customImage="waiting2"
        backgroundColor={Colors.Supporting.background}
        titleWhenOnline={t(`accounts.timeDeposit.detail.${deposit ? change : 'ended'}`)}
        descriptionWhenOnline={t(`accounts.timeDeposit.detail.${deposit ? 'pending' : 'ended.description'}`)}
      />
    </AccountPage>
  );
}
