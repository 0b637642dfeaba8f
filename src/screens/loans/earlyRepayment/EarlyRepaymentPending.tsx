import './texts';
import { ConfirmationFieldGroup } from '#/components/confirmationFieldGroup/ConfirmationFieldGroup';
import type { CurrencyCode } from '#/core/graphql/schema.generated';
import type { TextKey } from '#/core/texts/defineTexts';
import { formatMessage } from '#/core/texts/formatMessage';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { ConfirmationTemplate } from '#/designKit/confirmationTemplate/ConfirmationTemplate';

/** What differs between the kinds of loan. */
export type PendingLook = { title: TextKey; closedSuffix: TextKey; feeTitle: TextKey; category?: string };

type Props = {
  look: PendingLook;
  name: string;
  remainingAmount: number;
  feeAmount: number;
  transactionCurrency: CurrencyCode;
  repaidDate: string;
  isClosed: boolean;
  onDonePress: () => void;
};

const LOAN_ICON = { iconName: 'cashLoan', backgroundColor: Colors.Accounts.borrow } as const;

export function EarlyRepaymentPending({
  look,
  name,
  remainingAmount,
  feeAmount,
  transactionCurrency,
  repaidDate,
  isClosed,
  onDonePress,
}: Props) {
  const t = useTranslation();
  const { category } = look;
  const row = { currency: transactionCurrency, date: repaidDate };

  return (
    <ConfirmationTemplate
      headerDisplay={
        isClosed
          ? { iconName: 'tick', title: t('lending.earlyRepayment.closed.title') }
          : { iconName: 'timer', title: t(look.title) }
      }
      extraTopPadding={48}
      isFooterBlurred={false}
      primaryBtn={{ label: t('common.cta.done'), onPress: onDonePress }}
    >
      <ConfirmationFieldGroup>
        <ConfirmationFieldGroup.TransactionDetails
          {...row}
          {...(category ? { category, isPending: !isClosed } : { icon: LOAN_ICON })}
          title={formatMessage(`{name} ${t(look.closedSuffix)}`, { name })}
          amount={-remainingAmount}
        />
        <ConfirmationFieldGroup.Divider />
        <ConfirmationFieldGroup.TransactionDetails
          {...row}
          category="FeesCharges"
          title={t(look.feeTitle)}
          amount={-feeAmount || 0}
        />
      </ConfirmationFieldGroup>
    </ConfirmationTemplate>
  );
}
