/*
 * Looks up a programme's texts by a key put together at run time, which is why it goes through the
 * dynamic translation.
 */
import '../errorTexts';
import './texts';
import type { CvpProgramType } from '#/core/graphql/schema.generated';
import { Journey, Squad } from '#/core/log/Logger';
import { useDynamicTranslation } from '#/core/texts/useDynamicTranslation';

const OPTIONS = { fallback: '', squad: Squad.CARDS, journey: Journey.GET_CARD, logNamespace: 'CVPSelection' };

/** Editors name the programmes, and may leave one without a text. */
export function useProgrammeText() {
  const translate = useDynamicTranslation();
  // A type that lowercases to cashback, with "name", gives cards.cvp3.selection.cashback.name;
  // params fill placeholders such as {rate}.
  return (programme: CvpProgramType, text: string, params?: Record<string, string | number>) =>
    translate(`cards.cvp3.selection.${programme.toLowerCase()}.${text}`, OPTIONS, params);
}
