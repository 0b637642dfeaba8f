/*
 * Renders one insurance plan as a selectable card: header, price, description, coverage rows and
 * an optional promotion strip at the foot. PlanFrame handles selection and availability,
 * getCardStyles derives the colours from the props, and the row components draw the entries. The
 * entries are split at ENTRIES_BESIDE_PROMOTION, so that the later ones can be hidden without
 * losing their space while a promotion is awaited. The card holds no state of its own.
 */
import '../texts';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { Pill, PillType } from '#/designKit/pill/Pill';
import { RectangleLoadingSkeleton } from '#/designKit/skeleton/RectangleLoadingSkeleton';
import { GradientText } from '#/designKit/text/GradientText';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { PlanSelectState } from '#/domain/insurance/insuranceEnums';
import { PlanFrame, SelectionMark } from '../PlanFrame';
import { getCardStyles } from '../planColours';
import { usePlanSelectContentMapping } from '../usePlanSelectContentMapping';
import { CoverageEntryItem, PlanMarkdown, PureTextCoverageEntryItem } from './CoverageEntryItem';
import { ENTRIES_BESIDE_PROMOTION, type PlanContent } from './createPlanContent';

export type InsurancePlanCardProps = PlanContent & {
  /** With its currency. Absent until the quote is known. */
  price?: string;
  /**
   * Becomes the end of a text key, such as insurance.plans.frequency.monthly, so a new value here
   * needs a text too.
   */
  paymentFrequency: 'monthly' | 'yearly';
  /**
   * Anything but AVAILABLE disables the frame and adds a pill: positive for CURRENT, failed for
   * the rest.
   */
  status: PlanSelectState;
  /**
   * PlanFrame reports this as checked only while the plan is available; otherwise CURRENT alone
   * counts as checked.
   */
  isSelected: boolean;
  onSelect: () => void;
  isRecommended: boolean;
  /**
   * Hides the price even if one is given, and puts a skeleton in its place.
   */
  isLoading: boolean;
  /** A promotion would take the place of the last entries: until then they only have their room. */
  isPromotionAwaited?: boolean;
};

export function InsurancePlanCard(props: InsurancePlanCardProps) {
  const { title, price, description, entries, textEntries = [], promotionEntry, status, isLoading } = props;
  const t = useTranslation();
  const stateText = usePlanSelectContentMapping(status);
  const { iconButtonColor, cardBorderColor, entryIconColor, amountColor } = getCardStyles(props);
  const frequency = t(`insurance.plans.frequency.${props.paymentFrequency}`);

  // The price row shows a skeleton, a price with its frequency, or nothing when the quote is
  // missing; its minimum height holds the place in that last case. Rows are keyed by label, so
  // labels must be unique within each list. While a promotion is awaited, the later entries and
  // the text entries have zero opacity but are still laid out. The promotion itself sits outside
  // the padded content, so its background runs the full width of the card.
  return (
    <PlanFrame
      border={cardBorderColor}
      status={status}
      isSelected={props.isSelected}
      onSelect={props.onSelect}
      style={styles.card}
    >
      <View style={styles.content}>
        <View style={styles.header}>
          <View style={styles.titleSide}>
            <Text type="H3MediumBlack">{title}</Text>
            {props.isRecommended && <Pill type={PillType.FREQUENCY} text={t('insurance.plans.recommended')} />}
            {status !== PlanSelectState.AVAILABLE && (
              <Pill type={status === PlanSelectState.CURRENT ? PillType.POSITIVE : PillType.FAILED} text={stateText} />
            )}
          </View>
          <SelectionMark colours={iconButtonColor} />
        </View>
        <View style={styles.price}>
          {isLoading && <RectangleLoadingSkeleton width={128} height={24} borderRadius="m" />}
          {!isLoading && price ? (
            <>
              <GradientText type="H2BoldBlack" colors={amountColor} hasTabularFigures>
                {price}
              </GradientText>
              <Text type="Label1LightGrey700">{frequency}</Text>
            </>
          ) : null}
        </View>
        <PlanMarkdown>{description}</PlanMarkdown>
        <View style={styles.coverageHeader}>
          <Text type="Label2MediumGrey700">{t('insurance.plans.coverage')}</Text>
          <Text type="Label2MediumGrey700">{t('insurance.plans.coverageLimit')}</Text>
        </View>
        {entries.slice(0, ENTRIES_BESIDE_PROMOTION).map((entry) => (
          <CoverageEntryItem key={entry.label} {...entry} iconColor={entryIconColor} />
        ))}
        <View style={props.isPromotionAwaited && styles.awaited}>
          {entries.slice(ENTRIES_BESIDE_PROMOTION).map((entry) => (
            <CoverageEntryItem key={entry.label} {...entry} iconColor={entryIconColor} />
          ))}
          {textEntries.length > 0 && (
            <Text type="Label2MediumGrey700" pt="M" pb="S">
              {t('insurance.plans.otherCoverage')}
            </Text>
          )}
          {textEntries.map((entry) => (
            <PureTextCoverageEntryItem key={entry.label} {...entry} iconColor={entryIconColor} />
          ))}
        </View>
      </View>
      {promotionEntry && (
        <View style={styles.promotion}>
          <PureTextCoverageEntryItem {...promotionEntry} iconColor={entryIconColor} showDivider={false} />
        </View>
      )}
    </PlanFrame>
  );
}

/**
 * flexGrow on the card and on its content lets a short card fill a taller container, which keeps
 * the promotion strip at the foot.
 */
const styles = StyleSheet.create({
  card: { flexGrow: 1 },
  content: { flexGrow: 1, paddingHorizontal: Spacings.L, paddingBottom: Spacings.S },
  header: { flexDirection: 'row', alignItems: 'center', gap: Spacings.S, paddingTop: Spacings.L },
  titleSide: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: Spacings.S },
  price: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    columnGap: Spacings.S,
    minHeight: Spacings.XL,
    marginVertical: Spacings.S,
  },
  coverageHeader: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingTop: Spacings.L,
    paddingBottom: Spacings.S,
  },
  awaited: { opacity: 0 },
  promotion: { paddingHorizontal: Spacings.L, backgroundColor: Colors.Label.progress },
});
