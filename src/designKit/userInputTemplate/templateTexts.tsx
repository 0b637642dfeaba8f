/*
 * Provides ready-made centred texts for template pages. The subtitles carry the heading role and
 * the descriptions do not.
 */
import type { PropsWithChildren } from 'react';
import { Text } from '#/designKit/text/Text';

/** Nothing uses it yet. */
export function OnboardingSubtitle({ children }: PropsWithChildren) {
  return (
    <Text type="H3MediumBlack" role="heading" textAlign="center" my="S">
      {children}
    </Text>
  );
}

/**
 * Has no margins, so the parent must supply the spacing.
 */
export function OnboardingDescription({ children }: PropsWithChildren) {
  return (
    <Text type="BodyLightGrey700" textAlign="center">
      {children}
    </Text>
  );
}

export function OffboardingSubtitle({ children }: PropsWithChildren) {
  return (
    <Text type="H3MediumBlack" role="heading" textAlign="center" mt="S" mb="M" mx="L">
      {children}
    </Text>
  );
}

/**
 * Brings its own side margins, unlike the onboarding description, and uses the smaller Label1
 * size.
 */
export function OffboardingDescription({ children }: PropsWithChildren) {
  return (
    <Text type="Label1LightGrey700" textAlign="center" mx="L">
      {children}
    </Text>
  );
}
