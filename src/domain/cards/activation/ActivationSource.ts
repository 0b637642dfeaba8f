/** Where an activation was started, and where it ends. */
export type ActivationSource = 'Dashboard' | 'CardHub' | 'CardSettings';
