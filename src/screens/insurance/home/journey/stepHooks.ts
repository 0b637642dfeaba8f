import { type EventArg, type NavigationAction, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { useTypedSelector } from '#/core/state/hooks';

export const useAreQuestionsAnswered = () =>
  useTypedSelector(({ homeInsurance }) => Boolean(homeInsurance.saleableFloorArea && homeInsurance.occupancyType));

export function useQuoteSelectionCompleted(): boolean {
  const hasPlan = useTypedSelector(({ homeInsurance }) => homeInsurance.plan !== null);
  return useAreQuestionsAnswered() && hasPlan;
}

/** Runs when the second of the two answers is given, or at once if both are there. */
export function useOnOccupancyAndAreaTypeSelected(callback: () => void): void {
  const areAnswered = useAreQuestionsAnswered();
  const run = useEffectEvent(callback);
  useEffect(() => {
    if (areAnswered) run();
  }, [areAnswered]);
}

type RemoveEvent = EventArg<'beforeRemove', true, { action: NavigationAction }>;

/** Runs when the screen in front is about to leave the stack. */
export function useOnNavigateBack(callback: (event: RemoveEvent) => void): void {
  const navigation = useNavigation();
  const run = useEffectEvent(callback);
  useEffect(
    () => navigation.addListener('beforeRemove', (event) => navigation.isFocused() && run(event)),
    [navigation],
  );
}
