/*
 * Offers a pill about the credit boost that opens a drawer with the details. The pill's wording
 * depends on whether the current loan already uses the boost.
 */
import './texts';
import type { StyleProp, ViewStyle } from 'react-native';
import { useTranslation } from '#/core/texts/useTranslation';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { addsToLimit, type CreditBoostFigures } from '#/domain/loans/boost/creditBoostRules';
import { inWholeHkd } from '../loanAmounts';
import { CreditBoostDetailsDrawer } from './CreditBoostDetailsDrawer';
import { CreditBoostInfoContainer } from './CreditBoostInfoContainer';

type Props = { figures: CreditBoostFigures | undefined; isTaken: boolean; style?: StyleProp<ViewStyle> };

/** Shows nothing to a customer who has no use for a boost. */
export function CreditBoostLink({ figures, isTaken, style }: Props) {
  const t = useTranslation();
  const { isVisible, show, hide } = useIsVisible();
  // A loan that takes the boost keeps the pill even if addsToLimit says no. This return must stay
  // below the hooks, which have to run on each render.
  if (!figures || !(isTaken || addsToLimit(figures))) return null;
  const amount = inWholeHkd(figures.maxAmountToBorrowWithoutBoost);
  // Only the link wording names an amount, the most that can be borrowed before a boost is needed.
  const text = isTaken ? t('loanOnCard.creditBoost.inUse') : t('loanOnCard.creditBoost.link', { amount });
  return (
    <>
      <CreditBoostInfoContainer text={text} onPress={show} style={style} />
      <CreditBoostDetailsDrawer figures={figures} isVisible={isVisible} onDismiss={hide} />
    </>
  );
}
