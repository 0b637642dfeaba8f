import '#/core/errors/texts';
import type { ReactNode } from 'react';
import { BorrowingObstacle } from '#/core/graphql/schema.generated';
import { useTranslation } from '#/core/texts/useTranslation';
import { SorryScreen } from '#/designKit/sorryScreen/SorryScreen';
import { checkDPDBlocked } from '#/domain/credit/account/checkDPDBlocked';
import { useCreditAccount } from '#/domain/credit/account/useCreditAccount';
import { useBorrowingObstacle } from './useBorrowingObstacle';

type Props = { reasons: readonly string[]; onClose: () => void };

/** Stands in place of a flow that the bank would refuse at its end. */
export function BorrowingObstaclePage({ reasons, onClose }: Props) {
  const t = useTranslation();
  const { wayOut, ...texts } = useBorrowingObstacle(reasons);
  const close = { label: t('common.general.errorDialog.button.closeLabel'), onPress: onClose };
  return <SorryScreen {...texts} primaryBtn={wayOut ?? close} tertiaryBtn={wayOut && close} />;
}

/** For what needs a credit line that can pay. */
export function UnlessCreditIsOnHold({ onClose, children }: { onClose: () => void; children: ReactNode }) {
  const { creditAccount } = useCreditAccount();
  return checkDPDBlocked(creditAccount?.creditAccountDpd) ? (
    <BorrowingObstaclePage reasons={[BorrowingObstacle.Overdue]} onClose={onClose} />
  ) : (
    children
  );
}
