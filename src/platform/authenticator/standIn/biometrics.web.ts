import { Aaid, SdkErrorCode } from '../sdkConstants';
import type { SdkTexts } from '../types';
import { prompts } from './prompts';
import { SdkFailure } from './SdkFailure';

export const listBiometrics = async (): Promise<string[]> => [Aaid.deviceFingerprint];

export async function requireBiometric(texts: SdkTexts): Promise<void> {
  if (!(await prompts.confirmBiometric(texts))) throw new SdkFailure(SdkErrorCode.userCancelled, 'Cancelled.');
}
