import { DigitalCardDetail, type DigitalCardDetailProps } from './DigitalCardDetail';

/** The face speaks for itself, unless something is wrong with the card. */
export const DigitalCardTagline = (props: DigitalCardDetailProps) =>
  props.hasError || props.lockReason ? <DigitalCardDetail {...props} /> : null;
