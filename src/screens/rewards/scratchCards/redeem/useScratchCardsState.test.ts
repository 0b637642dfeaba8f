/*
 * Runs the stack's state hook through a whole round: shuffle, press, redeem, swipe. One test
 * covers a success with hurried taps and a shrinking bank list, the other a refusal followed by a
 * second try. Both start from a helper that renders the hook and reports the stack as ready.
 */
import { act } from '@testing-library/react-native';
import { ScratchCardRewardType } from '#/core/graphql/schema.generated';
import { renderHookWithApp } from '#testing/renderWithApp';
import { useScratchCardsState } from './useScratchCardsState';

const deal = (...ids: string[]) =>
  ids.map((id) => ({ id, prizeAmount: 8, rewardType: ScratchCardRewardType.CashFlat }));

async function open(onRedeem: () => Promise<unknown>, ids = ['a', 'b', 'c']) {
  const view = await renderHookWithApp(
    ({ cards }) => useScratchCardsState({ unscratchedCards: cards, isFestive: false, onRedeem }),
    { initialProps: { cards: deal(...ids) } },
  );
  const stack = () => view.result.current;
  // Reads the top card from the latest render at the moment of the press.
  const press = () => {
    const [top] = stack().cardsToRender;
    if (!top) throw new Error('The stack is empty.');
    return stack().handlePress(top);
  };
  await act(async () => stack().handleStackReady());
  return { ...view, stack, press };
}

test('a card is redeemed once, and keeps its place and picture when the bank’s list has lost it', async () => {
  const onRedeem = jest.fn(async () => undefined);
  const { stack, press, rerender } = await open(onRedeem);
  const before = stack().cardsToRender;
  expect(stack().isStackDisabled).toBe(true);

  // Both presses happen before a new render, so state alone could not stop the second one.
  await act(async () => {
    await Promise.all([press(), press()]);
  });
  // The scratched card is still on top until the swipe, and pressing it again must not redeem it
  // again.
  await act(press);
  expect(onRedeem).toHaveBeenCalledTimes(1);
  expect(stack()).toMatchObject({ stackState: 'scratched', scratchedCard: { id: 'a' }, isStackDisabled: false });

  // A late ready signal must not undo the scratched state.
  await act(async () => stack().handleStackReady());
  expect(stack().stackState).toBe('scratched');

  // The bank now lists b and c only. The hook puts a back in front, so the three cards equal those
  // from the start.
  await rerender({ cards: deal('b', 'c') });
  expect(stack().cardsToRender).toEqual(before);

  // Three cards less the one swiped away leaves two, with b on top.
  await act(async () => stack().handleSwipe());
  expect(stack()).toMatchObject({ stackState: 'shuffling', scratchedCard: undefined, cardsLeft: 2 });
  expect(stack().cardsToRender[0]).toEqual(before[1]);
});

test('a refused card is back on top and can be tried again', async () => {
  const onRedeem = jest.fn().mockRejectedValueOnce(new Error('refused')).mockResolvedValue(undefined);
  const { stack, press } = await open(onRedeem, ['a']);
  const before = stack().cardsToRender;
  await act(async () => {
    await expect(press()).rejects.toThrow('refused');
  });
  expect(stack()).toMatchObject({ stackState: 'ready', cardsToRender: before });

  // The refusal has freed the card's id, so this press reaches the bank. The stack is disabled
  // afterwards because this is the last card.
  await act(press);
  expect(stack()).toMatchObject({ stackState: 'scratched', isStackDisabled: true });
});
