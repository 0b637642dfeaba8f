import { Children, type ReactElement, type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FOR_TWO_ANSWERS, useBriefWait } from '#/components/hooks/useBriefWait';

type TurnProps = {
  /** The answer has come, or failed. */
  isSettled: boolean;
  /** It asks the bank by itself, and does so before its turn. It has no placeholder. */
  asksAhead?: boolean;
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

  const placeholder = next?.props.asksAhead ? undefined : next;
  const ahead = turns.filter(({ key, props }) => props.asksAhead && !order.includes(key));

  return (
    <>
      {[...order, placeholder?.key, ...ahead.map(({ key }) => key)].map((name) => {
        const turn = turns.find(({ key }) => key === name);
        if (!turn?.props.asksAhead) return turn;
        return (
          <View key={name} style={ahead.includes(turn) ? styles.waiting : styles.inTurn}>
            {turn}
          </View>
        );
      })}
      {!(next && isPatient) && footer}
    </>
  );
}

const styles = StyleSheet.create({
  waiting: { display: 'none' },
  // A card that shows nothing takes up no distance either.
  inTurn: { display: 'contents' },
});
