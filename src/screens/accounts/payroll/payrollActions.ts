/*
 * Maps the payroll hub's buttons and offer rows to the places they open. Components pass only a
 * key, and the navigation is decided here. A row press goes through onActionModuleButtonPress,
 * which tracks where needed and then calls onExploreButtonPress to navigate.
 */
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { openCredit } from '#/domain/credit/navigation/openCredit';
import { navigateToTimeDepositOpening } from '../timeDeposits/navigateToTimeDepositOpening';
import { TimeDepositEntryPoints } from '../timeDeposits/timeDepositTaggings';
import { trackTimeDepositEntry } from '../timeDeposits/trackTimeDepositEntry';

/** Each is also its button's icon. */
export const ActionButtonKey = {
  creditCard: 'creditCard',
  bankTransfer: 'bankTransfer',
  feesCharges: 'feesCharges',
} as const;
/**
 * Taken from the names, which works because each name equals its value.
 */
export type ActionButtonKey = keyof typeof ActionButtonKey;

export const ActionModuleKey = { Ramplet: 'ramplet', TimeDeposit: 'time.deposit', Investment: 'investment' } as const;
/**
 * Taken from the values, since they differ from the names. They are also part of the text ids, so
 * changing one means changing its texts.
 */
export type ActionModuleKey = (typeof ActionModuleKey)[keyof typeof ActionModuleKey];

/**
 * `satisfies` makes a key without an action a type error.
 */
const BUTTON_ACTIONS = {
  creditCard: openCredit,
  bankTransfer: () => NavigationService.navigateWithParams(Routes.TransferActionScreen),
  feesCharges: () => NavigationService.navigateWithParams(Routes.BillPaymentActionScreen),
} satisfies Record<ActionButtonKey, () => unknown>;

export const onActionButtonPress = (key: ActionButtonKey) => BUTTON_ACTIONS[key]();

/**
 * The denomination matters to the time deposit alone; the other targets ignore it.
 */
export function onExploreButtonPress(key: ActionModuleKey, denomination?: string) {
  if (key === ActionModuleKey.Ramplet)
    NavigationService.navigateWithParams(Routes.CasaNewFundStack, { screen: 'CasaNewFundDetail', params: {} });
  if (key === ActionModuleKey.TimeDeposit) navigateToTimeDepositOpening({ denomination });
  if (key === ActionModuleKey.Investment)
    NavigationService.navigateWithParams(Routes.InvestmentsStack, { screen: 'InvestmentsHub' });
}

export function onActionModuleButtonPress(key: ActionModuleKey, denomination?: string) {
  if (key === ActionModuleKey.TimeDeposit)
    trackTimeDepositEntry(TimeDepositEntryPoints.TIME_DEPOSIT_HUB_ENTRY_PAYROLL_HUB_BUTTON);
  onExploreButtonPress(key, denomination);
}
