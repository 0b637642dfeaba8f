import type { EventDefinition } from '#/core/analytics/EventDefinition';
import { config } from '#/core/config/config';

export const fundsPullTaggings = {
  funds_pull_repeat_transfer: {
    eventName: 'funds_pull_repeat_transfer_event',
    trigger: 'Click on the Repeat this transfer in Funds Pull Success Screen',
    description: 'Triggered when the user clicks the Repeat this transfer button',
    adjust: { eventToken: config.adjust.events.repeatFundsPull, parameters: [] },
  },
} satisfies Record<string, EventDefinition>;
