import { ErrorService } from '#/core/errors/ErrorService';

/** Always rejects. Callers leave that uncaught, so that the global handler shows the alert. */
const handleInsuranceError = async (error: unknown) => ErrorService.handleErrors<never>(error, {});

export const useInsuranceErrorHandler = () => ({ handleInsuranceError });
