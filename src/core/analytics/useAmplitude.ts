import { useEffect } from 'react';
import { useTypedSelector } from '#/core/state/hooks';
import { amplitudeInstance } from './vendors/amplitudeInstance';

/** Keeps Amplitude's user in step with the customer to whom the phone is bound. */
export function useAmplitude(): void {
  const customerId = useTypedSelector((state) => state.auth.customerId);

  useEffect(() => {
    if (customerId) {
      amplitudeInstance.setCustomerId(customerId);
    } else {
      amplitudeInstance.clearCustomerId();
      amplitudeInstance.clearUserProperties();
    }
  }, [customerId]);
}
