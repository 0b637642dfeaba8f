/*
 * Shows the life plans as a radio group of cards, two to a row, each with its monthly price and
 * sum insured. Once the quotes are there, they decide which cards appear and in what order; before
 * that, the ids in `LifePlanId` stand in with skeletons. The choice belongs to the parent: a press
 * only reports the plan's id, and the card changes when the new selection comes back as a prop.
 */
import '../../plans/texts';
import './texts';
import { StyleSheet, View } from 'react-native';
import { amountWithCurrency, formatCurrency } from '#/components/numbers/money';
import { useTranslation } from '#/core/texts/useTranslation';
import { PressableOpacity } from '#/designKit/button/PressableOpacity';
import { Colors } from '#/designKit/colors/Colors';
import { GradientView } from '#/designKit/gradientView/GradientView';
import { IconCircle } from '#/designKit/iconButton/IconCircle';
import { RectangleLoadingSkeleton } from '#/designKit/skeleton/RectangleLoadingSkeleton';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { LifePlanId } from '#/domain/insurance/insuranceConstants';
import { getCardStyles } from './getCardStyles';
import type { LifeOffer } from './lifeCalculation';
import { useLifePlanName } from './useLifePlanName';

/**
 * A minimum height, so that a card is as tall with skeletons as with a short price and can still
 * grow with larger text.
 */
const CARD_HEIGHT = 136;

type Props = {
  /** Nothing while they load. */
  quotes: readonly LifeOffer[] | undefined;
  /**
   * With `undefined` or an unknown id, no card is checked.
   */
  selectedPlanId: string | undefined;
  onSelect: (planId: string) => void;
};

/**
 * Only the price and the sum insured depend on `offer`. Without it the card still has its name and
 * can be pressed.
 */
type CardProps = { planId: string; offer: LifeOffer | undefined; isSelected: boolean; onPress: () => void };

/**
 * The gradient is drawn first and fills the card absolutely, so it lies behind the words, and the
 * card's hidden overflow cuts it to the round corners. The text colours come from the same
 * `isSelected` flag, since the white ones are meant for the gradient and the dark ones for the
 * grey card.
 */
function PlanCard({ planId, offer, isSelected, onPress }: CardProps) {
  const t = useTranslation();
  const nameOf = useLifePlanName();
  const { iconStyle, selectedContainerColor, textColors } = getCardStyles(isSelected);

  return (
    <PressableOpacity
      role="radio"
      aria-checked={isSelected}
      onPress={onPress}
      rootStyle={styles.cell}
      viewStyle={styles.card}
    >
      {isSelected && <GradientView colors={selectedContainerColor} style={StyleSheet.absoluteFill} />}
      <View style={styles.header}>
        <IconCircle icon="tick" size={12} padding={Spacings.XS} {...iconStyle} />
        <Text type={textColors.productName}>{nameOf(planId)}</Text>
      </View>
      {offer ? (
        <>
          <View style={styles.price}>
            <Text type={textColors.price} hasTabularFigures>
              {formatCurrency(offer.quote, 'HKD')}
            </Text>
            <Text type={textColors.currency}>HKD</Text>
          </View>
          <View>
            <Text type={textColors.description}>{t('insurance.life.calculator.card.perMonth')}</Text>
            <Text type={textColors.descriptionBold}>{amountWithCurrency(offer.sumInsured, 'HKD', 0)}</Text>
          </View>
        </>
      ) : (
        <>
          <RectangleLoadingSkeleton width="80%" height={Spacings.L} />
          <RectangleLoadingSkeleton width="60%" height={Spacings.SM} />
        </>
      )}
    </PressableOpacity>
  );
}

export function LifeInsuranceCalculatorSelectItems({ quotes, selectedPlanId, onSelect }: Props) {
  const t = useTranslation();
  // The ids are taken from the quotes in their order, so `quotes[index]` is the offer of the same
  // plan. An empty list of quotes gives no cards at all, because `??` falls back only while the
  // list is missing.
  const planIds = quotes?.map(({ planId }) => planId) ?? Object.values(LifePlanId);
  // Keyed by plan id, a card that was there during loading stays mounted when its quote arrives.
  // Pressing the chosen card reports it again.
  return (
    <View role="radiogroup" aria-label={t('insurance.planSelectModule.title')} style={styles.cards}>
      {planIds.map((planId, index) => (
        <PlanCard
          key={planId}
          planId={planId}
          offer={quotes?.[index]}
          isSelected={planId === selectedPlanId}
          onPress={() => onSelect(planId)}
        />
      ))}
    </View>
  );
}

/**
 * At a basis of 45% two cards fit in a row and a third wraps. Growing lets a lone last card take
 * the whole row. `getArrowSide` in the calculator module counts on these pairs, so another number
 * of cards per row has to be changed there too.
 */
const styles = StyleSheet.create({
  cards: { flexDirection: 'row', flexWrap: 'wrap', gap: Spacings.S, marginBottom: Spacings.S },
  cell: { flexGrow: 1, flexBasis: '45%' },
  card: {
    minHeight: CARD_HEIGHT,
    justifyContent: 'space-between',
    padding: Spacings.SM,
    borderRadius: Theme.borderRadius.l,
    overflow: 'hidden',
    backgroundColor: Colors.Supporting.grey200,
  },
  header: { flexDirection: 'row', alignItems: 'center', gap: Spacings.S },
  price: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: Spacings.XS },
});
