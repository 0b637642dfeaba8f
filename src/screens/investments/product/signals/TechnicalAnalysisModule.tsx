/*
 * Draws the technical analysis panel: a strength box for one horizon's score, then a list of
 * pattern events that open in place to show their figures. Which row is open is decided by the
 * caller through selectedId and onSelect, so the module itself keeps only whether expired events
 * are shown. Each render splits the events by isExpired, picks the list to show, and hands each
 * event to a row along with the caller's price formatter. Loading, failure and an empty list each
 * replace the rows, while the score and the expired toggle are drawn independently of them.
 */
import '../texts';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDayjsi18n } from '#/components/calendar/useDayjsi18n';
import { CenteredLoadingWheel } from '#/components/centeredLoadingWheel/CenteredLoadingWheel';
import { CircleView } from '#/components/gradientShapes/CircleView';
import { floatToPercentage } from '#/components/numbers/percentages';
import { CollapsibleToggle } from '#/components/toggle/CollapsibleToggle';
import type { QueryStatus } from '#/core/graphql/useQueryState';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { PressableOpacity } from '#/designKit/button/PressableOpacity';
import { Error as ErrorBlock } from '#/designKit/errorBlock/Error';
import { Icon } from '#/designKit/icon/Icon';
import { Module } from '#/designKit/moduleContainer/Module';
import { Pill, PillType } from '#/designKit/pill/Pill';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { KeyValue } from '../blocks/KeyValue';
import type { TradingSignalEventFragment } from '../chart/stockChart.generated';
import { getPatternKey } from './signalPatterns';
import { getDirectionKey } from './signalScores';
import { getSignalLook } from './signalStyles';
import { TradingSignalStrength } from './TradingSignalStrength';

const SIGNAL_ICON_SIZE = 28;
const COLLAPSABLE_BUTTON_SIZE = 20;
/**
 * Lines the details up with the title above: the 28 wide icon plus the 18 left margin of the texts
 * makes 46. Change it together with either of those.
 */
const DETAILS_INDENT = 46;
/**
 * A fraction, not a percentage, and inclusive: an accuracy of 0.75 gets the pill, 0.74 does not.
 */
const HIGH_ACCURACY = 0.75;

/**
 * The row holds no state of its own. It is told whether it is open and reports presses, so the
 * parent can keep at most one selected id.
 */
type RowProps = {
  event: TradingSignalEventFragment;
  isExpanded: boolean;
  onPress: () => void;
  formatPrice: (price: number) => string;
};

/**
 * Builds the figures on every render, though they are drawn only when the row is expanded. The
 * header is the press target; the details lie outside it, so a press on them does not close the
 * row.
 */
function SignalRow({ event, isExpanded, onPress, formatPrice }: RowProps) {
  const t = useTranslation();
  const dates = useDayjsi18n();
  // An event has a direction but no graded score. Only the sign matters to getSignalLook and
  // getDirectionKey, so 1 and -1 are enough to get the arrow, the colours and the spoken label.
  const score = event.isBullish ? 1 : -1;
  const { color, ground, icon } = getSignalLook(score);
  const title = t(getPatternKey(event.pattern, 'title'));
  const day = (date: string) => dates.getLocalisedFormat('dayMonthYear', date);
  // The target and its range exist only with a targetPrice. When that is null, both entries are
  // null and the filter drops them, leaving three rows instead of five. The titles also serve as
  // React keys below, so two entries must not share one.
  const details = [
    { keyTitle: t('investments.tradingSignal.analysis.price'), value: formatPrice(event.price) },
    event.targetPrice && {
      keyTitle: t('investments.tradingSignal.analysis.target'),
      value: formatPrice(event.targetPrice.price),
    },
    event.targetPrice && {
      keyTitle: t('investments.tradingSignal.analysis.range'),
      value: `${formatPrice(event.targetPrice.lower)} – ${formatPrice(event.targetPrice.upper)}`,
    },
    { keyTitle: t('investments.tradingSignal.analysis.holdsUntil'), value: day(event.expiryDate) },
    { keyTitle: t('investments.tradingSignal.analysis.accuracy'), value: floatToPercentage(event.accuracy, 0) },
  ].filter((detail) => detail !== null);

  return (
    <View>
      <PressableOpacity aria-expanded={isExpanded} onPress={onPress} viewStyle={styles.row}>
        <CircleView size={SIGNAL_ICON_SIZE} backgroundColor={ground}>
          {icon && <Icon name={icon} size={16} color={color} aria-label={t(getDirectionKey(score))} />}
        </CircleView>
        <View style={styles.texts}>
          <Text type="Label1BoldBlack">{title}</Text>
          <Text type="Label2LightGrey700">{day(event.date)}</Text>
        </View>
        {event.accuracy >= HIGH_ACCURACY && (
          <View>
            <Pill type={PillType.FREQUENCY} text={t('investments.tradingSignal.analysis.highAccuracy')} />
          </View>
        )}
        <Icon name={isExpanded ? 'chevronUp' : 'chevronDown'} size={COLLAPSABLE_BUTTON_SIZE} />
      </PressableOpacity>
      {isExpanded && (
        <View style={styles.details}>
          <Text type="Label1LightGrey700">{t(getPatternKey(event.pattern, 'description'))}</Text>
          {details.map((detail) => (
            <KeyValue key={detail.keyTitle} valueFontType="Label1MediumBlack" {...detail} />
          ))}
        </View>
      )}
    </View>
  );
}

type Props = QueryStatus & {
  score: number | null | undefined;
  events: readonly TradingSignalEventFragment[];
  /**
   * Undefined means that no row is open.
   */
  selectedId: string | undefined;
  onSelect: (id: string | undefined) => void;
  formatPrice: (price: number) => string;
};

/** A horizon's score, and the patterns behind it. The selected one is also marked on the chart. */
export function TechnicalAnalysisModule(props: Props) {
  const { score, events, selectedId, onSelect, formatPrice, isLoading, hasError, refetch } = props;
  const t = useTranslation();
  // Lives in the component, so expired events are hidden again after a remount.
  const [showsExpired, setShowsExpired] = useState(false);
  // Counted from all events and not from the shown ones, so the toggle stays in place after the
  // expired events have been revealed and can hide them again.
  const expired = events.filter(({ isExpired }) => isExpired);
  // Filtering keeps the caller's order, and revealing expired events puts them back in their
  // original places rather than at the end.
  const shown = showsExpired ? events : events.filter(({ isExpired }) => !isExpired);

  // The order of the checks matters: an empty list says nothing while loading or after a failure,
  // so the empty text must come after both.
  function renderSignals() {
    if (isLoading) return <CenteredLoadingWheel />;
    if (hasError) {
      return (
        <ErrorBlock
          imageSize="MODULE"
          titleWhenOnline={t('investments.tradingSignal.analysis.failed')}
          hideDescription
          onRetryPress={refetch}
        />
      );
    }
    // Also reached when all the events have expired and are hidden. The empty text then stands
    // above the toggle that reveals them.
    if (shown.length === 0) {
      return (
        <Text type="Label1LightGrey700" textAlign="center">
          {t('investments.tradingSignal.analysis.empty')}
        </Text>
      );
    }
    // Pressing the open row sends undefined and closes it; pressing another sends that row's id,
    // which closes the former one because a single id is compared with each row.
    return shown.map((event) => (
      <SignalRow
        key={event.id}
        event={event}
        isExpanded={event.id === selectedId}
        onPress={() => onSelect(event.id === selectedId ? undefined : event.id)}
        formatPrice={formatPrice}
      />
    ));
  }

  // The strength box depends on the type of the score and not on its truthiness, so a score of 0
  // is still drawn as neutral, while null and undefined leave the box out.
  return (
    <Module
      headerTitle={t('investments.tradingSignal.analysis.title')}
      headerButtonIcon="moreInfo"
      onHeaderButtonPress={() => NavigationService.navigateWithParams(Routes.StockTradingSignalInfo)}
      moduleBodyStyle={styles.body}
    >
      {typeof score === 'number' && <TradingSignalStrength score={score} />}
      {renderSignals()}
      {expired.length > 0 && (
        <CollapsibleToggle
          icon={showsExpired ? 'chevronUp' : 'chevronDown'}
          text={t(
            showsExpired
              ? 'investments.tradingSignal.analysis.hideExpired'
              : 'investments.tradingSignal.analysis.showExpired',
          )}
          onPress={() => setShowsExpired(!showsExpired)}
        />
      )}
    </Module>
  );
}

const styles = StyleSheet.create({
  body: { gap: Spacings.M },
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 44 },
  texts: { flex: 1, marginLeft: 18, marginRight: Spacings.S },
  details: { gap: Spacings.XS, paddingLeft: DETAILS_INDENT, paddingTop: Spacings.XS },
});
