import './texts';
import { RedemptionCodeServiceCodes as Codes, refusalKindOf } from '../../invitation/invitationCodeRules';

const REASONS = new Map([
  [Codes.invitationCodeAlreadySet, 'rewards.joinByCode.refused.joined'],
  [Codes.mgmCodeDisallow, 'rewards.joinByCode.refused.newCustomers'],
  [Codes.invitationCodeNotInDateRange, 'rewards.joinByCode.refused.notRunning'],
  [Codes.reachQuotaLimitation, 'rewards.joinByCode.refused.full'],
] as const);

/** Why a code was refused, as a text key; nothing for an error that has nothing to do with the code. */
export function getRefusalText(errorCode: string | undefined) {
  for (const [code, key] of REASONS) if (code === errorCode) return key;
  const kind = refusalKindOf(errorCode ?? null);
  return kind && (`rewards.joinByCode.refused.${kind}` as const);
}
