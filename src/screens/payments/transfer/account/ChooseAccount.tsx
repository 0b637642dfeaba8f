/*
 * Shows the step where the customer picks the currency and the account to pay from. The options,
 * the selection and its handler come from one hook and are handed to the list as they are, while
 * the currency toggle works on the payment state by itself. The next step is reached by a
 * dispatched transition and not by direct navigation.
 */
import './texts';
import { StepTemplate } from '#/components/flowController/StepTemplate';
import { useTypedDispatch } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { Card } from '#/designKit/card/Card';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { isCreditAccount } from '#/domain/payments/transfers/account/sourceAccounts';
import { moveToNextStep } from '#/domain/payments/transfers/moveToNextStep';
import { TransitionTypes } from '#/domain/payments/transfers/paymentFlow';
import { PayeeCard } from '../details/PayeeCard';
import type { PaymentStepProps } from '../flow/PaymentStepProps';
import { CreditAccountNotes } from './CreditAccountNotes';
import { CurrencyChoice } from './CurrencyChoice';
import { SourceAccountList } from './SourceAccountList';
import { useAccountOptions } from './useAccountOptions';

export function ChooseAccount({ accounts, banks }: PaymentStepProps) {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  const list = useAccountOptions(accounts);
  // Undefined when the customer has no credit account among the options, and then no notes appear.
  // Otherwise the notes follow the row: a disabled credit row brings the note that it cannot be
  // used, an enabled one brings the costs.
  const credit = list.options.find(({ account }) => isCreditAccount(account));

  return (
    <StepTemplate
      primaryBtn={{
        label: t('common.cta.next'),
        isDisabled: !list.selected,
        // The button stays disabled until an account is selected, so this transition is not sent
        // without one.
        onPress: () => dispatch(moveToNextStep(TransitionTypes.OK)),
      }}
    >
      <PayeeCard banks={banks} />
      <Text type="H3MediumBlack" role="heading" mt="S">
        {t('payment.account.payFrom')}
      </Text>
      <CurrencyChoice accounts={accounts} />
      <Card disableShadow>
        <SourceAccountList {...list} sidePadding={Spacings.M} />
      </Card>
      {credit && <CreditAccountNotes isEligible={!credit.isDisabled} />}
    </StepTemplate>
  );
}
