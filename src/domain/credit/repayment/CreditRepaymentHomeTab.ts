export const CreditRepaymentHomeTab = { PAY: 'PAY', SCHEDULE: 'SCHEDULE' } as const;
export type CreditRepaymentHomeTab = keyof typeof CreditRepaymentHomeTab;
