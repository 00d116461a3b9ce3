/*
 * Checks that, when a text is submitted, corrected and submitted again, the second answer decides
 * the page, although the first was still on its way.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { gqlClient } from 'core-api';
import { navigationRefGlobal } from 'core-hooks';

import { renderScreen } from '../../sample-shop/renderScreen';
import { Search } from './Search';

it('a text that is corrected and sent again leads on, however late the first answer comes', async () => {
  // Holds the resolver of each pending search by its text, so the test decides when and in which
  // order they are answered.
  const answers: Record<string, () => void> = {};
  jest.spyOn(gqlClient, 'request').mockImplementation((operation) => {
    const { document, variables } = operation as unknown as { document: string; variables: { query: string } };
    if (!document.includes('query search(')) return Promise.resolve({} as never);
    const page = { __typename: 'Redirect', url: `https://shop.test/${variables.query}` };
    return new Promise((resolve) => {
      answers[variables.query] = () => resolve({ products: { listings: { search: page } } } as never);
    });
  });
  renderScreen(Search, { stack: 'HomeSearch' }, ['Web']);
  const field = await screen.findByPlaceholderText('Search');
  const submit = async (text: string) => {
    fireEvent.changeText(field, text);
    fireEvent(field, 'submitEditing');
    // Waits until the search has been sent; otherwise there might be no resolver to call below.
    await waitFor(() => expect(answers).toHaveProperty(text));
  };
  await submit('sokcs');
  await submit('socks');
  // The outdated answer comes first and must not be the one that decides.
  answers.sokcs?.();
  answers.socks?.();
  await waitFor(() =>
    expect(navigationRefGlobal.getCurrentRoute()?.params).toMatchObject({ url: 'https://shop.test/socks' }),
  );
});
