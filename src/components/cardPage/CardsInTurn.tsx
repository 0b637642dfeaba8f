import { Children, type ReactElement, type ReactNode, useState } from 'react';
import { FOR_TWO_ANSWERS, useBriefWait } from '#/components/hooks/useBriefWait';

type TurnProps = {
  /** The answer has come, or failed. */
  isSettled: boolean;
  /** The card, or its placeholder. A card that concerns few customers is absent until then. */
  children: ReactNode;
};

export function Turn({ children }: TurnProps) {
  return children;
}

type Props = { children: readonly ReactElement<TurnProps, typeof Turn>[]; footer?: ReactNode };

/**
 * Cards that load apart. Each waits for those above it, so that no late answer moves a row away from a finger. One that
 * keeps the others waiting for long stands behind them.
 */
export function CardsInTurn({ children, footer }: Props) {
  const turns = Children.toArray(children) as ReactElement<TurnProps>[];
  const isPatient = useBriefWait(
    turns.some(({ props }) => !props.isSettled),
    FOR_TWO_ANSWERS,
  );
  const [order, setOrder] = useState<readonly (string | null)[]>([]);

  const waiting = turns.filter(({ key }) => !order.includes(key));
  const next = waiting.find(({ props }) => !props.isSettled);
  const arrived =
    next && isPatient ? waiting.slice(0, waiting.indexOf(next)) : waiting.filter(({ props }) => props.isSettled);
  if (arrived.length > 0) setOrder([...order, ...arrived.map(({ key }) => key)]);

  return (
    <>
      {[...order, next?.key].map((name) => turns.find(({ key }) => key === name))}
      {!(next && isPatient) && footer}
    </>
  );
}
