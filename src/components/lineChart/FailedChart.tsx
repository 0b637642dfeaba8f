import { StyleSheet, View } from 'react-native';
import { Error as ErrorBlock } from '#/designKit/errorBlock/Error';
import { TimeLegend } from './TimeLegend';
import type { ChartDimension } from './types';

type Props = { dimension: ChartDimension; onRetry?: () => unknown };

/** Takes up the room of the chart and its legend, so that the periods below stay under the customer's finger. */
export function FailedChart({ dimension: { height, marginVertical = 0 }, onRetry }: Props) {
  return (
    <View>
      <View style={{ height: height + 2 * marginVertical }} />
      <TimeLegend />
      <View style={[StyleSheet.absoluteFill, styles.failure]}>
        <ErrorBlock imageSize="MODULE" hideDescription onRetryPress={onRetry} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({ failure: { justifyContent: 'center' } });
