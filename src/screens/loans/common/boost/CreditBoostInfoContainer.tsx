/*
 * Draws a LoanPill without letting the caller choose its picture.
 */
import { LoanPill, type LoanPillProps } from '../LoanPill';

export const CreditBoostInfoContainer = (props: Omit<LoanPillProps, 'picture'>) => <LoanPill {...props} />;
