/*
 * Binds each limit category to the shared edit screen and maps the results to route names. The
 * same components serve twice: as plain routes without params, and inside a modal route whose
 * params name the screen to show. The feature loads the exported map on demand, and its keys
 * mirror the routes declared there.
 */
import type { ComponentType } from 'react';
import { TransactionLimitCategory } from '#/core/graphql/schema.generated';
import type { ScreenProps } from '#/core/navigation/routes';
import type { LimitScreenProps } from './edit/SetTransactionLimitScreen';
import { SetTransactionLimitScreen } from './edit/SetTransactionLimitScreen';
import { SetTransferLimitsScreen } from './edit/SetTransferLimitsScreen';
import type { LimitModalScreenName } from './feature';
import { SettingsLimitsScreen } from './overview/SettingsLimitsScreen';

/**
 * The category follows the spread in this component and its siblings, so props cannot replace it.
 */
const SetLocalTransferLimitScreen = (props: LimitScreenProps) => (
  <SetTransactionLimitScreen {...props} category={TransactionLimitCategory.LocalTransfer} />
);
const SetDailyTransferLimitScreen = (props: LimitScreenProps) => (
  <SetTransactionLimitScreen {...props} category={TransactionLimitCategory.NonRegisteredPayee} />
);
const SetOverseasTransferLimitScreen = (props: LimitScreenProps) => (
  <SetTransactionLimitScreen {...props} category={TransactionLimitCategory.OverseasTransfer} />
);
const SetATMCashWithdrawalScreen = (props: LimitScreenProps) => (
  <SetTransactionLimitScreen {...props} category={TransactionLimitCategory.Atm} />
);
const SetOverseasATMCashWithdrawalScreen = (props: LimitScreenProps) => (
  <SetTransactionLimitScreen {...props} category={TransactionLimitCategory.AtmOverseas} />
);
const SetMerchantPurchaseLimitScreen = (props: LimitScreenProps) => (
  <SetTransactionLimitScreen {...props} category={TransactionLimitCategory.PosEcomDebit} />
);
const SetCNPLimitScreen = (props: LimitScreenProps) => (
  <SetTransactionLimitScreen {...props} category={TransactionLimitCategory.PosEcomDebitNonRecurringCardNotPresent} />
);

/**
 * Being partial, the table compiles even when a name has no entry, so a new modal name must be
 * added here by hand.
 */
const MODAL_SCREENS: Partial<Record<LimitModalScreenName, ComponentType<LimitScreenProps>>> = {
  SetDailyTransferLimit: SetDailyTransferLimitScreen,
  SetLocalTransferLimit: SetLocalTransferLimitScreen,
  SetATMLimit: SetATMCashWithdrawalScreen,
  SetMerchantPurchaseLimit: SetMerchantPurchaseLimitScreen,
  SetOverseasATMLimit: SetOverseasATMCashWithdrawalScreen,
  SetOverseasTransferLimit: SetOverseasTransferLimitScreen,
  SetTransferLimits: SetTransferLimitsScreen,
};

/**
 * Picks the component by the name in the params and passes the inner params on as props, which is
 * how the payment's amount and the closing callbacks reach the edit screen.
 */
function SetTransactionLimitModalScreen({ route }: ScreenProps<'SetTransactionLimitModal'>) {
  const Screen = MODAL_SCREENS[route.params.screen];
  // The inner params may be left out, as spreading undefined adds nothing. A name without an entry
  // renders an empty screen. isModal comes last and so holds whatever the params contain.
  return Screen ? <Screen {...route.params.params} isModal /> : null;
}

export const screens = {
  SettingsLimits: SettingsLimitsScreen,
  // The wrappers take no props, so what the navigator passes does not leak into the edit screen.
  // They are created once with the module; made anew on each render, they would be new component
  // types and lose their state.
  SetLocalTransferLimit: () => <SetLocalTransferLimitScreen />,
  SetDailyTransferLimit: () => <SetDailyTransferLimitScreen />,
  SetOverseasTransferLimit: () => <SetOverseasTransferLimitScreen />,
  SetATMLimit: () => <SetATMCashWithdrawalScreen />,
  SetOverseasATMLimit: () => <SetOverseasATMCashWithdrawalScreen />,
  SetMerchantPurchaseLimit: () => <SetMerchantPurchaseLimitScreen />,
  SetCNPLimit: () => <SetCNPLimitScreen />,
  // Differs from the plain route only by isModal, and takes no payment params.
  SetLocalTransferLimitModal: () => <SetLocalTransferLimitScreen isModal />,
  SetTransactionLimitModal: SetTransactionLimitModalScreen,
};
