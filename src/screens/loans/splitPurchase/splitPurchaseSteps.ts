import { SplitPurchaseLocSteps as Steps } from '../common/state/loanSteps';

/** The steps up to the submission. A promotion leads to the calculator only for those who ask for other tenors. */
export const formStepsOf = (hasPromotion: boolean, wantsOtherTenors: boolean): Steps[] => [
  Steps.INTRO,
  hasPromotion ? Steps.FREE_INSTALMENT_PROMOTION : Steps.ELIGIBLE_LIST,
  ...(hasPromotion && !wantsOtherTenors ? [] : [Steps.CALCULATOR]),
  Steps.ADD_NAME,
  Steps.LEGAL,
  Steps.CONFIRMATION,
];
