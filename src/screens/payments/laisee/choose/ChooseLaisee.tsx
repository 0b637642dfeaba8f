/*
 * Lets the payer choose one laisee or a pair, a cover and a greeting, then moves on to
 * confirmation. The choices live in the payment data of the store: each control dispatches a
 * change, and the new data comes back through the payment form. Amount and greeting are checked on
 * each render, and the results decide the error text and the main button. If the amount check
 * brings a button of its own, that one replaces the review button.
 */
import '../texts';
import { useId } from 'react';
import { Keyboard, StyleSheet } from 'react-native';
import { StepTemplate } from '#/components/flowController/StepTemplate';
import { amountWithCurrency } from '#/components/numbers/money';
import { commonTabOptionConfig, TapToggle } from '#/components/toggle/TapToggle';
import { useTypedDispatch } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { Button } from '#/designKit/button/Button';
import { SidewaysScrollView } from '#/designKit/sidewaysScroll/SidewaysScrollView';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { LaiseeNumber, LaiseeNumberTranslationString } from '#/domain/payments/laisee/laiseeCovers';
import { setData, setIsConfirming } from '#/domain/payments/transfers/paymentsSlice';
import { isKivPayee } from '#/domain/payments/transfers/rail/railGates';
import { getAmountToSend } from '#/domain/payments/transfers/submission/paymentOrder';
import { usePaymentDescriptionTextErrors } from '#/domain/payments/transfers/usePaymentDescriptionTextErrors';
import { usePaymentForm } from '../../transfer/details/usePaymentForm';
import type { PaymentStepProps } from '../../transfer/flow/PaymentStepProps';
import { MAX_GREETING_LENGTH, NEW_LAISEE } from '../laiseeRules';
import { CoverCarousel } from './CoverCarousel';
import { TextInputWithDashbox } from './TextInputWithDashbox';

/**
 * Each name completes a text key further down, so a new one needs a matching
 * payment.sendLaisee.suggestion text.
 */
const SUGGESTIONS = ['fortune', 'health', 'wishes', 'birthday'] as const;
/** Of the large type, no more fits on the narrowest cover. */
const SHORT_GREETING = 7;

export function ChooseLaisee({ accounts, limits }: PaymentStepProps) {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  const { data, amountCheck, isValid } = usePaymentForm({ accounts, limits });
  const { getDescriptionError } = usePaymentDescriptionTextErrors(true);
  // While the payment has no laisee yet, the default is only shown; rendering it dispatches
  // nothing.
  const { laisee = NEW_LAISEE } = data;
  const { message, isPair } = laisee;
  // Spreads the laisee of this render first, so that changing one field keeps the others. The
  // first change therefore also writes the remaining defaults.
  const change = (changes: Partial<typeof laisee>) => dispatch(setData('laisee', { ...laisee, ...changes }));
  // The check is told whether the payee is with Kiv, so it has to be made again when the payee
  // changes and not just when the greeting does.
  const messageError = getDescriptionError({ paymentIsInternal: isKivPayee(data), description: message });
  const errorId = useId();
  // There is room for one message, and the amount's comes first. The greeting's own error still
  // marks the input and disables the review button while the amount's message is shown.
  const error = amountCheck.errorMessage ?? messageError;

  // Sends no payment: it puts the keyboard away and marks the payment as being confirmed.
  function review() {
    Keyboard.dismiss();
    dispatch(setIsConfirming(true));
  }

  // The amount comes from getAmountToSend, so the button does not work out a figure of its own.
  const label = t('payment.sendLaisee.review', { amount: amountWithCurrency(getAmountToSend(data), data.currency) });
  // The toggle works with LaiseeNumber keys while the laisee stores a boolean. The two are
  // translated in both directions below: PAIR stands for isPair true, and any other key sets it to
  // false.
  const numbers = Object.values(LaiseeNumber).map((key) => ({
    ...commonTabOptionConfig,
    key,
    label: t(LaiseeNumberTranslationString[key]),
  }));

  return (
    <StepTemplate
      topContent={
        error && (
          <Text id={errorId} type="Label2MediumNegative" role="alert" textAlign="center" mx="L" mt="S">
            {error}
          </Text>
        )
      }
      primaryBtn={
        amountCheck.primaryButton ?? { label, isDisabled: !isValid || Boolean(messageError), onPress: review }
      }
    >
      <TapToggle
        options={numbers}
        selectedKey={isPair ? LaiseeNumber.PAIR : LaiseeNumber.ONE}
        onPressTap={(key) => change({ isPair: key === LaiseeNumber.PAIR })}
      />
      <CoverCarousel coverId={laisee.coverId} isPair={isPair} onChange={(coverId) => change({ coverId })}>
        <TextInputWithDashbox
          aria-label={t('payment.sendLaisee.greeting')}
          aria-describedby={messageError && errorId}
          placeholder={t('payment.sendLaisee.greeting')}
          value={message}
          onChangeText={(text) => change({ message: text })}
          maxLength={MAX_GREETING_LENGTH}
          hasError={Boolean(messageError)}
          isTextSmall={message === '' || message.length > SHORT_GREETING}
          returnKeyType="done"
        />
      </CoverCarousel>
      <SidewaysScrollView
        keyboardShouldPersistTaps="handled"
        style={styles.suggestions}
        contentContainerStyle={styles.row}
      >
        {SUGGESTIONS.map((name) => {
          // A press replaces the whole greeting with the text in the current language; it does not
          // append to what was typed.
          const suggestion = t(`payment.sendLaisee.suggestion.${name}`);
          return (
            <Button
              key={name}
              type="secondary"
              size="SM"
              label={suggestion}
              onPress={() => change({ message: suggestion })}
            />
          );
        })}
      </SidewaysScrollView>
      <Text type="Label2LightGrey700" textAlign="center">
        {t('payment.sendLaisee.count', { count: String(message.length), max: String(MAX_GREETING_LENGTH) })}
      </Text>
    </StepTemplate>
  );
}

/**
 * The negative margin lets the row scroll out to the sides, and the equal padding inside brings
 * the first button back in line with the content above.
 */
const styles = StyleSheet.create({
  suggestions: { marginHorizontal: -Spacings.L },
  row: { gap: Spacings.S, paddingHorizontal: Spacings.L },
});
