/*
 * Shows an order form under a toggle between the kinds of order. The outer screen passes the
 * initial selections to the gate, which supplies the sides. The inner component keeps the chosen
 * kind and renders its form, with the toggle as the header. The sides come from above the forms,
 * so each kind is given the same ones.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { commonTabOptionConfig, TapToggle } from '#/components/toggle/TapToggle';
import type { ScreenProps } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { Spacings } from '#/designKit/theme/Spacings';
import { ExchangeGate } from '#/domain/fx/exchange/ExchangeGate';
import {
  EXCHANGE_TYPE_NAMES,
  ForeignExchangeInputExchangeType,
} from '#/domain/fx/exchange/ForeignExchangeInputExchangeType';
import type { ExchangeSidesState } from '#/domain/fx/pickers/useExchangeSides';
import type { CompletionOptions } from './completeFlow';
import { exchangeForms } from './exchangeForms';
import { OneTimeForm } from './OneTimeForm';

export function ForeignExchangeInputsScreen({ route }: ScreenProps<'ForeignExchangeInputs'>) {
  // The screen may be opened without parameters; the gate then gets no initial selection.
  const { initSellSelection, initBuySelection, ...options } = route.params ?? {};
  return (
    <ExchangeGate sell={initSellSelection} buy={initBuySelection}>
      {(sides) => <ForeignExchangeInputsScreenComponent sides={sides} {...options} />}
    </ExchangeGate>
  );
}

type Props = CompletionOptions & { sides: ExchangeSidesState; exchangeType?: ForeignExchangeInputExchangeType };

function ForeignExchangeInputsScreenComponent({
  sides,
  exchangeType = ForeignExchangeInputExchangeType.ONE_TIME,
  ...completion
}: Props) {
  const t = useTranslation();
  // `exchangeType` sets the first choice only, and a later change of it does not move the toggle.
  // The name is stored because it is also the toggle's key.
  const [chosen, setChosen] = useState(EXCHANGE_TYPE_NAMES[exchangeType]);
  // Another kind means another component, so React mounts it afresh and what the previous form
  // held in its own state is gone.
  const Form = exchangeForms.find(({ type }) => EXCHANGE_TYPE_NAMES[type] === chosen)?.Form ?? OneTimeForm;
  const options = exchangeForms.map(({ type, label }) => ({
    ...commonTabOptionConfig,
    key: EXCHANGE_TYPE_NAMES[type],
    label: t(label),
  }));

  return (
    <Form
      sides={sides}
      completion={completion}
      header={
        <TapToggle optionContentStyle={styles.option} options={options} selectedKey={chosen} onPressTap={setChosen} />
      }
    />
  );
}

const styles = StyleSheet.create({ option: { paddingHorizontal: Spacings.SM } });
