import type { RemitRecipient } from '#/store/remit/remitSlice';

export const getRecipientName = ({
  nickname,
  accountHolderName,
}: Pick<RemitRecipient, 'nickname' | 'accountHolderName'>) => nickname || accountHolderName;
