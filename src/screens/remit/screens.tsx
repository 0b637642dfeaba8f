import { FeatureStack } from '#/core/navigation/FeatureStack';
import { Routes } from '#/core/navigation/routes';
import { SetOverseaTransferLimitScreen } from '#/screens/remit/gate/SetOverseaTransferLimitScreen';
import { RemitInstructionDetailScreen } from '#/screens/remit/instructions/RemitInstructionDetailScreen';
import { RemitInstructionInputScreen } from '#/screens/remit/instructions/RemitInstructionInputScreen';
import { RemitCompleteScreen } from '#/screens/remit/progress/RemitCompleteScreen';
import { RemitReceiptScreen } from '#/screens/remit/progress/RemitReceiptScreen';
import { AddRecipientPortalScreen } from '#/screens/remit/recipients/AddRecipientPortalScreen';
import { AddRemitRecipientScreen } from '#/screens/remit/recipients/AddRemitRecipientScreen';
import { RecipientDetail } from '#/screens/remit/recipients/RecipientDetail';
import { RemitInputScreen } from '#/screens/remit/transfer/RemitInputScreen';

const RemitStack = () => <FeatureStack name={Routes.RemitStack} initialRouteName={Routes.RemitInput} />;

export const screens = {
  RemitStack,
  RemitInput: RemitInputScreen,
  OverseaTransferLimit: SetOverseaTransferLimitScreen,
  RemitInstructionInput: RemitInstructionInputScreen,
  RemitInstructionDetail: RemitInstructionDetailScreen,
  RemitComplete: RemitCompleteScreen,
  AddRemitRecipient: AddRemitRecipientScreen,
  AddRecipientPortal: AddRecipientPortalScreen,
  RemitRecipientDetail: RecipientDetail,
  RemitReceipt: RemitReceiptScreen,
};
