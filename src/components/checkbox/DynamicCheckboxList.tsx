/*
 * Shows numbered statements as cards to tick and tells the parent whether all of them are ticked.
 * The ticks live here; the parent hears only a yes or no, and only after a tick changes, so it
 * must start from its own "not yet".
 */
import { useState } from 'react';
import { useDynamicTranslation } from '#/core/texts/useDynamicTranslation';
import { StatementCard } from './StatementCard';

export const CheckboxRules = { maxStatements: 10 } as const;

type Props = { checkboxKey: string; setIsAllChecked: (isAllChecked: boolean) => void };

/** The statements are the texts numbered from 1 under `checkboxKey`. Without any, nothing is ever all ticked. */
export function DynamicCheckboxList({ checkboxKey, setIsAllChecked }: Props) {
  const translate = useDynamicTranslation();
  const [ticked, setTicked] = useState<Record<string, boolean>>({});
  // Numbers without a text are skipped, so texts 1 and 3 give two statements.
  const statements = Array.from({ length: CheckboxRules.maxStatements }, (_, index) => `${checkboxKey}.${index + 1}`)
    .map((key) => ({ key, text: translate(key, { fallback: '', skipLog: true }).trim() }))
    .filter(({ text }) => text);

  // Checks `next` because `ticked` still holds the old values until the next render.
  function tick(key: string, isTicked: boolean) {
    const next = { ...ticked, [key]: isTicked };
    setTicked(next);
    setIsAllChecked(statements.every((statement) => next[statement.key]));
  }

  return statements.map(({ key, text }) => (
    <StatementCard key={key} text={text} checked={ticked[key] ?? false} onChange={(isTicked) => tick(key, isTicked)} />
  ));
}
