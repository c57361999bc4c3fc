import { serverWrapper, settle } from '@test/server';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { SiteMaintenanceGuard } from './SiteMaintenanceGuard';

/** Renders the application with a server that returns these answers one after the other. */
async function open(...answers: (object | null | Error)[]) {
  const wrapper = serverWrapper('content', {
    maintenanceStatus: async () => {
      const answer = answers.shift();
      if (answer instanceof Error) throw answer;
      return { maintenanceStatus: answer };
    },
  });
  render(
    <SiteMaintenanceGuard>
      <Text>the application</Text>
    </SiteMaintenanceGuard>,
    { wrapper },
  );
  await settle();
}

test.each<[string, object | null | Error]>([
  ['deposits are off', { depositDisabled: true }],
  ['the server says nothing', { siteDisabled: null }],
  ['there is no status', null],
  ['the first request fails', new Error('down')],
])('the application is shown when %s', async (_, answer) => {
  await open(answer);
  screen.getByText('the application');
});

test('a site that is off replaces the application until an answer says otherwise', async () => {
  await open({ siteDisabled: true }, new Error('down'), { siteDisabled: false });
  expect(screen.queryByText('the application')).toBeNull();

  fireEvent.press(screen.getByTestId('maintenance.retry'));
  expect(screen.getByTestId('maintenance.retry')).toBeDisabled();
  await settle();
  expect(screen.queryByText('the application')).toBeNull();
  expect(screen.getByTestId('maintenance.retry')).toBeEnabled();

  fireEvent.press(screen.getByTestId('maintenance.retry'));
  await settle();
  screen.getByText('the application');
});
