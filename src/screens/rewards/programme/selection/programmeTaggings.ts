/*
 * Defines the press event for confirming a programme, with the programme as a required parameter.
 */
import { definePressEvent } from '#/core/analytics/definePressEvent';

export const programmeTaggings = {
  confirmed: definePressEvent('cards_reward_programme_confirm', 'Confirms what the card is to earn', [
    { key: 'programme', description: 'Cashback or miles', isRequired: true },
  ]),
} as const;
