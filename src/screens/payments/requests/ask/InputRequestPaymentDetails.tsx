import '#/domain/payments/texts';
import { Keyboard } from 'react-native';
import { HeadlineAmountInput } from '#/components/amount/HeadlineAmountInput';
import { StepTemplate } from '#/components/flowController/StepTemplate';
import { KeyValueMenuModal } from '#/components/keyValueMenu/KeyValueMenuModal';
import { amountWithCurrency } from '#/components/numbers/money';
import { ToggleItem } from '#/components/toggle/ToggleItem';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { Button } from '#/designKit/button/Button';
import { Card } from '#/designKit/card/Card';
import { FieldGroup } from '#/designKit/inputFrame/FieldGroup';
import { useIsVisible, type Visibility } from '#/designKit/popupAlert/useIsVisible';
import { TextInput } from '#/designKit/textInput/TextInput';
import { setData } from '#/domain/payments/transfers/paymentsSlice';
import {
  FPS_PAYMENT_MAX_DESCRIPTION_LENGTH,
  getDescriptionError,
} from '#/domain/payments/transfers/usePaymentDescriptionTextErrors';
import { CustomizeRequests } from './CustomizeRequests';
import { getRequestKeyValues } from './requestees';
import { SelectedTabs } from './SelectedTabs';
import { SpokenShares } from './SpokenShares';
import { getSplitError, splitRequest } from './splitRequest';

type Props = { requestLimit: number; confirmation: Visibility; isSending: boolean; onSend: () => void };

export function InputRequestPaymentDetails({ requestLimit, confirmation, isSending, onSend }: Props) {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  const data = useTypedSelector((state) => state.payments.requestPayment.data);
  const drawer = useIsVisible();
  const { currency, totalAmount, includeMyShare, description } = data;
  const split = splitRequest(data);
  const splitError = totalAmount > 0 ? getSplitError(split, requestLimit) : undefined;
  const descriptionError = getDescriptionError(t, true, { paymentIsInternal: true, description });
  const money = (amount: number) => amountWithCurrency(amount, currency);

  function review() {
    Keyboard.dismiss();
    confirmation.show();
  }

  return (
    <StepTemplate
      primaryBtn={{
        label: t('payment.request.review'),
        isDisabled: totalAmount <= 0 || Boolean(splitError || descriptionError),
        onPress: review,
      }}
    >
      <SelectedTabs requestees={split.requestees} currency={currency} centerAlignList />
      <HeadlineAmountInput
        label={t('payment.request.amount')}
        currency={currency}
        value={totalAmount || undefined}
        onChange={(amount = 0) => dispatch(setData('totalAmount', amount))}
        errorMessage={splitError && t(`payment.request.error.${splitError}`, { limit: money(requestLimit) })}
      />
      {!drawer.isVisible && <SpokenShares data={data} split={split} />}
      <Card disableShadow px="M">
        <ToggleItem
          title={t('payment.request.multiple.includeYourShare')}
          subtitle={money(split.myShare)}
          value={includeMyShare}
          onToggle={() => dispatch(setData('includeMyShare', !includeMyShare))}
        />
      </Card>
      <Button
        type="secondary"
        label={t('payment.request.multiple.customize')}
        isDisabled={totalAmount <= 0}
        onPress={drawer.show}
      />
      <FieldGroup>
        <TextInput
          title={t('payment.request.description')}
          value={description}
          onChangeText={(text) => dispatch(setData('description', text))}
          errorMessage={descriptionError}
          maxLength={FPS_PAYMENT_MAX_DESCRIPTION_LENGTH}
          returnKeyType="done"
        />
      </FieldGroup>
      <CustomizeRequests drawer={drawer} data={data} split={split} />
      <KeyValueMenuModal
        cancelLabel={t('common.cta.cancel')}
        isVisible={confirmation.isVisible}
        isLoading={isSending}
        onClose={confirmation.hide}
        menuTitle={t('payment.request.confirm.title')}
        keyValues={getRequestKeyValues(t, { ...data, requestees: split.requestees })}
        primaryButton={{ label: t('payment.request.confirm.send'), isLoading: isSending, onPress: onSend }}
      />
    </StepTemplate>
  );
}
