import { CrossBorderFpsFlowScreen } from '#/screens/remit/crossBorder/flow/CrossBorderFpsFlowScreen';
import { AddCrossBorderContactScreen } from '#/screens/remit/crossBorder/payees/AddCrossBorderContactScreen';
import { EditCrossBorderContactScreen } from '#/screens/remit/crossBorder/payees/EditCrossBorderContactScreen';
import { CrossBorderInstructionDetailScreen } from './CrossBorderInstructionDetailScreen';

export const screens = {
  CrossBorderFpsFlowScreen,
  AddCrossBorderContact: AddCrossBorderContactScreen,
  EditCrossBorderContact: EditCrossBorderContactScreen,
  CrossBorderInstructionDetail: CrossBorderInstructionDetailScreen,
};
