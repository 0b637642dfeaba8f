/*
 * Draws a placeholder module of grey bars, a heading, several full-width lines and a shorter last
 * one, for the hub's modules to show while loading.
 */
import { View } from 'react-native';
import { Module } from '#/designKit/moduleContainer/Module';
import { RectangleLoadingSkeleton } from '#/designKit/skeleton/RectangleLoadingSkeleton';
import { Spacings } from '#/designKit/theme/Spacings';

/**
 * The names serve only as React keys, and their number sets how many full-width bars appear.
 */
const LINES = ['first', 'second', 'third', 'fourth'];

export function LoadingSkeletons() {
  return (
    <Module>
      <View style={{ marginBottom: Spacings.ML }}>
        <RectangleLoadingSkeleton width={200} height={22} borderRadius="l" />
      </View>
      <View style={{ gap: Spacings.M }}>
        {LINES.map((line) => (
          <RectangleLoadingSkeleton key={line} width="100%" height={14} borderRadius="l" />
        ))}
        <RectangleLoadingSkeleton width={220} height={16} borderRadius="l" />
      </View>
    </Module>
  );
}
