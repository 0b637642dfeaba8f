export type FactorPageProps = {
  /** The factor has passed, and the step-up tokens are stored. */
  onNext: () => void;
  /** The customer has given this factor up. */
  onCancel: () => void;
  /** Offers a failure to the flow first. True when the flow has dealt with it. */
  takeFailure: (error: unknown) => boolean;
};
