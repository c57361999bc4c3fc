import { serveFromSandbox } from '@test/sandbox';
import { renderScreen } from '@test/screens';
import { fireEvent, screen } from '@testing-library/react-native';
import { MenuStackRoutes } from '@/navigation/routes';
import { HelpCenterScreen, HelpCenterSubsectionScreen } from '.';

const sandbox = serveFromSandbox();

const section = (id: string, route: string | null, subsections: unknown) => ({
  __typename: 'HelpCenterSection',
  ...{ id, route, subsections, sectionTitle: `Title ${id}`, sort: 0, icon: null, enabled: false },
});
const question = {
  __typename: 'HelpCenterSubsection',
  ...{ id: 'q', title: 'When?', content: '&lt;p&gt;At once.&lt;/p&gt;<br>', sort: 0, enabled: false },
};
const holey = [null, section('faq', '/faq', [null, question]), section('none', null, null)];

const answer = (sections: unknown) => ({
  HelpCenter: {
    data: {
      helpCenter: {
        __typename: 'HelpCenterResponse',
        helpCenter: { __typename: 'HelpCenter', id: 'h', pageTitle: null, sections },
      },
    },
  },
});

const open = (route?: string) =>
  renderScreen(
    {
      [MenuStackRoutes.HelpCenter]: HelpCenterScreen,
      [MenuStackRoutes.HelpCenterSubsections]: HelpCenterSubsectionScreen,
    },
    route === undefined ? {} : { initial: MenuStackRoutes.HelpCenterSubsections, params: { route } },
  );

test('a subject leads to its questions, a question unfolds its answer; holes in the lists do not matter', async () => {
  sandbox.answer(answer(holey));
  await open();
  fireEvent.press(await screen.findByText('Title faq'));
  fireEvent.press(await screen.findByText('When?'));
  expect(screen.getByText('At once.')).toBeTruthy();
});

test.each([
  ['faq', 'When?'],
  ['FAQ', 'Content coming soon'],
  ['', 'Content coming soon'],
])('a link to "%s" shows "%s"', async (route, text) => {
  sandbox.answer(answer(holey));
  await open(route);
  expect(await screen.findByText(text)).toBeTruthy();
});

test.each([undefined, 'faq'])('a failed load shows an error and can be retried (%s)', async (route) => {
  sandbox.answer(answer(null));
  await open(route);
  const retry = await screen.findByText('Try Again');
  expect(screen.queryByText('Content coming soon')).toBeNull();
  sandbox.answer(answer([]));
  fireEvent.press(retry);
  expect(await screen.findByText('Content coming soon')).toBeTruthy();
});
