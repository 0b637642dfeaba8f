import type { ImageType } from '#/designKit/theme/ImageType';
import { FeatureCardBackground, KivPlusFeatureCardBackground } from './FeatureCardBackground';

type Props = { isKivPlus: boolean };

const ProductBackground = ({ isKivPlus, regular, kivPlus }: Props & Record<'regular' | 'kivPlus', ImageType>) =>
  isKivPlus ? <KivPlusFeatureCardBackground imageType={kivPlus} /> : <FeatureCardBackground imageType={regular} />;

export const RewardFeatureCardBackground = (props: Props) => (
  <ProductBackground {...props} regular="rewardDashboard" kivPlus="kivPlusRewardCard" />
);
export const CreditFeatureCardBackground = (props: Props) => (
  <ProductBackground {...props} regular="creditDashboard" kivPlus="kivPlusCreditCard" />
);
export const InvestFeatureCardBackground = (props: Props) => (
  <ProductBackground {...props} regular="investCard" kivPlus="kivPlusInvestCard" />
);
export const LoanFeatureCardBackground = (props: Props) => (
  <ProductBackground {...props} regular="loanDashboard" kivPlus="kivPlusBorrowCard" />
);
export const PayrollFeatureCardBackground = (props: Props) => (
  <ProductBackground {...props} regular="payrollCard" kivPlus="kivPlusPayrollCard" />
);
export const InsuranceFeatureBackgroundCard = (props: Props) => (
  <ProductBackground {...props} regular="insuranceCard" kivPlus="kivPlusInsureCard" />
);
