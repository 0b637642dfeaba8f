import { useHomeInsuranceQuoteActions } from '../journey/useHomeInsuranceQuoteActions';

/** Another address for letters starts empty, not as the home's. */
export function useSetSameAddress() {
  const { setUseSameAddress, setCorrespondenceAddress } = useHomeInsuranceQuoteActions();
  return (isSame: boolean) => {
    setUseSameAddress({ useSameAddress: isSame });
    if (!isSame) setCorrespondenceAddress({ correspondenceAddress: null });
  };
}
