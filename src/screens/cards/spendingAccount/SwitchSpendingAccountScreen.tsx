import type { ComponentType } from 'react';
import { LinkedAccountType } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import type { ScreenProps } from '#/core/navigation/routes';
import { UnlessCreditIsOnHold } from '#/domain/loans/obstacles/BorrowingObstaclePage';
import { SwitchToCreditFlow } from './SwitchToCreditFlow';
import { SwitchToDebitFlow } from './SwitchToDebitFlow';

const FLOWS: Record<string, ComponentType<{ onDone: () => void; onExit: () => void }> | undefined> = {
  [LinkedAccountType.Credit]: SwitchToDebitFlow,
  [LinkedAccountType.Main]: SwitchToCreditFlow,
  [LinkedAccountType.KivOneDebit]: SwitchToCreditFlow,
  [LinkedAccountType.SupplementaryCredit]: SwitchToCreditFlow,
};

export function SwitchSpendingAccountScreen({ route }: ScreenProps<'SwitchSpendingAccountScreen'>) {
  const Flow = FLOWS[route.params.currentLinkedAccountType];
  if (!Flow) return null;
  const flow = <Flow onDone={NavigationService.goBack} onExit={NavigationService.goBack} />;
  if (Flow === SwitchToDebitFlow) return flow;
  return <UnlessCreditIsOnHold onClose={NavigationService.goBack}>{flow}</UnlessCreditIsOnHold>;
}
