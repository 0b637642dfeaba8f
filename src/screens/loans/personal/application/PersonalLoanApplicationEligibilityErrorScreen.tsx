import { NavigationService } from '#/core/navigation/NavigationService';
import { BorrowingObstaclePage } from '#/domain/loans/obstacles/BorrowingObstaclePage';
import { usePersonalLoanEligibilityUseCase } from '../../hub/usePersonalLoanEligibilityUseCase';

export function PersonalLoanApplicationEligibilityErrorScreen() {
  const { instalmentLoan } = usePersonalLoanEligibilityUseCase().eligibility;
  return <BorrowingObstaclePage reasons={instalmentLoan.rejectionCodes} onClose={NavigationService.goBack} />;
}
