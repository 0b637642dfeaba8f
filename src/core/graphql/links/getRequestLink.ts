import { ApolloLink } from '@apollo/client/link';

type Links = { queryOrMutationLink: ApolloLink; subscriptionLink: ApolloLink };

export const getRequestLink = ({ queryOrMutationLink, subscriptionLink }: Links): ApolloLink =>
  ApolloLink.split(({ operationType }) => operationType === 'subscription', subscriptionLink, queryOrMutationLink);
