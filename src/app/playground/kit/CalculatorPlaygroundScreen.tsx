/*
 * Tries the calculator in three forms, as an input field, a drawer and an inline pad, all around
 * one shared amount. Whichever form reports a result writes it to that state, and the others then
 * receive it, except the drawer, which is given no starting amount.
 */
import { useState } from 'react';
import { Calculator } from '#/components/calculator/Calculator';
import { CalculatorInput } from '#/components/calculator/CalculatorInput';
import { CalculatorModal } from '#/components/calculator/CalculatorModal';
import { amountWithCurrency } from '#/components/numbers/money';
import { SettingsPage } from '#/components/settingsList/SettingsPage';
import { Button } from '#/designKit/button/Button';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { Text } from '#/designKit/text/Text';

const MAX_AMOUNT = 50_000;

/**
 * The inline calculator is keyed by the amount, so a new result mounts it afresh with that
 * starting value. Confirming an unchanged amount keeps the same instance.
 */
export function CalculatorPlaygroundScreen() {
  const drawer = useIsVisible();
  const [amount, setAmount] = useState(1234.5);

  function confirm(result: number) {
    drawer.hide();
    setAmount(result);
  }

  return (
    <SettingsPage title="Calculator Playground">
      <CalculatorInput label="Amount" amount={amount} onChangeAmount={setAmount} maxAmount={MAX_AMOUNT} />
      <Button type="secondary" label="Open as a drawer, in yen" onPress={drawer.show} />
      <CalculatorModal
        isVisible={drawer.isVisible}
        title="No decimals"
        onDismiss={drawer.hide}
        currency="JPY"
        onConfirm={confirm}
      />
      <Text type="Label1MediumBlack" textAlign="center">{`Last result: ${amountWithCurrency(amount, 'HKD')}`}</Text>
      <Calculator key={amount} initialAmount={amount} maxAmount={MAX_AMOUNT} onConfirm={setAmount} />
    </SettingsPage>
  );
}
