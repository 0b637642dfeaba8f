import { Journey, Logger, Squad } from '#/core/log/Logger';
import { useOptionalText } from '#/core/texts/optionalText';

/** For a key built from the bank's data: nothing, and a warning, when nobody has written its text. */
export function useFindTranslation(caller: string) {
  const optionalText = useOptionalText();
  return (key: string): string | undefined => {
    const text = optionalText(key);
    if (text) return text;
    Logger.warn(
      `Missing translation in ${caller}: ${key}`,
      {},
      { squad: Squad.PFM, journey: Journey.TRANSACTION_DETAILS },
    );
    return undefined;
  };
}
