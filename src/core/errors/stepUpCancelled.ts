/** The customer closed the step-up that an operation asked for. No alert shows for it. */
export const STEP_UP_CANCELLED = 'ERR_APP_STEP_UP_AUTHENTICATION_CANCELLED';
