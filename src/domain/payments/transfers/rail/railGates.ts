import { PaymentRailStatusColorCodeEnum as RailColour } from '#/core/graphql/schema.generated';
import { isKorvelBankCode } from '../../payees/banks/bankCodes';
import type { Payee } from '../../payees/model/Payee';

type Controls = { bankAccount: boolean; kiv2Kiv: boolean; fpsProxy: boolean };

const CONTROLS: Record<RailColour, Controls> = {
  [RailColour.Green]: { bankAccount: true, kiv2Kiv: true, fpsProxy: true },
  [RailColour.Amber]: { bankAccount: true, kiv2Kiv: true, fpsProxy: true },
  [RailColour.Orange]: { bankAccount: true, kiv2Kiv: true, fpsProxy: false },
  [RailColour.Red]: { bankAccount: false, kiv2Kiv: true, fpsProxy: false },
  [RailColour.Black]: { bankAccount: false, kiv2Kiv: false, fpsProxy: false },
};

/** Under a colour that is newer than the app all is tried, and the bank refuses what it can't pay. */
export const controlsOf = (colour: RailColour): Controls => CONTROLS[colour] ?? CONTROLS[RailColour.Green];

type KnownPayee = { payee?: Payee; kivCustomerName?: string; chosenBankCode?: string };

/** Whether the money stays here. A customer of this bank can be paid at another. */
export const isKivPayee = ({ payee, kivCustomerName, chosenBankCode }: KnownPayee): boolean =>
  (!chosenBankCode || isKorvelBankCode(chosenBankCode)) &&
  (Boolean(kivCustomerName) || isKorvelBankCode(payee?.account?.bankCode));

/** For a phone number, an e-mail address or an FPS id. */
export function checkPaymentAvailableByStatusCode(colour: RailColour, isKivCustomer = false): boolean {
  const { fpsProxy, kiv2Kiv } = controlsOf(colour);
  return fpsProxy || (kiv2Kiv && isKivCustomer);
}

/** Without a payee, whether any payment may still be possible. */
export function checkFpsStatus(colour: RailColour, data?: KnownPayee): boolean {
  if (!data) return colour !== RailColour.Black;
  const isOpenToAccount = controlsOf(colour).bankAccount && Boolean(data.payee?.account);
  return isOpenToAccount || checkPaymentAvailableByStatusCode(colour, isKivPayee(data));
}
