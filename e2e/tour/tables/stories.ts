/*
 * Visits the story list plainly, then with one story in focus.
 */
import type { Tour } from '../Tour.ts';

export const tour: Tour = [
  { route: 'KivStoryListScreen' },
  { route: 'KivStoryListScreen', name: 'a new customer', customer: 'ben', params: { focusStorySlug: 'GET_CREDIT' } },
];
