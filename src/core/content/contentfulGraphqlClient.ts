import { ApolloLink } from '@apollo/client/link';
import { config } from '#/core/config/config';
import { createClient } from '#/core/graphql/createClient';
import { createHttpLink } from '#/core/graphql/links/createHttpLink';

/** Shorter than the API's, since the start and the login wait for this service. */
const CONTENT_TIMEOUT = 10_000;

const contentServiceLink = new ApolloLink((operation, forward) => {
  operation.setContext({ uri: config.contentUrl, timeout: CONTENT_TIMEOUT });
  return forward(operation);
});

/** The content service's own client. It sends no token, and a logout leaves it alone. */
export const contentfulGraphqlClient = createClient(contentServiceLink.concat(createHttpLink()));
