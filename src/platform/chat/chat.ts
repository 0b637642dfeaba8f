import { chooseModule } from '#/platform/standIns/chooseModule';
import { connectStandIn } from './standIn/connectStandIn';
import type { ChatClient } from './types';

interface ChatModule {
  connect(token: string): Promise<ChatClient>;
}

declare module '#/platform/standIns/chooseModule' {
  interface VendorModules {
    chat: ChatModule;
  }
}

export const chat = chooseModule('chat', () => ({ connect: connectStandIn }));
