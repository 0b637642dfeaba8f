import { BackgroundType, type OptionType } from '#/components/toggle/TapToggle';
import { Colors } from '#/designKit/colors/Colors';

type GivenOption<Key extends string> = Pick<OptionType<Key>, 'key' | 'label'> & Partial<OptionType<Key>>;

/** Black where an option brings no look of its own. */
export const buildTapToggleOptions = <Key extends string>(options: readonly GivenOption<Key>[]) =>
  options.map(
    (option) =>
      ({ backgroundType: BackgroundType.Color, activeColor: Colors.Primary.black, ...option }) as OptionType<Key>,
  );
