import { Aaid, SdkErrorCode } from '../sdkConstants';
import { prompts } from './prompts';
import { SdkFailure } from './SdkFailure';

export const listBiometrics = async (): Promise<string[]> => [Aaid.deviceFingerprint];

export async function requireBiometric(): Promise<void> {
  if (!(await prompts.confirmBiometric())) throw new SdkFailure(SdkErrorCode.userCancelled, 'Cancelled.');
}
