/*
 * Defines the analytics event sent by the menu's test button; `satisfies` checks its shape while
 * `as const` keeps the literal types.
 */
import type { EventDefinition } from '#/core/analytics/EventDefinition';

export const developmentTaggings = {
  debug_action_clicked: {
    eventName: 'debug_click_event',
    trigger: 'Click on test button in dev menu',
    description: 'Testing event',
    adjust: { eventToken: 'd3bug1', parameters: [] },
    firebase: { eventName: 'debug_click_event', parameters: [] },
  },
} as const satisfies Record<string, EventDefinition>;
