/*
 * Wraps its children in the plan's gradient box with a matching border, and spaces them evenly.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Gradients } from '#/designKit/colors/Gradients';
import { GradientView } from '#/designKit/gradientView/GradientView';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';

/**
 * The gradient runs from one corner to the opposite one. Both points live outside the component,
 * so GradientView gets the same objects on each render.
 */
const START = { x: 1, y: 1 };
const END = { x: 0, y: 0 };

/** A block on the plan's own ground. */
export function KivPlusModule({ children }: { children: ReactNode }) {
  return (
    <GradientView
      colors={Gradients.KivPlus.Fill}
      start={START}
      end={END}
      style={styles.block}
      gradientBorderProps={{ gradient: 'kivPlusStroke' }}
    >
      {children}
    </GradientView>
  );
}

const styles = StyleSheet.create({
  block: { gap: Spacings.M, padding: Spacings.L, borderRadius: Theme.borderRadius.xl },
});
