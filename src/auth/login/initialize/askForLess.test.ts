import { passTime } from '#testing/passTime';
import { askForLessIfNeeded } from './askForLess';

const after = <Answer>(seconds: number, answer: Answer) =>
  new Promise<Answer>((resolve) => setTimeout(resolve, seconds * 1000, answer));

test.each([
  { what: 'a silent service is left out', whole: 30, part: 1, isEnough: true, at: 6, answer: 'part' },
  { what: 'a slow connection brings the whole answer', whole: 7, part: 7, isEnough: true, at: 7, answer: 'whole' },
  { what: 'who needs all of it waits', whole: 20, part: 1, isEnough: false, at: 20, answer: 'whole' },
])('$what', async ({ whole, part, isEnough, at, answer }) => {
  jest.useFakeTimers();
  const onAnswer = jest.fn();
  const ask = (isWhole: boolean) => (isWhole ? after(whole, 'whole') : after(part, 'part'));
  void askForLessIfNeeded(ask, () => isEnough).then(onAnswer);
  await passTime(at * 1000 - 1);
  expect(onAnswer).not.toHaveBeenCalled();
  await passTime(1);
  expect(onAnswer).toHaveBeenCalledWith(answer);
});
