import { createTextRules } from '#/designKit/markdown/createTextRules';

// What a title emphasises, usually the rate, is drawn larger.
export const newFundPromotionBannerTitleMarkdownRules = createTextRules('H4BoldBlack', 'H2BoldBlack');
export const lowBannerTitleMarkdownRules = createTextRules('Label2BoldBlack', 'Label2BoldBlack');
/** Nothing uses it yet. */
export const casaNewFundTitleMarkdownRules = createTextRules('H4BoldBlack', 'H1BoldBlack');
export const casaTimeDepositTitleMarkdownRules = createTextRules('H4BoldWhite', 'H1BoldWhite');
