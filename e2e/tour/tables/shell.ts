/*
 * Visits the menus, the error alert and the dashboard drawer, which is opened through a test id
 * instead of a text key.
 */
import type { Tour } from '../Tour.ts';

export const tour: Tour = [
  { route: 'ActionsMenu', isFlagged: true },
  { route: 'MoreMenuScreen', isFlagged: true },
  {
    route: 'ErrorAlert',
    params: {
      errorCode: 'ERR_UNKNOWN',
      errorMessage: { titleTS: 'app.screen.renderFailed.title', descriptionTS: 'app.screen.loadFailed' },
    },
  },
  { route: 'Dashboard', name: 'drawer', steps: [{ press: { testID: 'lbl_profile' } }] },
];
