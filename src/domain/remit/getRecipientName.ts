/*
 * Gives the nickname, or the account holder's name when that is empty.
 */
import type { RemitRecipient } from './remitSlice';

export const getRecipientName = ({
  nickname,
  accountHolderName,
}: Pick<RemitRecipient, 'nickname' | 'accountHolderName'>) => nickname || accountHolderName;
