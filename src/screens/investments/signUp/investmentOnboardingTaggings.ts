/*
 * Declares the analytics events for the page where the customer chooses markets, one for seeing it
 * and one for completing it.
 */
import type { EventDefinition, ParameterDeclaration } from '#/core/analytics/EventDefinition';

function define<const Parameters extends readonly ParameterDeclaration[]>(
  eventName: string,
  trigger: string,
  description: string,
  parameters: Parameters,
) {
  // Amplitude and Firebase share this one object, so a changed name or parameter reaches both.
  const block = { eventName, parameters };
  return { eventName, trigger, description, amplitude: block, firebase: block } satisfies EventDefinition;
}

export const onboardingTaggings = {
  invest_onboarding_w8ben_confirmation_screen: define(
    'invest_onboarding_w8ben_confirmation_screen',
    'view',
    'Sees the choice of markets',
    [],
  ),
  invest_onboarding_w8ben_confirmation_completed: define(
    'invest_onboarding_w8ben_confirmation_completed',
    'press',
    'Has chosen the markets',
    [{ key: 'market', description: 'HK only, or HK and US', isRequired: true }],
  ),
};
