import { AppError } from './AppError';

export const errorCodeOf = (error: unknown) => (error instanceof AppError ? error.errorCode : undefined);
