import type { ComponentType } from 'react';
import { LinkedAccountType } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import type { ScreenProps } from '#/core/navigation/routes';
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
  return Flow ? <Flow onDone={NavigationService.goBack} onExit={NavigationService.goBack} /> : null;
}
