import type { Bank } from '../../bank/frame/bank.ts';

/** The bank asks about each device that waits for a card as soon as its owner logs in. A returning customer has answered. */
export function answerWalletQuestions({ state }: Pick<Bank, 'state'>): void {
  for (const { walletDevices } of state.cards) for (const device of walletDevices) device.status = 'APPROVED';
}
