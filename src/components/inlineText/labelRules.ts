/*
 * Builds two sets of Markdown text rules once, on import, each from a light and a bold font.
 */
import { createTextRules } from '#/designKit/markdown/createTextRules';

export const rulesLabel1White = createTextRules('Label1LightWhite', 'Label1BoldWhite');
export const rulesLabel1KivPlus = createTextRules('Label1LightKivPlus', 'Label1BoldKivPlus');
