export const QrActions = { SCAN: 'SCAN', SHOW: 'SHOW' } as const;
export type QrActions = keyof typeof QrActions;
