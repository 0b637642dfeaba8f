import { InvestmentsVAOrderSuccessScreen } from './confirmation/InvestmentsVAOrderSuccessScreen';
import { InvestmentsVABuyScreen } from './order/InvestmentsVABuyScreen';
import { InvestmentsVASellScreen } from './order/InvestmentsVASellScreen';

export const screens = { InvestmentsVABuyScreen, InvestmentsVASellScreen, InvestmentsVAOrderSuccessScreen };
