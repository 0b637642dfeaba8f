import { ApolloLink } from '@apollo/client/link';
import { config } from '#/core/config/config';

export const dynamicDevLink = new ApolloLink((operation, forward) => {
  operation.setContext({ uri: config.gqlUrls.apiHost, apiHostWs: config.gqlUrls.apiHostWs });
  return forward(operation);
});
