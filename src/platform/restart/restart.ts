import { reloadAppAsync } from 'expo';

export const restart = (): void => void reloadAppAsync('The customer asked to start again');
