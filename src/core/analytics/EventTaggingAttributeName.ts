/** The names of event parameters that several features use. */
export const EventTaggingAttributeName = {
  EntryPoint: 'entry_point',
  ErrorReason: 'error_reason',
  Flow: 'flow',
  IsSuccessful: 'is_successful',
  KivPlusPlan: 'kiv_plus_plan',
  Source: 'source',
} as const;
