import { type ReactNode, useId } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/texts/useTranslation';
import { ChartContainer, type ChartContainerProps } from './ChartContainer';
import { ChartCursor } from './ChartCursor';
import { ChartScrubber } from './ChartScrubber';
import { CursorLabel } from './CursorLabel';
import { LineChartPath, type LineChartPathProps } from './LineChartPath';
import type { ChartPoint } from './types';
import type { Pointer } from './usePointer';
import './texts';

interface LineChartProps
  extends LineChartPathProps,
    Pick<ChartContainerProps, 'dimension' | 'gradientBackground' | 'containerStyle'> {
  /** One record, or two for a span between two fingers. Without any, the chart cannot be scrubbed. */
  pointers?: readonly Pointer[];
  /** While set, the line is a placeholder and has no values to show. */
  isLoading?: boolean;
  timestampFormatter?: (time: string) => string;
  valueFormatter?: (value: number) => string;
  accessibilityLabel?: string;
  /** Follow the drawing: legends and labels. */
  children?: ReactNode;
}

export function LineChart({
  dimension,
  gradientBackground,
  containerStyle,
  pointers = [],
  isLoading,
  timestampFormatter,
  valueFormatter,
  accessibilityLabel,
  strokeWidth = 2,
  children,
  ...path
}: LineChartProps) {
  const t = useTranslation();
  const instanceId = useId();
  const { pathResponse, strokeColor } = path;

  function describe({ x, y }: ChartPoint): string {
    return `${timestampFormatter?.(String(x)) ?? x}, ${valueFormatter?.(y) ?? y}`;
  }

  const cursors =
    pathResponse?.line && pointers.length > 0 && !isLoading ? (
      <View style={[styles.cursors, { width: dimension.width, height: dimension.height }]}>
        {pointers.map((pointer, order) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a pointer is known by its order alone
          <ChartCursor key={order} pointer={pointer} color={strokeColor} />
        ))}
        <CursorLabel
          pointers={pointers}
          chartWidth={dimension.width}
          timestampFormatter={timestampFormatter}
          valueFormatter={valueFormatter}
        />
        <ChartScrubber
          pathResponse={pathResponse}
          pointers={pointers}
          label={accessibilityLabel ?? t('lineChart.label')}
          describe={describe}
        />
      </View>
    ) : null;

  return (
    <ChartContainer
      dimension={dimension}
      containerStyle={containerStyle}
      // Identifiers are global in a browser: two charts would share the first one's colours.
      gradientBackground={
        gradientBackground && { ...gradientBackground, gradientFillId: gradientBackground.gradientFillId + instanceId }
      }
      gradientArea={gradientBackground && pathResponse?.area}
      elementsAfter={
        <>
          {cursors}
          {children}
        </>
      }
    >
      <LineChartPath {...path} strokeWidth={strokeWidth} />
    </ChartContainer>
  );
}

const styles = StyleSheet.create({ cursors: { position: 'absolute', top: 0, left: 0 } });
