import { RdxOobStatus } from '#/core/graphql/schema.generated';

export type RdxOobVerificationScreen = 'PROMPT' | 'APPROVED' | 'REJECTED' | 'EXPIRED';

/** An answer shows even after the time limit. */
export function getInitialScreen(millisecondsLeft: number, status: RdxOobStatus): RdxOobVerificationScreen {
  if (status === RdxOobStatus.Approved) return 'APPROVED';
  if (status === RdxOobStatus.Rejected) return 'REJECTED';
  if (millisecondsLeft <= 0 || status === RdxOobStatus.Expired) return 'EXPIRED';
  return status === RdxOobStatus.Pending ? 'PROMPT' : 'REJECTED';
}
