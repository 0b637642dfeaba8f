import type { SavedRate } from '#/domain/accounts/depositsSlice';

export const getPairName = ({ buyCurrency, sellCurrency }: SavedRate) => `${buyCurrency}/${sellCurrency}`;
