/**
 * Gives a function that runs what it is given one after the other, so that each change starts from what the one
 * before has stored. A failure reaches whoever asked for that change, and holds up no other.
 */
export function takeTurns() {
  let last: Promise<unknown> = Promise.resolve();
  return <Result>(change: () => Promise<Result>): Promise<Result> => {
    const result = last.then(change);
    last = result.catch(() => {});
    return result;
  };
}
