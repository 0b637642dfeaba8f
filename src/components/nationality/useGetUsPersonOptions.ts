/*
 * Builds the translated yes and no options and picks the one to start with, using a third,
 * untitled option while there is no answer.
 */
import { useTranslation } from '#/core/texts/useTranslation';

export const YES_KEY = 'YES';
export const NO_KEY = 'NO';

/** Stands for a question that is not answered yet. */
const defaultOption = { key: 'DEFAULT', title: '' };

export function useGetUsPersonOptions() {
  const t = useTranslation();
  const yesOption = { key: YES_KEY, title: t('common.cta.yes') };
  const noOption = { key: NO_KEY, title: t('common.cta.no') };

  const getInitialOption = (isUsPerson: boolean | null | undefined) => {
    // Tests the type because `false` is an answer; a test for truthiness would show it as
    // unanswered.
    if (typeof isUsPerson !== 'boolean') return defaultOption;
    return isUsPerson ? yesOption : noOption;
  };
  return { yesOption, noOption, defaultOption, getInitialOption };
}
