/*
 * Names the analytics events of the time deposit screens and the places a customer can enter from,
 * and gives each event its definition. The definitions are built by one helper, which sends the
 * same name and parameters to Amplitude and Firebase. Tracking code looks a definition up by its
 * event and supplies the declared parameters, such as the entry point.
 */
import type { EventDefinition, ParameterDeclaration } from '#/core/analytics/EventDefinition';
import { ENTRY_POINT } from '#/core/analytics/parameters';

/**
 * The constant shares its name with the type below it, so one import serves both as a value and as
 * the union of its values.
 */
export const TimeDepositEvents = {
  TIME_DEPOSIT_HUB_SCREEN: 'time_deposit_hub_screen',
  TIME_DEPOSIT_HUB_AUTO_RENEW_SCREEN: 'time_deposit_auto_renew_screen',
  TIME_DEPOSIT_HUB_RATE_SCREEN: 'time_deposit_rate_screen',
  TIME_DEPOSIT_HUB_RATE_ADD_FUNDS_BUTTON: 'time_deposit_rate_add_funds',
  TIME_DEPOSIT_HUB_RATE_EXCHANGE_BUTTON: 'time_deposit_rate_exchange',
  TIME_DEPOSIT_HUB_RATE_NEW_FUNDS_INFO: 'time_deposit_rate_new_funds_info',
} as const;
export type TimeDepositEvents = (typeof TimeDepositEvents)[keyof typeof TimeDepositEvents];

/**
 * These strings are the values recorded for the entry point, so changing one splits its statistics
 * from those already collected.
 */
export const TimeDepositEntryPoints = {
  TIME_DEPOSIT_HUB_ENTRY_ACCOUNT_HUB_MODULE: 'account_hub_module',
  TIME_DEPOSIT_HUB_ENTRY_ACCOUNT_LIST: 'account_list',
  TIME_DEPOSIT_HUB_ENTRY_ACCOUNT_LIST_BANNER: 'account_list_banner',
  TIME_DEPOSIT_HUB_ENTRY_ACTIONS_MENU: 'actions_menu',
  TIME_DEPOSIT_HUB_ENTRY_MAIN_ACCOUNT: 'main_account',
  TIME_DEPOSIT_HUB_ENTRY_MORE_MENU_BUTTON: 'more_menu_button',
  TIME_DEPOSIT_HUB_ENTRY_OPENING_CONFIRMATION: 'opening_confirmation',
  TIME_DEPOSIT_HUB_ENTRY_PAYROLL_HUB_BUTTON: 'payroll_hub_button',
  TIME_DEPOSIT_HUB_ENTRY_TIME_DEPOSIT_DETAIL: 'time_deposit_detail',
} as const;
export type TimeDepositEntryPoints = (typeof TimeDepositEntryPoints)[keyof typeof TimeDepositEntryPoints];

/**
 * The const type parameter keeps the exact tuple that was passed, so the type of a definition
 * still shows whether it declares ENTRY_POINT or nothing.
 */
function define<const Parameters extends readonly ParameterDeclaration[]>(
  eventName: TimeDepositEvents,
  description: string,
  parameters: Parameters,
) {
  // Both destinations receive this same object, not copies, so a change made through one would
  // show in the other.
  const block = { eventName, parameters };
  return { eventName, trigger: 'press', description, amplitude: block, firebase: block } satisfies EventDefinition;
}

/**
 * The satisfies clause turns an event without a definition into a type error. It does not compare
 * the key with the first argument, so the two must be kept equal by hand.
 */
export const timeDepositTaggings = {
  [TimeDepositEvents.TIME_DEPOSIT_HUB_SCREEN]: define(
    TimeDepositEvents.TIME_DEPOSIT_HUB_SCREEN,
    'Starts to open a time deposit',
    [ENTRY_POINT],
  ),
  [TimeDepositEvents.TIME_DEPOSIT_HUB_AUTO_RENEW_SCREEN]: define(
    TimeDepositEvents.TIME_DEPOSIT_HUB_AUTO_RENEW_SCREEN,
    'Opens the renewal settings of a deposit',
    [ENTRY_POINT],
  ),
  [TimeDepositEvents.TIME_DEPOSIT_HUB_RATE_SCREEN]: define(
    TimeDepositEvents.TIME_DEPOSIT_HUB_RATE_SCREEN,
    'Opens the rates',
    [],
  ),
  [TimeDepositEvents.TIME_DEPOSIT_HUB_RATE_ADD_FUNDS_BUTTON]: define(
    TimeDepositEvents.TIME_DEPOSIT_HUB_RATE_ADD_FUNDS_BUTTON,
    'Goes from the rates to adding money',
    [],
  ),
  [TimeDepositEvents.TIME_DEPOSIT_HUB_RATE_EXCHANGE_BUTTON]: define(
    TimeDepositEvents.TIME_DEPOSIT_HUB_RATE_EXCHANGE_BUTTON,
    'Goes from the rates to an exchange',
    [],
  ),
  [TimeDepositEvents.TIME_DEPOSIT_HUB_RATE_NEW_FUNDS_INFO]: define(
    TimeDepositEvents.TIME_DEPOSIT_HUB_RATE_NEW_FUNDS_INFO,
    'Asks how new funds are counted',
    [],
  ),
} satisfies Record<TimeDepositEvents, EventDefinition>;
