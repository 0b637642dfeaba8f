import { AccountStatus } from '#/core/graphql/schema.generated';
import type { TextKey } from '#/core/texts/defineTexts';
import { useTranslation } from '#/core/texts/useTranslation';
import { AccountItemBase, type AccountItemBaseProps } from './AccountItemBase';
import './texts';

export type AccountItemProps = AccountItemBaseProps & { status?: AccountStatus };

const STATUS_LABELS: Partial<Record<AccountStatus, TextKey>> = {
  [AccountStatus.AccountStatusPending]: 'accounts.pendingToOpen.pill',
  [AccountStatus.AccountStatusPendingClosure]: 'accounts.pendingToClose.pill',
};

export function AccountItem({ status = AccountStatus.AccountStatusOpen, label, isDisabled, ...row }: AccountItemProps) {
  const t = useTranslation();
  const statusLabel = STATUS_LABELS[status];

  return (
    <AccountItemBase
      {...row}
      label={label ?? (statusLabel && t(statusLabel))}
      isDisabled={isDisabled || status !== AccountStatus.AccountStatusOpen}
    />
  );
}
