import { GQLError, GQLNetworkError } from '#/core/errors/GQLError';

const isFromBank = (error: unknown) =>
  error instanceof GQLError || (error instanceof GQLNetworkError && error.isTimeout);

/**
 * Where the bank can't answer the whole question, it is asked without the part that hardly anybody needs to log in. So
 * one service that is down, or silent, keeps nobody from locking their card.
 */
export async function askForLessIfNeeded<Answer>(ask: (isWhole: boolean) => Promise<Answer>): Promise<Answer> {
  try {
    return await ask(true);
  } catch (error) {
    if (!isFromBank(error)) throw error;
    return ask(false);
  }
}
