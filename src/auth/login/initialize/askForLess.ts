import { GQLError, GQLNetworkError } from '#/core/errors/GQLError';
import { timeoutPromise } from '../timeoutPromise';

/** For how long the whole question stands alone. */
const PATIENCE = 5000;

const isFromBank = (error: unknown) =>
  error instanceof GQLError || (error instanceof GQLNetworkError && error.isTimeout);

/**
 * Where the bank can't answer the whole question, it is asked without the part that hardly anybody needs to log in. So
 * one service that is down, or silent, keeps nobody from locking their card. After a while both questions are open, and
 * the first answer counts, unless that part is needed.
 */
export async function askForLessIfNeeded<Answer>(
  ask: (isWhole: boolean) => Promise<Answer>,
  isEnough: (part: Answer) => boolean = () => true,
): Promise<Answer> {
  const whole = ask(true);
  try {
    const answer = await Promise.race([whole, timeoutPromise(PATIENCE)]);
    if (answer) return answer;
  } catch (error) {
    if (!isFromBank(error)) throw error;
    return ask(false);
  }
  const part = ask(false).then((answer) => (isEnough(answer) ? answer : whole));
  return Promise.race([whole.catch(() => part), part.catch(() => whole)]);
}
