import { commonTabOptionConfig, type OptionType } from '#/components/toggle/TapToggle';

type GivenOption<Key extends string> = Pick<OptionType<Key>, 'key' | 'label'> & Partial<OptionType<Key>>;

/** Black where an option brings no look of its own. */
export const buildTapToggleOptions = <Key extends string>(options: readonly GivenOption<Key>[]) =>
  options.map((option) => ({ ...commonTabOptionConfig, ...option }) as OptionType<Key>);
