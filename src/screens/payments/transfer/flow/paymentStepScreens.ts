import type { ComponentType } from 'react';
import { AppToApp } from '#/screens/payments/codes/appToApp/AppToApp';
import { SetQRCode } from '#/screens/payments/codes/SetQRCode';
import { UpiInputPaymentDetails } from '#/screens/payments/codes/unionPay/UpiInputPaymentDetails';
import { ChooseLaisee } from '#/screens/payments/laisee/choose/ChooseLaisee';
import { ChoosePayeeBank } from '#/screens/payments/payees/choose/ChoosePayeeBank';
import { ChoosePayeeFps } from '#/screens/payments/payees/choose/ChoosePayeeFps';
import { ChoosePayeePhoneEmail } from '#/screens/payments/payees/choose/ChoosePayeePhoneEmail';
import type { PaymentSteps } from '#/store/payments/PaymentSteps';
import { ChooseAccount } from '../account/ChooseAccount';
import { InputPaymentDetails } from '../details/InputPaymentDetails';
import { PaymentSuccess } from '../result/PaymentSuccess';
import type { PaymentStepProps } from './PaymentStepProps';
import { SetTransferLimit } from './SetTransferLimit';

/** A step is the body under the flow's bar. It asks for the confirmation with `setIsConfirming(true)`. */
export const paymentStepScreens: Record<PaymentSteps, ComponentType<PaymentStepProps>> = {
  SET_TRANSFER_LIMIT: SetTransferLimit,
  CHOOSE_PAYEE_PHONE_EMAIL: ChoosePayeePhoneEmail,
  CHOOSE_PAYEE_FPS: ChoosePayeeFps,
  CHOOSE_PAYEE_BANK: ChoosePayeeBank,
  CHOOSE_ACCOUNT: ChooseAccount,
  INPUT_DETAILS: InputPaymentDetails,
  SET_QR_CODE: SetQRCode,
  APP_TO_APP: AppToApp,
  UPI_INPUT_DETAILS: UpiInputPaymentDetails,
  CHOOSE_LAISEE: ChooseLaisee,
  SUCCESS: PaymentSuccess,
};
