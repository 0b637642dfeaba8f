/*
 * Gathers the cross-border screens under their route names, so that one dynamic import in the
 * feature loads them together. The keys have to match the routes registered there.
 */
import { CrossBorderInstructionDetailScreen } from './CrossBorderInstructionDetailScreen';
import { CrossBorderFpsFlowScreen } from './flow/CrossBorderFpsFlowScreen';
import { AddCrossBorderContactScreen } from './payees/AddCrossBorderContactScreen';
import { EditCrossBorderContactScreen } from './payees/EditCrossBorderContactScreen';

export const screens = {
  CrossBorderFpsFlowScreen,
  AddCrossBorderContact: AddCrossBorderContactScreen,
  EditCrossBorderContact: EditCrossBorderContactScreen,
  CrossBorderInstructionDetail: CrossBorderInstructionDetailScreen,
};
