/*
 * Defines the analytics event that AppThemeSettingsScreen tracks after a theme is stored. The
 * parameter key must stay equal to the 'theme' property passed to Tagger.track.
 */
import { SharedEvents } from '#/core/analytics/AnalyticsEvent';
import type { EventDefinition } from '#/core/analytics/EventDefinition';

const eventName = SharedEvents.SharedAppSettingSelectTheme;

export const selectThemeTagging = {
  eventName,
  trigger: 'The customer chooses a theme in the settings',
  description: 'Which theme customers want',
  firebase: { eventName, parameters: [{ key: 'theme', description: 'light, dark or system', isRequired: true }] },
} as const satisfies EventDefinition;
