export const RiskLevel = { MedRisk: 0, HighRisk: 1, VeryHighRisk: 2, Fallback: 3, LowRisk: 4, VeryLowRisk: 5 } as const;
export type RiskLevel = (typeof RiskLevel)[keyof typeof RiskLevel];

export type FraudCaseIds = { caseId: string; transactionId: string };

/** A push message may lack any of these. */
export type ReviewParams = Partial<
  FraudCaseIds & {
    amount: number | string;
    currency: string;
    merchant: string;
    last4Acct: string;
    riskLevel: RiskLevel;
  }
>;
