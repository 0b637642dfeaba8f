export const RedemptionCodeServiceCodes = {
  invalidInvitationCode: 'ERR_RDM_101',
  invitationCodeAlreadySet: 'ERR_RDM_102',
  mgmRedemptionCodeNotFound: 'ERR_RDM_103',
  invitationCodeNotFound: 'ERR_RDM_104',
  mgmCodeDisallow: 'ERR_RDM_105',
  mgmCodeSwitchOffTemporarily: 'ERR_RDM_201',
  redemptionCodeSwitchOffTemporarily: 'ERR_RDM_202',
  codeApiRateLimitBreached: 'ERR_RDM_203',
  mgmCodeBlockedByReferrer: 'ERR_RDM_204',
  invitationCodeSwitchOffTemporarily: 'ERR_RDM_205',
  invitationCodeDisabled: 'ERR_RDM_206',
  invitationCodeNotInDateRange: 'ERR_RDM_207',
  noActiveMgmCampaign: 'ERR_RDM_208',
  reachQuotaLimitation: 'ERR_RDM_209',
} as const;

const TRIES_BEFORE_HINT = 3;

/** Whether the code was refused as wrong, or cannot be used at present. */
export function refusalKindOf(errorCode: string | null): 'wrong' | 'unusable' | undefined {
  if (!Object.values(RedemptionCodeServiceCodes).some((code) => code === errorCode)) return undefined;
  return errorCode?.startsWith('ERR_RDM_1') ? 'wrong' : 'unusable';
}

type Form = { errorCode: string | null; hasCode: boolean; submissions: number; isFocused: boolean };

/** When the form says that the applicant can also go on without a code. */
export function needsInvitationCodeAttention({ errorCode, hasCode, submissions, isFocused }: Form): boolean {
  const kind = hasCode ? refusalKindOf(errorCode) : undefined;
  return kind === 'unusable' || (kind === 'wrong' && submissions >= TRIES_BEFORE_HINT) || isFocused;
}
