import { cancelScheduledNotificationAsync } from 'expo-notifications';

export const cancelScheduled = (id: string): Promise<void> => cancelScheduledNotificationAsync(id);
