import type { EventHandleName, VoiceEvents } from './voiceTypes';

type Listener<Name extends EventHandleName> = (payload: VoiceEvents[Name]) => void;

const listeners: { [Name in EventHandleName]: Set<Listener<Name>> } = {
  deviceReady: new Set(),
  deviceNotReady: new Set(),
  deviceDidReceiveIncoming: new Set(),
  connectionDidConnect: new Set(),
  connectionDidDisconnect: new Set(),
  voiceServiceDidReceiveError: new Set(),
  callRejected: new Set(),
};

export const twilioVoiceEventEmitter = {
  addListener<Name extends EventHandleName>(name: Name, listener: Listener<Name>): void {
    listeners[name].add(listener);
  },
  removeAllListeners: (name: EventHandleName): void => listeners[name].clear(),
  emit<Name extends EventHandleName>(name: Name, payload: VoiceEvents[Name]): void {
    for (const listener of listeners[name]) listener(payload);
  },
};
