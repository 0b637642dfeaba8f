import type { Wording } from '../DomainContent.ts';

interface Highlight {
  readonly id: string;
  readonly slug: string;
  readonly title: Wording;
  readonly description?: Wording;
  /** Markdown. */
  readonly longDescription?: Wording;
  readonly iconName?: string;
  /** A name of the app's Discover gradients. */
  readonly gradient?: string;
  readonly cardType?: 'featureCard' | 'highlightCard';
  readonly picture?: `/${string}`;
  readonly primaryCtaUrl?: string;
  readonly primaryCtaText?: Wording;
  readonly primaryCtaIcon?: string;
  readonly secondaryCtaUrl?: string;
  readonly secondaryCtaText?: Wording;
  readonly secondaryCtaIcon?: string;
}

export const HIGHLIGHTS: readonly Highlight[] = [];
