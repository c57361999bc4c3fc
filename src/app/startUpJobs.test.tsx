import { seam } from '@test/seam';
import { settle } from '@test/server';
import { renderHook } from '@testing-library/react-native';
import { apolloClient } from '@/shared/api';
import { attribution } from '@/shared/platform/attribution';
import { useStartUpJobs } from './startUpJobs';

const mutate = jest.spyOn(apolloClient, 'mutate');

beforeEach(() => mutate.mockReset().mockResolvedValue({ data: { registerDevice: { deviceId: 'id' } } }));

/** Who has been called during this start: the server, the analytics service and the push service. */
const heard = () => [
  mutate.mock.calls.length,
  seam.state.events.map(([, name]) => name),
  seam.state.pushListeners.size,
];

test('the jobs wait for an idle moment, and never run when the root has unmounted', async () => {
  const left = await renderHook(useStartUpJobs);
  left.unmount();
  await settle();
  expect(heard()).toEqual([0, [], 0]);

  const stayed = await renderHook(useStartUpJobs);
  expect(heard()).toEqual([0, [], 0]);
  await settle();
  expect(heard()).toEqual([1, ['am_first_session'], 1]);
  stayed.unmount();
  expect(heard()).toEqual([1, ['am_first_session'], 0]);
});

test('a start whose question about tracking fails is reported', async () => {
  const failure = new Error('no answer');
  jest.spyOn(attribution, 'requestTrackingPermission').mockRejectedValue(failure);
  await renderHook(useStartUpJobs);
  await settle();
  expect(seam.state.reports).toEqual([{ error: failure }]);
});
