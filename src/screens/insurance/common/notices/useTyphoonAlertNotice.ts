/*
 * Binds the general service-notice hook to one insurance notice key.
 */
import { useServiceNotice } from './useServiceBannerQuery';

export const useTyphoonAlertNotice = () => useServiceNotice('insurance', 'insurance-service-notice-typhoon-alert');
