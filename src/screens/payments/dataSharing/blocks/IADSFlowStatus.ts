export const IADSFlowStatus = {
  None: 'None',
  Loading: 'Loading',
  Sharing: 'Sharing',
  Decline: 'Decline',
  DoNotShare: 'DoNotShare',
  Removed: 'Removed',
  Revoke: 'Revoke',
  TimeOut: 'TimeOut',
  RedirectionFailed: 'RedirectionFailed',
  RedirectionFailedMax: 'RedirectionFailedMax',
} as const;
export type IADSFlowStatus = keyof typeof IADSFlowStatus;
