import type { ComponentType } from 'react';
import type { PaymentSteps } from '#/domain/payments/transfers/PaymentSteps';
import { AppToApp } from '../../codes/appToApp/AppToApp';
import { SetQRCode } from '../../codes/SetQRCode';
import { UpiInputPaymentDetails } from '../../codes/unionPay/UpiInputPaymentDetails';
import { ChooseLaisee } from '../../laisee/choose/ChooseLaisee';
import { ChoosePayeeBank } from '../../payees/choose/ChoosePayeeBank';
import { ChoosePayeeFps } from '../../payees/choose/ChoosePayeeFps';
import { ChoosePayeePhoneEmail } from '../../payees/choose/ChoosePayeePhoneEmail';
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
