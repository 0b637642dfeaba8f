import { AutoCardActivationScreen } from './AutoCardActivationScreen';
import { CardActivationFlowScreen } from './CardActivationFlowScreen';
import { CardActivationSuccessScreen } from './CardActivationSuccessScreen';
import { ChangeCardPinScreen } from './ChangeCardPinScreen';

export const screens = {
  CardActivation: CardActivationFlowScreen,
  CardActivationSuccess: CardActivationSuccessScreen,
  AutoCardActivation: AutoCardActivationScreen,
  ChangeCardPin: ChangeCardPinScreen,
};
