/*
 * Draws one plan as a card that can be selected, with its title and badges, description, price,
 * bullet points and an optional footer that gives its state in words. PlanSelectItem settles the
 * colours once from status and selection, and hands the same object to the frame, the price, the
 * mark and the bullet points, so that they agree. A press comes back from the frame and leaves
 * through onPress with the plan's value.
 */
import { Typography } from '#/designKit/text/Typography';
import '../texts';
import { StyleSheet, View } from 'react-native';
import { GradientPill } from '#/components/gradientPill/GradientPill';
import { useTranslation } from '#/core/texts/useTranslation';
import { Pill, PillType } from '#/designKit/pill/Pill';
import { GradientText } from '#/designKit/text/GradientText';
import { Text } from '#/designKit/text/Text';
import { useTextGrowth } from '#/designKit/text/useTextGrowth';
import { Spacings } from '#/designKit/theme/Spacings';
import { IconBulletPointSection } from '../../common/productPage/IconBulletPointSection';
import { PlanFrame, SelectionMark } from '../PlanFrame';
import { getPlanSelectModuleStyle, type PlanSelectItemStyle } from '../planColours';
import { usePlanSelectContentMapping } from '../usePlanSelectContentMapping';
import type { PlanBulletPoint, PlanSelectItemProps } from './PlanSelectItemProps';

type BulletProps = { bulletPoints: readonly PlanBulletPoint[]; colours: PlanSelectItemStyle };

export function PlanSelectItemIconBulletPoints({ bulletPoints, colours }: BulletProps) {
  // The last words are the amount, which larger text pushes beyond the lines that it has at the usual size.
  const isLarge = useTextGrowth() > 1;
  // The band also grows, so a promoted bullet point at the end of the list carries its colour down
  // through the height left over in the card.
  const band = [styles.band, { backgroundColor: colours.highlightedPromotionListItemColor }];
  // The label serves as the key, so labels must differ within one card. The emphasis sits inside
  // the same Text after a line break, and numberOfLines counts both: a label of one line with an
  // emphasis needs 2.
  return (
    <View style={styles.bullets}>
      {bulletPoints.map(({ iconName, titleLabel, titleEmphasis, numberOfLines, hasPromotion }) => (
        <IconBulletPointSection
          key={titleLabel}
          iconName={iconName}
          gradient={colours.iconGradientColour}
          containerStyle={[styles.bullet, hasPromotion && band]}
        >
          <Text type="Label1LightGrey700" numberOfLines={isLarge ? undefined : numberOfLines}>
            {titleLabel}
            {titleEmphasis ? <Text type="Label1BoldBlack">{`\n${titleEmphasis}`}</Text> : null}
          </Text>
        </IconBulletPointSection>
      ))}
    </View>
  );
}

export function PlanSelectItem(props: PlanSelectItemProps) {
  // The default of false matters, because getPlanSelectModuleStyle would take a missing isSelected
  // as true.
  const { title, price, pricingDescription, status, isSelected = false, isRecommended, discount } = props;
  const t = useTranslation();
  // This is a hook, so it runs on every render, even when there is no footer to show its text.
  const stateText = usePlanSelectContentMapping(status);
  // A style from the props replaces the derived one as a whole; the two are not merged.
  const colours = props.planSelectItemStyle ?? getPlanSelectModuleStyle({ status, isSelected });

  // Without an onPress, selecting the card does nothing.
  return (
    <PlanFrame
      border={colours.borderColour}
      status={status}
      isSelected={isSelected}
      onSelect={() => props.onPress?.(props.value)}
      style={props.containerStyle}
    >
      <View style={styles.contents}>
        <View style={styles.inset}>
          <View style={styles.header}>
            <View style={styles.title}>
              <Text type="H3MediumBlack">{title}</Text>
            </View>
            {isRecommended && <Pill type={PillType.FREQUENCY} text={t('insurance.plans.recommended')} />}
            {discount && <GradientPill description={discount.text} gradient={discount.gradient} />}
          </View>
          <Typography type="Label2LightGrey700" numberOfLines={2} style={styles.twoLines}>
            {props.description}
          </Typography>
          <View style={styles.price}>
            <GradientText type="H3BoldBlack" colors={colours.amountGradientColour} hasTabularFigures>
              {price}
            </GradientText>
            {colours.hasIconButton && <SelectionMark colours={colours.iconButtonColour} />}
          </View>
          <Typography type="Label2LightGrey700" numberOfLines={2} style={styles.twoLines}>
            {pricingDescription}
          </Typography>
        </View>
        <PlanSelectItemIconBulletPoints bulletPoints={props.iconBulletPoints} colours={colours} />
      </View>
      {props.hasFooter && (
        <Text type="Label1MediumGrey700" textAlign="center" px="L" py="L">
          {stateText}
        </Text>
      )}
    </PlanFrame>
  );
}

/**
 * The minHeight of 32 in twoLines is two lines of 16, so a description of one line takes as much
 * room as one of two and does not pull up the price below it. The title grows to push the badges
 * to the far side, and the header wraps when they do not fit beside it.
 */
const styles = StyleSheet.create({
  contents: { flexGrow: 1, paddingTop: Spacings.L },
  inset: { paddingHorizontal: Spacings.L },
  header: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    columnGap: Spacings.S,
    marginBottom: Spacings.S,
  },
  title: { flexGrow: 1 },
  twoLines: { minHeight: 32, lineHeight: 16 },
  price: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginTop: Spacings.S,
    marginBottom: Spacings.XS,
  },
  bullets: { flexGrow: 1, paddingTop: Spacings.SM },
  bullet: { alignItems: 'flex-start', paddingHorizontal: Spacings.L },
  band: { flexGrow: 1, paddingTop: Spacings.SM },
});
