import { createTextRules } from '#/designKit/markdown/createTextRules';

/** Draws the text of a campaign page as one block. */
export const markdownRules = createTextRules('BodyLightGrey700', 'Label1BoldGrey700');
