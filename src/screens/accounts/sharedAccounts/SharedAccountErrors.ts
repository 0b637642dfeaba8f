import './texts';
import { safeGetObjectKeys } from '#/components/strings/safeGetObjectKeys';
import type { ErrorDefinition, TErrorsMap } from '#/core/errors/ErrorDefinition';

export const SharedAccountErrorCodes = {
  maxCountExceeded: 'SHARED_ACCOUNT_MAX_INVITEES',
  duplicatePhoneNumber: 'SHARED_ACCOUNT_DUPLICATE_NUMBER',
  ownNumber: 'SHARED_ACCOUNT_OWN_NUMBER',
  tooManyAccounts: 'ERR_SHARED_ACC_001',
  invalidOrder: 'ERR_SHARED_ACC_002',
  requestClosed: 'ERR_SHARED_ACC_003',
  tooManyLookUps: 'ERR_SHARED_ACC_004',
  somebodyJoined: 'ERR_SHARED_ACC_005',
} as const;

const textsOf = (name: keyof typeof SharedAccountErrorCodes): ErrorDefinition => ({
  titleTransKey: `errors.sharedAccount.${name}.title`,
  descriptionTransKey: `errors.sharedAccount.${name}.description`,
});

export const SharedAccountErrors: TErrorsMap = Object.fromEntries(
  safeGetObjectKeys(SharedAccountErrorCodes).map((name) => [SharedAccountErrorCodes[name], textsOf(name)]),
);
