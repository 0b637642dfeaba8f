/*
 * Shows what the chosen plan has cost and what it pays at its milestones, in a gradient box whose
 * arrow can mark the plan's card above. The rows come from `getMilestones`, and the pill that lies
 * over the box from `getShareOfNeed`. Until there is an offer, the same columns are filled with
 * skeletons, and the pill also waits for a valid need.
 */
import './texts';
import { StyleSheet, View } from 'react-native';
import { GradientPill } from '#/components/gradientPill/GradientPill';
import { formatDecimal } from '#/components/numbers/decimalText';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { Gradients } from '#/designKit/colors/Gradients';
import { GradientViewArrow } from '#/designKit/gradientView/GradientViewArrow';
import { RectangleLoadingSkeleton } from '#/designKit/skeleton/RectangleLoadingSkeleton';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { getMilestones, getShareOfNeed, type LifeOffer } from './lifeCalculation';
import { useLifePlanName } from './useLifePlanName';

/**
 * Measured from the side that `arrowSide` names, which puts the arrow under one of the two cards
 * in a row.
 */
export const GRADIENT_ARROW_OFFSET = '22%';

/**
 * Sets the order of the columns, the keys of a row's cells and the last part of the heading texts'
 * keys. A new column needs a cell value and a text under `insurance.life.calculator.results`.
 */
const COLUMNS = ['year', 'paid', 'benefit'] as const;
/**
 * As many rows as a term of more than two years gives, so the box keeps its number of rows when
 * the offer arrives.
 */
const LOADING_ROWS = [1, 2, 3];

type Props = {
  /** Nothing while it loads. */
  offer: LifeOffer | undefined;
  needInUsd: number | undefined;
  /** That of the chosen plan's card, if it stands right above. */
  arrowSide: 'left' | 'right' | undefined;
};

/**
 * Without `cells`, each column keeps its place with a skeleton.
 */
function DataRow({ cells }: { cells?: Record<(typeof COLUMNS)[number], string> }) {
  return (
    <View style={styles.row}>
      {COLUMNS.map((column) => (
        <View key={column} style={styles.cell}>
          {cells ? (
            <Text type="Label2MediumBlack" hasTabularFigures>
              {cells[column]}
            </Text>
          ) : (
            <RectangleLoadingSkeleton width="80%" height={Spacings.M} />
          )}
        </View>
      ))}
    </View>
  );
}

/**
 * With a quote of 100 and a term of 20 years, the rows are years 1, 10 and 20 with 1,200, 12,000
 * and 24,000 paid in, beside the same benefit each time. The year can be the row's key because
 * `getMilestones` drops repeats. A need of 250,000 USD is 1,950,000 HKD, so a sum insured of
 * 1,000,000 shows as 51%.
 */
export function LifeInsuranceCalculatorResultsSection({ offer, needInUsd, arrowSide }: Props) {
  const t = useTranslation();
  const nameOf = useLifePlanName();

  // Must agree with the condition of the pill below, as the box gets its larger top padding only
  // to make room for it.
  const hasPill = Boolean(offer && needInUsd);

  // The key mounts the box anew when the arrow changes sides. In the arrow's style the computed
  // side comes last, so a left offset replaces the `auto` of `styles.arrow`, while a right offset
  // leaves it in force.
  return (
    <View>
      <GradientViewArrow
        key={arrowSide}
        colors={Gradients.Insurance.Background}
        arrowStyle={arrowSide ? [styles.arrow, { [arrowSide]: GRADIENT_ARROW_OFFSET }] : styles.noArrow}
        style={[styles.box, hasPill && styles.underPill]}
      >
        {offer && (
          <Text type="Label1MediumBlack">
            {t('insurance.life.calculator.results.title', { plan: nameOf(offer.planId) })}
          </Text>
        )}
        <View style={styles.header}>
          {COLUMNS.map((column) => (
            <View key={column} style={styles.cell}>
              <Text type="Label2LightGrey700" textAlign="center">
                {t(`insurance.life.calculator.results.${column}`)}
              </Text>
            </View>
          ))}
        </View>
        {offer
          ? getMilestones(offer).map(({ year, paid, benefit }) => (
              <DataRow
                key={year}
                cells={{ year: String(year), paid: formatDecimal(paid, 2), benefit: formatDecimal(benefit, 0) }}
              />
            ))
          : LOADING_ROWS.map((row) => <DataRow key={row} />)}
      </GradientViewArrow>
      {offer && needInUsd ? (
        <GradientPill
          description={t('insurance.life.calculator.results.share', { share: getShareOfNeed(offer, needInUsd) })}
          gradient={Gradients.Main.Credit}
          containerStyle={styles.pill}
        />
      ) : null}
    </View>
  );
}

/**
 * `left: 'auto'` clears a left offset that would otherwise compete with the right one.
 */
const styles = StyleSheet.create({
  arrow: { left: 'auto', marginLeft: 0 },
  noArrow: { display: 'none' },
  box: { padding: Spacings.M, paddingBottom: Spacings.L, borderRadius: Spacings.L },
  underPill: { paddingTop: Spacings.L },
  // Within the box, which stands 10 lower to leave room for its arrow.
  pill: { position: 'absolute', top: 10 + Spacings.XXS, right: Spacings.XS, zIndex: 2 },
  header: {
    flexDirection: 'row',
    gap: Spacings.XXS,
    marginTop: Spacings.S,
    paddingTop: Spacings.SM,
    paddingBottom: Spacings.S,
  },
  row: {
    flexDirection: 'row',
    paddingVertical: Spacings.SM,
    borderTopWidth: 1,
    borderTopColor: Colors.Supporting.grey200,
  },
  cell: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
