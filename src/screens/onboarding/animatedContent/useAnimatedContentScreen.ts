/*
 * Picks the texts, icons and lines for the page that announces the remaining questions. The
 * presets are built once, when the module loads, from shared parts, so the function only selects
 * one and calls no React hook.
 */
import './texts';
import type { ImageType } from '#/assets/images/imageTable';
import { IdDocumentType, OnboardingJourneyType } from '#/core/graphql/schema.generated';
import type { TextKey } from '#/core/texts/defineTexts';
import type { OnboardingPosition } from '#/domain/onboarding/onboardingSlice';

/**
 * Without info the line has nothing to open and is shown as plain text.
 */
type Line = { iconName: string; text: TextKey; info?: TextKey };
export type AnimatedContent = {
  eyebrow: TextKey;
  title: TextKey;
  icon: ImageType;
  background: ImageType;
  lines: readonly Line[];
};

/**
 * The const assertion keeps the literal types; widened to string, these values would fail the
 * check against AnimatedContent below.
 */
const OPENING = {
  eyebrow: 'onboarding.fewMoreSteps.eyebrow',
  title: 'onboarding.fewMoreSteps.title',
  icon: 'success',
  background: 'onboardingBackground',
} as const;

const PERSONAL: Line[] = [
  { iconName: 'creditCard', text: 'onboarding.fewMoreSteps.card' },
  { iconName: 'home', text: 'onboarding.fewMoreSteps.address' },
  { iconName: 'language', text: 'onboarding.fewMoreSteps.tax', info: 'onboarding.fewMoreSteps.tax.why' },
];
const WORK: Line = {
  iconName: 'salary',
  text: 'onboarding.fewMoreSteps.work',
  info: 'onboarding.fewMoreSteps.work.why',
};

/**
 * The later title overrides the one spread from OPENING, so the order matters. The default and
 * loan lists have four lines, the Cnid list five.
 */
const PRESETS = {
  HkidDefault: { ...OPENING, lines: [...PERSONAL, WORK] },
  HkidLoan: {
    ...OPENING,
    title: 'onboarding.fewMoreSteps.loanTitle',
    lines: [
      ...PERSONAL,
      { ...WORK, text: 'onboarding.fewMoreSteps.income', info: 'onboarding.fewMoreSteps.income.why' },
    ],
  },
  CnidDefault: {
    ...OPENING,
    lines: [
      ...PERSONAL,
      WORK,
      { iconName: 'location', text: 'onboarding.fewMoreSteps.location', info: 'onboarding.fewMoreSteps.location.why' },
    ],
  },
} satisfies Record<string, AnimatedContent>;

type Journey = Pick<OnboardingPosition, 'journeyType' | 'idDocumentType'>;

export function useAnimatedContentScreen({ journeyType, idDocumentType }: Journey): AnimatedContent {
  // The document is checked first, so a Cnid applicant on a loan journey still gets CnidDefault
  // with its location line.
  if (idDocumentType === IdDocumentType.Cnid) return PRESETS.CnidDefault;
  return journeyType === OnboardingJourneyType.Loan ? PRESETS.HkidLoan : PRESETS.HkidDefault;
}
