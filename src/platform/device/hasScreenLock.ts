import { getEnrolledLevelAsync, SecurityLevel } from 'expo-local-authentication';

export const hasScreenLock = async (): Promise<boolean> => (await getEnrolledLevelAsync()) !== SecurityLevel.NONE;
