/*
 * Gathers the stack and its three screens under their route names, for the feature's lazy import.
 * The stack opens on the restriction screen, and the keys must stay equal to the names in the
 * route table.
 */
import { FeatureStack } from '#/core/navigation/FeatureStack';
import { MCVAdditionalInwardOutwardLimitScreen } from './MCVAdditionalInwardOutwardLimitScreen';
import { MCVBasicTransferLimitScreen } from './MCVBasicTransferLimitScreen';
import { MCVTransferLimitRestrictionScreen } from './MCVTransferLimitRestrictionScreen';

const MCVSameNameTransferStack = () => (
  <FeatureStack name="MCVSameNameTransferStack" initialRouteName="MCVTransferLimitRestrictionScreen" />
);

export const screens = {
  MCVSameNameTransferStack,
  MCVTransferLimitRestrictionScreen,
  MCVBasicTransferLimitScreen,
  MCVAdditionalInwardOutwardLimitScreen,
};
