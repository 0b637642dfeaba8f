import type { Squad } from '#/core/log/Logger';
import { Journey, Logger } from '#/core/log/Logger';
import type { TextKey } from '#/core/texts/defineTexts';

type StatusKeys = Readonly<Record<string, TextKey | undefined>>;

/** Finds a status's text key. A status without one is logged and gives the fallback. */
export function statusTable<const Fallback extends TextKey | undefined>(
  name: string,
  squad: Squad,
  fallback: Fallback,
  keys: StatusKeys,
  journey: Journey = Journey.SHARED,
) {
  return (status: string | null | undefined): TextKey | Fallback => {
    const key = status ? keys[status] : undefined;
    if (key) return key;
    Logger.warn(`Missing translation in ${name} ${status}`, {}, { squad, journey });
    return fallback;
  };
}
