import { Journey, type LogTag, Squad } from '#/core/log/logTags';

export const CHAT_LOGGER_TAG: LogTag = { squad: Squad.OPS_TECH, journey: Journey.CHAT };

export const DEFAULT_CHAT_AGENT_NAME = 'Kiv';
/** The sender of the lines and greetings that no person wrote. */
export const SYSTEM_IDENTITY = 'SYSTEM';

export const VisibilityStatus = { FOREGROUND: 'FOREGROUND', MINIMISED: 'MINIMISED' } as const;
export type VisibilityStatus = (typeof VisibilityStatus)[keyof typeof VisibilityStatus];

export const ChatScreenState = { Initializing: 'Initializing', Initialized: 'Initialized' } as const;
export type ChatScreenState = (typeof ChatScreenState)[keyof typeof ChatScreenState];
