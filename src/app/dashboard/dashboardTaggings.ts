/*
 * Declares the press events of the home screen for analytics. The last argument lists an event's
 * parameters: `stories_clicked` requires a slug, and the others have none.
 */
import { definePressEvent } from '#/core/analytics/definePressEvent';

export const dashboardTaggings = {
  reward_card_clicked: definePressEvent('reward_card_clicked', 'Opens the rewards or the salary from their cards', []),
  dashboard_interest_clicked: definePressEvent(
    'dashboard_interest_clicked',
    'Opens the interest rates from the home screen',
    [],
  ),
  latest_promotion_clicked: definePressEvent(
    'latest_promotion_clicked',
    'Opens all promotions from the home screen',
    [],
  ),
  stories_clicked: definePressEvent('stories_clicked', 'Opens a story from the home screen', [
    { key: 'slug', description: 'The story', isRequired: true },
  ]),
};
