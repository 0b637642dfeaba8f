import './texts';
import '#/core/errors/texts';
import type { TErrorsMap } from '#/core/errors/ErrorDefinition';

export const OffboardingAppErrorCodes = {
  noOffboardingInState: 'ERR_APP_NO_OFFBOARDING_IN_STATE',
  noDataInOffboardingResponse: 'ERR_APP_NO_DATA_OFFBOARDING_RESPONSE',
  generic: 'ERR_APP_OFFBOARDING_GENERIC',
} as const;
export type OffboardingAppErrorCodes = (typeof OffboardingAppErrorCodes)[keyof typeof OffboardingAppErrorCodes];

export const OffboardingErrorCodes = {
  requirementOpen: 'ERR_CUST_060',
  dependentOpen: 'ERR_CUST_061',
  moreCashback: 'ERR_CUST_062',
  /** Another phone has cancelled the closure. The flow says so itself, so that no alert does. */
  cancelled: 'ERR_CUST_063',
} as const;
type OffboardingErrorCodes = (typeof OffboardingErrorCodes)[keyof typeof OffboardingErrorCodes];

export const OffboardingAppErrors: TErrorsMap<
  OffboardingAppErrorCodes | Exclude<OffboardingErrorCodes, typeof OffboardingErrorCodes.cancelled>
> = {
  [OffboardingErrorCodes.requirementOpen]: {
    titleTransKey: 'errors.ERR_CUST_060.title',
    descriptionTransKey: 'errors.ERR_CUST_060.description',
  },
  [OffboardingErrorCodes.dependentOpen]: {
    titleTransKey: 'errors.ERR_CUST_061.title',
    descriptionTransKey: 'errors.ERR_CUST_061.description',
  },
  [OffboardingErrorCodes.moreCashback]: {
    titleTransKey: 'errors.ERR_CUST_062.title',
    descriptionTransKey: 'errors.ERR_CUST_062.description',
  },
  [OffboardingAppErrorCodes.noOffboardingInState]: {
    titleTransKey: 'common.errors.modularError.title',
    descriptionTransKey: 'common.errors.modularError.description',
  },
  [OffboardingAppErrorCodes.noDataInOffboardingResponse]: {
    titleTransKey: 'common.errors.modularError.title',
    descriptionTransKey: 'common.errors.modularError.description',
  },
  [OffboardingAppErrorCodes.generic]: {
    titleTransKey: 'common.errors.modularError.title',
    descriptionTransKey: 'common.errors.modularError.description',
  },
};
