export { useLazyQuery, useMutation, useQuery, useSubscription } from '@apollo/client/react';
