/** A simulator shares the computer's loopback address; an Android device gets it through `adb reverse`. */
export const localBankUrl = process.env.EXPO_PUBLIC_LOCAL_BANK_URL ?? 'http://localhost:4000';
