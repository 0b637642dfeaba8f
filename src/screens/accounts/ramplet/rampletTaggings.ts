import type { EventDefinition, ParameterDeclaration } from '#/core/analytics/EventDefinition';
import { ENTRY_POINT } from '#/core/analytics/parameters';

export const RampletEvents = {
  RAMPLET_ACCOUNT_SCREEN: 'ramplet_account_screen',
  RAMPLET_CONFIRM_SCREEN: 'ramplet_confirm_screen',
  RAMPLET_HOMEPAGE_HALF_BANNER: 'ramplet_homepage_half_banner',
  RAMPLET_SIGN_UP_SCREEN: 'ramplet_sign_up_screen',
} as const;
export type RampletEvents = (typeof RampletEvents)[keyof typeof RampletEvents];

export const RampletEntryPoints = {
  RAMPLET_ACCOUNT_HUB_MODULE: 'account_hub_module',
  RAMPLET_DASHBOARD_SCREEN_ACCOUNT_DETAIL_PLACE_ANOTHER_BUTTON: 'dashboard_place_another_button',
  RAMPLET_DASHBOARD_SCREEN_RAMPLET_ACCOUNT: 'dashboard_ramplet_account',
  RAMPLET_MORE_MENU_RAMPLET_BTN: 'more_menu_button',
  RAMPLET_REGISTER_VIEW_RAMPLET_ACCOUNT_BTN: 'register_view_account_button',
} as const;

const OFFER = [
  { key: 'rewardType', description: 'Cash or miles', isRequired: true },
  { key: 'denomination', description: 'The currency of the offer', isRequired: false },
] as const;

function define(
  eventName: RampletEvents,
  description: string,
  parameters: readonly ParameterDeclaration[] = [ENTRY_POINT],
) {
  const block = { eventName, parameters };
  return { eventName, trigger: 'press', description, amplitude: block, firebase: block } satisfies EventDefinition;
}

export const rampletTaggings = {
  [RampletEvents.RAMPLET_ACCOUNT_SCREEN]: define(RampletEvents.RAMPLET_ACCOUNT_SCREEN, 'Opens an enrolment'),
  [RampletEvents.RAMPLET_CONFIRM_SCREEN]: define(RampletEvents.RAMPLET_CONFIRM_SCREEN, 'Reviews an enrolment', OFFER),
  [RampletEvents.RAMPLET_HOMEPAGE_HALF_BANNER]: define(
    RampletEvents.RAMPLET_HOMEPAGE_HALF_BANNER,
    'Presses the banner on the home screen',
    OFFER,
  ),
  [RampletEvents.RAMPLET_SIGN_UP_SCREEN]: define(RampletEvents.RAMPLET_SIGN_UP_SCREEN, 'Opens the new-funds offer'),
} satisfies Record<RampletEvents, EventDefinition>;
