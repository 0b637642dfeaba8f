/*
 * Shows an amount in a field that is not typed into, and opens a calculator drawer to change it.
 * The amount belongs to the parent: it goes down as `initialAmount` and comes back through
 * `onChangeAmount` when the drawer confirms a result.
 */
import { amountWithCurrency } from '#/components/numbers/money';
import { StaticInput, type StaticInputProps } from '#/components/staticInput/StaticInput';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { DEFAULT_CURRENCY } from './Calculator';
import { CalculatorModal } from './CalculatorModal';

type Props = Pick<StaticInputProps, 'errorMessage' | 'isDisabled' | 'testID'> & {
  /**
   * Serves as the placeholder of the field and as the title of the drawer.
   */
  label: string;
  /** 0 shows as an empty field. */
  amount?: number;
  onChangeAmount: (amount: number) => void;
  /**
   * Goes to both the field and the calculator, so that they name the same currency.
   */
  currency?: string;
  maxAmount?: number;
};

/** An amount field that opens the calculator. Dismissing that leaves the amount as it was. */
export function CalculatorInput({
  label,
  amount,
  onChangeAmount,
  currency = DEFAULT_CURRENCY,
  maxAmount,
  ...field
}: Props) {
  const drawer = useIsVisible();
  // Confirming has to close the drawer here, because its visibility is held in this component.
  const confirm = (result: number) => {
    drawer.hide();
    onChangeAmount(result);
  };
  return (
    <>
      <StaticInput
        {...field}
        placeholder={label}
        value={amount ? amountWithCurrency(amount, currency) : undefined}
        iconName="calculator"
        showDownButton={false}
        onPress={drawer.show}
      />
      <CalculatorModal
        isVisible={drawer.isVisible}
        title={label}
        onDismiss={drawer.hide}
        initialAmount={amount}
        currency={currency}
        maxAmount={maxAmount}
        onConfirm={confirm}
      />
    </>
  );
}
