import { type Day, toHongKongDay } from '#/components/dates/hongKongTime';
import { Journey, Logger, Squad } from '#/core/log/Logger';
import { AsyncStorageKeys } from '#/core/storage/AsyncStorageKeys';
import { getItem, setItem } from '#/core/storage/storage';

declare module '#/core/storage/AsyncStorageKeys' {
  interface StorageKeys {
    SPLASH_SCREEN_HISTORY: true;
    SPLASH_SCREEN_LOGINS: true;
  }
}

/** The logins on this phone, and the last day that began with a splash screen. */
type SplashLogins = { count: number; day?: Day; isDue: boolean };

const logFailure = (error: unknown) =>
  Logger.warn(error, {}, { squad: Squad.MARKETING_TECH, journey: Journey.DASHBOARD });

/**
 * One splash screen a day is enough, and none greets a customer who has just set up this phone. A storage that fails
 * costs a splash screen, never the login.
 */
export async function updateLoginDataForSplashScreen(): Promise<void> {
  try {
    const { count = 0, day = '' } = (await getItem<SplashLogins>(AsyncStorageKeys.SPLASH_SCREEN_LOGINS)) ?? {};
    const today = toHongKongDay(new Date());
    const isDue = count > 0 && day < today;
    await setItem(AsyncStorageKeys.SPLASH_SCREEN_LOGINS, { count: count + 1, day: isDue ? today : day, isDue });
  } catch (error) {
    logFailure(error);
  }
}

export type SplashRecord = { history: readonly string[]; isDue: boolean; loginCount: number };

export async function readSplashRecord(): Promise<SplashRecord> {
  try {
    const logins = await getItem<SplashLogins>(AsyncStorageKeys.SPLASH_SCREEN_LOGINS);
    const history = await getItem(AsyncStorageKeys.SPLASH_SCREEN_HISTORY);
    return {
      history: Array.isArray(history) ? history : [],
      isDue: logins?.isDue === true,
      loginCount: logins?.count ?? 0,
    };
  } catch (error) {
    logFailure(error);
    return { history: [], isDue: false, loginCount: 0 };
  }
}

/** Records a showing. It was this login's. */
export async function storeHistory(id: string, resetHistory: boolean): Promise<void> {
  try {
    const { history } = await readSplashRecord();
    await setItem(AsyncStorageKeys.SPLASH_SCREEN_HISTORY, resetHistory ? [id] : [...history, id]);
    const logins = await getItem<SplashLogins>(AsyncStorageKeys.SPLASH_SCREEN_LOGINS);
    if (logins) await setItem(AsyncStorageKeys.SPLASH_SCREEN_LOGINS, { ...logins, isDue: false });
  } catch (error) {
    logFailure(error);
  }
}
