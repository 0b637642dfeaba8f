/*
 * Gathers the parts of the insurance business into the one object that describes it to the rest of
 * the bank. It holds no logic of its own.
 */
import type { Domain } from '../frame/domain.ts';
import { accidentHighlights, accidentSections, accidentTexts } from './accident/content.ts';
import { insuranceClosure, premiumsOn } from './leaving.ts';
import { lifeSections } from './life/content.ts';
import { duePolicyWork } from './lifecycle.ts';
import { insurerNotices } from './notices.ts';
import { planNameTexts } from './plans.ts';
import { resolvers } from './resolvers.ts';
import { scenarios } from './scenarios.ts';
import { seed } from './seed.ts';

/**
 * The schema is located relative to this module, whatever the working directory. Where two text
 * maps share a key, the accident text wins.
 */
export const insurance: Domain = {
  name: 'insurance',
  schema: new URL('./schema.graphql', import.meta.url),
  seed,
  resolvers,
  scenarios,
  routes: [accidentHighlights.route],
  texts: { ...planNameTexts, ...accidentTexts },
  content: { notices: insurerNotices, documentSections: [...accidentSections, ...lifeSections] },
  closure: insuranceClosure,
  dependents: premiumsOn,
  dueWork: duePolicyWork,
};
