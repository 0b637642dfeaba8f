/*
 * Wraps a progress card's content in a flat pressable card, which is disabled when no press
 * handler is given.
 */
import type { ReactNode } from 'react';
import { PressableCard } from '#/components/pressableCard/PressableCard';

/**
 * Shared with ProgressItem, whose border must follow the same corners.
 */
export const PROGRESS_CARD_RADIUS = 18;

type Props = { onPress?: () => void; children: ReactNode };

/** The frame of a progress card. */
export const ProgressCardSkeleton = ({ onPress, ...props }: Props) => (
  <PressableCard
    {...props}
    onPress={onPress}
    isDisabled={!onPress}
    borderRadius={PROGRESS_CARD_RADIUS}
    disableShadow
    overlayOpacity={0.03}
  />
);
