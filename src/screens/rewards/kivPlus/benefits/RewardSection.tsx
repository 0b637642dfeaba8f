/*
 * Draws the cashback and Zephyr rewards one above the other, with an optional divider between
 * them. The caller supplies the texts and says which rewards are highlighted and which one is
 * selected; nothing is fetched or kept here. Each reward passes through the same draw step, which
 * builds the item and puts a frame around the selected one. Both items share the title and value
 * parts and differ in how they show the top figure. Loading and error replace the whole section.
 */
import '../texts';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { isNonEmptyString } from '#/components/strings/isNonEmptyString';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { ColorsHex } from '#/designKit/colors/ColorsHex';
import { Gradients } from '#/designKit/colors/Gradients';
import { Error as ErrorBlock } from '#/designKit/errorBlock/Error';
import { GradientBorderCard } from '#/designKit/gradientView/GradientBorderCard';
import { GradientView } from '#/designKit/gradientView/GradientView';
import { Icon } from '#/designKit/icon/Icon';
import type { KivIconName } from '#/designKit/icon/KivIconName';
import { Markdown } from '#/designKit/markdown/Markdown';
import { GroundContext } from '#/designKit/styleThemes/ground';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { useDimensions } from '#/designKit/theme/useDimensions';
import { getFonts } from '#/designKit/typography/getFonts';
import { ZephyrText } from '#/domain/rewards/zephyr/ZephyrText';
import { Masked } from '#/platform/masked/Masked';
import { RewardLoading } from './RewardLoading';

/**
 * These names are also the keys of the strings record, so a new name needs its own texts there and
 * its own draw call in RewardSection.
 */
export type RewardName = 'Cashback' | 'Zephyr';

/**
 * Every text is optional, and the title and value parts leave out what is blank.
 */
type RewardStrings = {
  title?: string;
  icon?: KivIconName;
  /**
   * Cashback reads this as Markdown, while Zephyr writes it as plain text in front of the miles.
   */
  topValue?: string;
  /**
   * Used by the Zephyr item alone; the cashback item ignores it.
   */
  topValueMiles?: string;
  topDescription?: string;
  bottomValue?: string;
  bottomDescription?: string;
  selected?: string;
};

/**
 * Highlighting and selection are independent: a reward can be highlighted without a frame, or
 * framed while its texts stay pale.
 */
export type Rewards = {
  /**
   * May name both rewards, one or none. The order has no effect, because it is only searched.
   */
  highlighted: readonly RewardName[];
  /**
   * Left out, it equals neither name, so no reward gets the frame.
   */
  selected?: RewardName;
  hasDivider: boolean;
  /**
   * Colours the divider's line and has no effect while hasDivider is false.
   */
  hasDividerHighlight: boolean;
};

type ItemProps = { strings: RewardStrings; isHighlighted: boolean };

const BENEFIT_REWARD_ICON_SIZE = 24;
const WHITE = Colors.Primary.white;
const PALE = Colors.Supporting.grey400;

function RewardTitle({ strings, isHighlighted }: ItemProps) {
  return (
    <View style={styles.title}>
      {strings.icon && (
        <Icon name={strings.icon} size={BENEFIT_REWARD_ICON_SIZE} color={isHighlighted ? WHITE : PALE} />
      )}
      {isNonEmptyString(strings.title) && (
        <Text type={isHighlighted ? 'Label1MediumWhite' : 'Label1MediumGrey400'}>{strings.title}</Text>
      )}
    </View>
  );
}

/**
 * Works out the Markdown fonts from the current screen dimensions, which is why it is a hook. The
 * paragraph margin is set to 0 so that a figure sits close to its description.
 */
function useRewardMarkdown() {
  const { getResponsiveFontValue } = useDimensions();
  const fonts = getFonts(getResponsiveFontValue);
  return { body: fonts.H3LightGrey400, strong: fonts.H2BoldGrey400, paragraph: { marginVertical: 0 } };
}

/**
 * A string value is treated as Markdown, and any other node is drawn just as it is given.
 */
type ValueProps = { value?: ReactNode; description?: string; isHighlighted: boolean };

/** A figure with its explanation. What is blank leaves no line. */
function RewardValue({ value, description, isHighlighted }: ValueProps) {
  // Called even when the value is a ready node and the style goes unused, since a hook must not
  // depend on a condition.
  const markdown = useRewardMarkdown();
  // Tells a blank string from a value that is no string. A blank string stays a string here, so it
  // is neither drawn as a node nor turned into Markdown.
  const text = typeof value === 'string' ? value : undefined;
  // False for a missing or blank text, and React draws nothing for false.
  const figure = isNonEmptyString(text) && <Markdown style={markdown}>{text}</Markdown>;

  // The gradient goes over Markdown figures only; a ready node brings its own highlight colours.
  // The description is tested apart from the figure, so it can stand alone.
  return (
    <View>
      {text === undefined && value}
      {figure && isHighlighted ? <Masked colors={Gradients.KivPlus.Stroke}>{figure}</Masked> : figure}
      {isNonEmptyString(description) && (
        <Text type={isHighlighted ? 'Label1MediumWhite' : 'Label1MediumGrey400'}>{description}</Text>
      )}
    </View>
  );
}

function CashbackRewardItem(props: ItemProps) {
  const { strings, isHighlighted } = props;
  return (
    <View style={styles.item}>
      <RewardTitle {...props} />
      <RewardValue value={strings.topValue} description={strings.topDescription} isHighlighted={isHighlighted} />
      <RewardValue value={strings.bottomValue} description={strings.bottomDescription} isHighlighted={isHighlighted} />
    </View>
  );
}

/**
 * The top value is built here as a node because it joins plain text with an icon and a number.
 * RewardValue therefore skips Markdown for it, while the bottom value is still a string and takes
 * the usual path.
 */
function ZephyrRewardItem(props: ItemProps) {
  const { strings, isHighlighted } = props;
  const topValue = (
    <View style={styles.miles}>
      {isNonEmptyString(strings.topValue) && (
        <Text type={isHighlighted ? 'H3BoldWhite' : 'H3BoldGrey400'}>{strings.topValue}</Text>
      )}
      {isNonEmptyString(strings.topValueMiles) && (
        <ZephyrText
          isNamed
          postIconText={strings.topValueMiles}
          iconSize={25}
          iconColor={isHighlighted ? Colors.KivPlus.kivPlus : PALE}
          fontType={isHighlighted ? 'H2BoldWhite' : 'H2BoldGrey400'}
        />
      )}
    </View>
  );
  return (
    <View style={styles.item}>
      <RewardTitle {...props} />
      <RewardValue value={topValue} description={strings.topDescription} isHighlighted={isHighlighted} />
      <RewardValue value={strings.bottomValue} description={strings.bottomDescription} isHighlighted={isHighlighted} />
    </View>
  );
}

/**
 * The pill comes before the card in the tree and overlaps its upper edge by the negative margin in
 * selectedPill.
 */
function SelectedWrapper({ label, children }: { label?: string; children: ReactNode }) {
  return (
    <View>
      <GradientView colors={Gradients.KivPlus.Stroke} style={styles.selectedPill}>
        <GroundContext value="light">
          <Text type="Label2MediumBlack">{label}</Text>
        </GroundContext>
      </GradientView>
      <GradientBorderCard gradient="kivPlusStroke" direction="topToBottom" borderRadius="ml">
        {children}
      </GradientBorderCard>
    </View>
  );
}

function RewardDivider({ label, isHighlighted }: { label: string; isHighlighted: boolean }) {
  // Colours the line only. The label's pill keeps the same fill whether the divider is highlighted
  // or not.
  const backgroundColor = isHighlighted ? ColorsHex.GRADIENT_KIV_PLUS_STROKE_START : PALE;
  return (
    <View style={styles.divider}>
      <View style={[styles.line, { backgroundColor }]} />
      {isNonEmptyString(label) && (
        <GradientView colors={Gradients.KivPlus.Fill} style={styles.dividerPill}>
          <Text type="Label2LightWhite">{label}</Text>
        </GradientView>
      )}
    </View>
  );
}

type Props = {
  isLoading: boolean;
  hasError: boolean;
  refetch: () => unknown;
  strings: Record<RewardName, RewardStrings>;
  rewards: Rewards;
};

/**
 * Loading is tested before the error, so a retry that reports loading replaces the error block
 * with the bars.
 */
export function RewardSection({ isLoading, hasError, refetch, strings, rewards }: Props) {
  const t = useTranslation();
  if (isLoading) {
    return (
      <>
        <RewardLoading />
        <RewardLoading />
      </>
    );
  }
  if (hasError) {
    return (
      <ErrorBlock
        imageSize="MODULE"
        backgroundColor={Colors.Primary.transparent}
        titleFont="H3MediumWhite"
        descriptionFont="H4LightWhite"
        buttonTheme="dark"
        onRetryPress={refetch}
      />
    );
  }

  // Accepts either item component, since both take the same props. Cashback selected and Zephyr
  // highlighted, for example, gives a framed pale item above a bright one without a frame.
  const draw = (name: RewardName, Item: typeof CashbackRewardItem) => {
    const item = <Item strings={strings[name]} isHighlighted={rewards.highlighted.includes(name)} />;
    if (rewards.selected !== name) return item;
    return <SelectedWrapper label={strings[name].selected}>{item}</SelectedWrapper>;
  };
  return (
    <>
      {draw('Cashback', CashbackRewardItem)}
      {rewards.hasDivider && (
        <RewardDivider
          label={t('accounts.kivPlus.benefit.rewards.divider')}
          isHighlighted={rewards.hasDividerHighlight}
        />
      )}
      {draw('Zephyr', ZephyrRewardItem)}
    </>
  );
}

/**
 * In selectedPill, zIndex keeps the pill above the card that follows it, and alignSelf stops it
 * from stretching to the full width. The divider's line is absolute and takes up no room, so
 * minHeight holds the space when there is no label; the pill is drawn after the line and covers
 * its middle.
 */
const styles = StyleSheet.create({
  title: { flexDirection: 'row', alignItems: 'center', gap: Spacings.S },
  item: { gap: Spacings.SM, padding: Spacings.M },
  miles: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: Spacings.S },
  selectedPill: {
    alignSelf: 'flex-start',
    zIndex: 1,
    marginLeft: Spacings.M,
    marginBottom: -Spacings.S,
    paddingVertical: Spacings.XXS,
    paddingHorizontal: Spacings.SM,
    borderRadius: Theme.borderRadius.l,
  },
  divider: { alignItems: 'center', justifyContent: 'center', minHeight: Spacings.L },
  line: { position: 'absolute', left: 0, right: 0, height: 1 },
  dividerPill: { paddingVertical: Spacings.XXS, paddingHorizontal: Spacings.SM, borderRadius: Theme.borderRadius.l },
});
