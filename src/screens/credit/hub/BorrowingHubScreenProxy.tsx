import { useIsBorrowingHubV2 } from '../borrowings/useIsBorrowingHubV2';
import { LoanHubScreen } from '../loanHub/LoanHubScreen';
import { BorrowingHubScreen } from './BorrowingHubScreen';

export function BorrowingHubScreenProxy() {
  return useIsBorrowingHubV2() ? <BorrowingHubScreen /> : <LoanHubScreen />;
}
