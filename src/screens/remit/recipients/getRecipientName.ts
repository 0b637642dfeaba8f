import type { RemitRecipient } from '#/domain/remit/remitSlice';

export const getRecipientName = ({
  nickname,
  accountHolderName,
}: Pick<RemitRecipient, 'nickname' | 'accountHolderName'>) => nickname || accountHolderName;
