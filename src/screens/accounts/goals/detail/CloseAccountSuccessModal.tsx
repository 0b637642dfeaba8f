import { useState } from 'react';
import '#/domain/activities/detail/texts';
import { useCurrencyCode } from '#/domain/accounts/data/currencyTexts';
import '#/domain/payments/rules/texts';
import './texts';
import { ConfirmationFieldGroup } from '#/components/confirmationFieldGroup/ConfirmationFieldGroup';
import { useTranslation } from '#/core/texts/useTranslation';
import { ConfirmationTemplateModal } from '#/designKit/confirmationTemplate/ConfirmationTemplate';
import { getAccountName } from '#/domain/accounts/data/getAccountName';
import { getCategoryLabel } from '#/domain/activities/records/activityCategories';

type Props = {
  accountName: string;
  accountBalance: number;
  accountCurrency: string;
  onPressDone: () => void;
  isVisible: boolean;
};

type Transfer = { title: string; amount: number; currency: string };

/** Dated when the page comes up, not when the account was opened on the screen behind it. */
function ClosingTransfer(transfer: Transfer) {
  const [date] = useState(() => new Date().toISOString());
  return (
    <ConfirmationFieldGroup.TransactionDetails {...transfer} category="OwnAccountTransfer" isPending date={date} />
  );
}

export function CloseAccountSuccessModal({
  accountName,
  accountBalance,
  accountCurrency,
  onPressDone,
  isVisible,
}: Props) {
  const t = useTranslation();
  const toAccount = getAccountName(t, { __typename: 'MainAccount' }, useCurrencyCode(accountCurrency));
  return (
    <ConfirmationTemplateModal
      visible={isVisible}
      isFooterBlurred={false}
      headerDisplay={{
        iconName: 'timer',
        title: t('accounts.close.pending.title'),
        description: t('accounts.close.pending.description'),
      }}
      primaryBtn={{ label: t('common.cta.done'), onPress: onPressDone }}
    >
      <ConfirmationFieldGroup>
        <ClosingTransfer
          title={t('payment.transferMoney.success.details.title', { fromAccount: accountName, toAccount })}
          amount={accountBalance}
          currency={accountCurrency}
        />
        <ConfirmationFieldGroup.Divider />
        <ConfirmationFieldGroup.Category
          categories={[
            {
              keyTitle: t('payment.field.category'),
              value: getCategoryLabel(t, 'OwnAccountTransfer'),
            },
          ]}
        />
      </ConfirmationFieldGroup>
    </ConfirmationTemplateModal>
  );
}
