import type { ErrorDefinition, TErrorsMap } from '#/core/errors/ErrorDefinition';
import { ChatErrorCodes } from './state/ChatErrorCodes';
import './service/texts';

const alert = (name: 'connection' | 'history' | 'closed' | 'ongoing'): ErrorDefinition => ({
  titleTransKey: `contactService.chat.errors.${name}.title`,
  descriptionTransKey: `contactService.chat.errors.${name}.description`,
});

export const ChatErrors: TErrorsMap = {
  ...Object.fromEntries(Object.values(ChatErrorCodes).map((code) => [code, alert('connection')])),
  [ChatErrorCodes.unableToRetrieveMessages]: alert('history'),
  [ChatErrorCodes.chatHasBeenClosed]: alert('closed'),
  [ChatErrorCodes.hasOnGoingChat]: alert('ongoing'),
};
