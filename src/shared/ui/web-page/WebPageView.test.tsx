import { seam } from '@test/seam';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { askAgain } from '@/shared/lib/askAgain';
import { WebPageView } from './WebPageView';

test('a page that never loaded is asked for again with the network, a later one only by the player', () => {
  const pageWith = (cover: ReactNode) => (
    <View>
      <WebPageView testID="page" source={{ uri: 'https://pay.example/1' }} />
      {cover}
    </View>
  );
  render(pageWith(null));
  const page = screen.getByTestId('page');
  const fail = () => {
    for (const event of ['loadStart', 'loadError', 'loadEnd']) fireEvent(page, event);
  };
  fail();
  screen.rerender(pageWith(page.props.renderError()));
  act(askAgain);
  expect(seam.state.webPageCalls).toEqual(['reload']);

  fireEvent(page, 'loadStart');
  fireEvent(page, 'loadEnd');
  fail();
  act(askAgain);
  expect(seam.state.webPageCalls).toEqual(['reload']);
  fireEvent.press(screen.getByLabelText('Try Again'));
  expect(seam.state.webPageCalls).toEqual(['reload', 'reload']);
});
