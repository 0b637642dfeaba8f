/*
 * Draws a capsule of tabs whose selected option is filled with a colour or a gradient. `TapToggle`
 * handles selection and passes each option to `OptionContent`, which works out the fill, the icon
 * colours and a readable text colour. The selected key belongs to the parent, so a press only
 * reports a key and the look changes when `selectedKey` does.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Colors } from '#/designKit/colors/Colors';
import { isDarkColor } from '#/designKit/colors/contrast';
import { Icon } from '#/designKit/icon/Icon';
import type { KivIconName } from '#/designKit/icon/KivIconName';
import { Tab, TabList } from '#/designKit/tabView/TabList';
import { Text } from '#/designKit/text/Text';
import { SafeLinearGradient } from '#/designKit/theme/SafeLinearGradient';
import { Theme } from '#/designKit/theme/Theme';

export const ICON_SIZE = 14;

/**
 * The object and the type share a name, so callers can write `BackgroundType.Color` as a value and
 * `BackgroundType` as the union of both strings.
 */
export const BackgroundType = { Gradient: 'gradient', Color: 'color' } as const;
export type BackgroundType = (typeof BackgroundType)[keyof typeof BackgroundType];

/**
 * The background type decides the shape of `activeColor`: one string for a colour, a list for a
 * gradient. Checking the type is what lets the code below tell them apart.
 */
export type BackgroundOption = { inactiveColor?: string } & (
  | { backgroundType: typeof BackgroundType.Color; activeColor: string }
  | { backgroundType: typeof BackgroundType.Gradient; activeColor: readonly string[] }
);

type OptionIcon = { name: KivIconName; activeColor: string; inActiveColor: string };

/**
 * `Key` keeps the exact key strings, so `onPressTap` receives one of the caller's own keys and not
 * just any string.
 */
export type OptionType<Key extends string = string> = BackgroundOption & {
  key: Key;
  label: string;
  leftIcon?: OptionIcon;
  rightIcon?: OptionIcon;
  isDisabled?: boolean;
};

/**
 * Spread into an option for the plain look, black when selected. The option still needs its own
 * key and label.
 */
export const commonTabOptionConfig = {
  activeColor: Colors.Primary.black,
  backgroundType: BackgroundType.Color,
} as const;

type TapToggleProps<Key extends string> = {
  options: readonly OptionType<Key>[];
  selectedKey: Key;
  onPressTap: (key: Key) => void;
  style?: StyleProp<ViewStyle>;
  optionsContainerStyle?: StyleProp<ViewStyle>;
  optionContentStyle?: StyleProp<ViewStyle>;
  /** Of the whole toggle; each option adds "_" and its key. */
  testID?: string;
  /** Gives the options `testID` without their key. */
  isTestIDStatic?: boolean;
};

/** A capsule of a few options, one of which is selected. */
export function TapToggle<Key extends string>({
  options,
  selectedKey,
  onPressTap,
  style,
  optionsContainerStyle,
  optionContentStyle,
  testID,
  isTestIDStatic,
}: TapToggleProps<Key>) {
  // Disabled options are left out of `tabKeys` but still drawn. With `testID` "currency", the
  // option "HKD" gets "currency_HKD" and the root gets "currency"; when static, the options all
  // carry "currency" and the root carries none.
  return (
    <View style={[styles.root, style]} testID={isTestIDStatic ? undefined : testID}>
      <TabList
        tabKeys={options.filter(({ isDisabled }) => !isDisabled).map(({ key }) => key)}
        selectedTab={selectedKey}
        onSelect={onPressTap}
        style={[styles.capsule, optionsContainerStyle]}
      >
        {options.map((option) => (
          <Tab
            key={option.key}
            isSelected={option.key === selectedKey}
            isDisabled={option.isDisabled}
            onPress={() => onPressTap(option.key)}
            style={styles.option}
          >
            <OptionContent
              option={option}
              isSelected={option.key === selectedKey}
              style={optionContentStyle}
              testID={testID && (isTestIDStatic ? testID : `${testID}_${option.key}`)}
            />
          </Tab>
        ))}
      </TabList>
    </View>
  );
}

type OptionContentProps = { option: OptionType; isSelected: boolean; style: StyleProp<ViewStyle>; testID?: string };

function OptionContent({ option, isSelected, style, testID }: OptionContentProps) {
  // A single colour becomes a list of one, so the lines below handle both kinds alike.
  const fill = option.backgroundType === BackgroundType.Color ? [option.activeColor] : option.activeColor;
  // The first colour of a gradient also serves as its plain ground and decides the text colour, so
  // a gradient running from dark to light gets white text throughout. An unselected option without
  // `inactiveColor` has no ground; the white capsule shows through and the text is black.
  const ground = isSelected ? fill[0] : option.inactiveColor;
  const drawIcon = (icon?: OptionIcon) =>
    icon && <Icon name={icon.name} size={ICON_SIZE} color={isSelected ? icon.activeColor : icon.inActiveColor} />;

  // The gradient is drawn only for two colours or more, and comes first so that icons and label
  // lie on top of it. The caller's style comes last and can replace the ground, but the text
  // colour does not follow such a change.
  return (
    <View
      testID={testID}
      style={[styles.content, { backgroundColor: ground }, option.isDisabled && styles.disabled, style]}
    >
      {isSelected && fill.length > 1 && (
        <SafeLinearGradient colors={fill} useAngle angle={135} style={StyleSheet.absoluteFill} />
      )}
      {drawIcon(option.leftIcon)}
      <Text
        type={ground && isDarkColor(ground) ? 'Label1MediumWhite' : 'Label1MediumBlack'}
        textAlign="center"
        numberOfLines={2}
        selectable={false}
      >
        {option.label}
      </Text>
      {drawIcon(option.rightIcon)}
    </View>
  );
}

/**
 * The content hides its overflow because the gradient fills the whole box and would otherwise show
 * square corners. Options and content may shrink, which lets long labels wrap to their two lines
 * within the capsule's full width.
 */
const styles = StyleSheet.create({
  root: { alignItems: 'center' },
  capsule: {
    flexDirection: 'row',
    justifyContent: 'center',
    maxWidth: '100%',
    borderWidth: 1,
    borderColor: Colors.Supporting.grey200,
    borderRadius: Theme.borderRadius.xxl,
    backgroundColor: Colors.Primary.white,
  },
  option: { flexShrink: 1, borderRadius: Theme.borderRadius.xxl },
  content: {
    flexDirection: 'row',
    flexShrink: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: Theme.spacing.s,
    paddingVertical: Theme.spacing.s,
    paddingHorizontal: Theme.spacing.l,
    borderRadius: Theme.borderRadius.xxl,
    overflow: 'hidden',
  },
  // Half opacity together with the tab's own dimming.
  disabled: { opacity: 0.7 },
});
