import type { EventDefinition } from './EventDefinition';

const eventName = 'app_switch_stack';

export const switchRouteTagging = {
  eventName,
  trigger: 'The app shows another top-level stack',
  description: 'Where the customer is: welcome, login, sign-up, logged in and so on',
  firebase: { eventName, parameters: [{ key: 'stack', description: 'The stack now shown', isRequired: true }] },
} as const satisfies EventDefinition;
