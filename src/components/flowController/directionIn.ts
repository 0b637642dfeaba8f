import { Directions } from './Directions';

/** A move to a step later in the list slides forward, any other backward. */
export const directionIn =
  <Step>(order: readonly Step[]) =>
  (previous: Step, next: Step): Directions =>
    order.indexOf(next) > order.indexOf(previous) ? Directions.LEFT : Directions.RIGHT;
