import { gql, type TypedDocumentNode } from '@apollo/client';
import { screen, userEvent } from '@testing-library/react-native';
import { Button } from 'react-native';
import { apolloClient } from '#/core/graphql/apolloClient';
import { createHttpLink } from '#/core/graphql/links/createHttpLink';
import { renderWithApp } from '#testing/renderWithApp';
import { type ErrorAlertOptions, useErrorAlert } from './useErrorAlert';

const Limit: TypedDocumentNode<{ limit: number }> = gql`query Limit { limit }`;

function Page({ options }: { options?: ErrorAlertOptions }) {
  const { errorAlert, openErrorAlert } = useErrorAlert();
  const ask = () => apolloClient.query({ query: Limit }).catch(() => openErrorAlert(options));
  return (
    <>
      <Button title="Ask" onPress={ask} />
      {errorAlert}
    </>
  );
}

const refusal = { errors: [{ message: 'No', extensions: { errorCode: 'ERR_NOBODY_KNOWS' } }] };

test.each([
  ['nobody answers', undefined, undefined, 'We couldn’t reach Kiv'],
  ['the bank refuses', refusal, undefined, 'Something went wrong'],
  ['nobody answers a page with words of its own', undefined, { title: 'Still open' }, 'Still open'],
])('when %s, the popup says so', async (_, answer, options, title) => {
  jest.spyOn(globalThis, 'fetch').mockImplementation(async () => {
    if (!answer) throw new TypeError('Failed to fetch');
    return Response.json(answer);
  });
  apolloClient.setLink(createHttpLink());
  await renderWithApp(<Page options={options} />);
  await userEvent.press(screen.getByText('Ask'));
  expect(await screen.findByText(title)).toBeOnTheScreen();
});
