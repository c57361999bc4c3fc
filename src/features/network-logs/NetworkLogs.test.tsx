import { seam } from '@test/seam';
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { useRequestLog } from '@/shared/api/requestLog';
import { NetworkLogs } from './NetworkLogs';

const asked = (id: number, more: object) => ({
  id,
  method: 'POST',
  url: 'https://api.site.example/graphql?lang=en',
  startedAt: 0,
  requestHeaders: {},
  requestBody: '',
  ...more,
});

test('the log lists requests by what they ask, shows one in detail and leaves as a file', async () => {
  const requestBody = '{"operationName":"Profile","variables":{"id":7},"query":"query Profile { id }"}';
  useRequestLog.setState({
    requests: [
      asked(3, { method: 'GET', duration: 9, failure: 'TypeError: no network' }),
      asked(2, { requestBody: `${requestBody.slice(0, 40)}` }),
      asked(1, {
        requestBody,
        status: 200,
        duration: 12,
        responseBody: () => '{"errors": [{"message":"Not yours"}]}',
      }),
    ],
  });
  jest.useFakeTimers();
  render(<NetworkLogs />);
  const rows = screen.getAllByTestId('networkLogs.request').map((row) => row.props.accessibilityLabel);
  expect(rows).toEqual(['/graphql, no answer · 9 ms', 'Profile, …', 'Profile, 200 · 12 ms']);

  fireEvent.press(screen.getByLabelText('Profile, 200 · 12 ms'));
  expect(screen.getByText('query Profile { id }')).toBeVisible();
  expect(screen.getByText(/Not yours/)).toBeVisible();
  fireEvent.press(screen.getByTestId('networkLogs.details.close'));
  expect(screen.queryByText(/Not yours/)).toBeNull();

  fireEvent.press(screen.getByTestId('networkLogs.export'));
  await waitFor(() => expect(seam.state.sharedFiles).toHaveLength(1));
  const [file] = seam.state.sharedFiles;
  expect(file?.fileName).toBe('network-log.har');
  expect(JSON.parse(file?.text ?? '').log.entries).toHaveLength(3);
});
