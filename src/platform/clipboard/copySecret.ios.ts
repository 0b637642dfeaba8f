import { setStringAsync } from 'expo-clipboard';
import { SECRET_TIME } from './secretTime';

/** The system takes it off again, also while the app is away or closed, and nobody is asked whether Kiv may paste. */
export function copySecret(secret: string): Promise<boolean> {
  return setStringAsync(secret, { ios: { expiresAt: new Date(Date.now() + SECRET_TIME) } }).catch(() => false);
}
