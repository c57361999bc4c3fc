import { seam } from '@test/seam';
import { apolloClient } from '@/shared/api';
import { attribution } from '@/shared/platform/attribution';
import { storage } from '@/shared/platform/storage';
import { sendFirebaseAppInstanceId, syncAppsFlyerProfile } from './connect';

const mutate = jest.spyOn(apolloClient, 'mutate');
const answer = (connect: object) => mutate.mockResolvedValueOnce({ data: connect } as never);
const reports = () => seam.state.reports.map(({ error }) => (error as Error).message);

beforeEach(() => {
  jest.useFakeTimers();
  mutate.mockReset();
  jest.spyOn(console, 'error').mockImplementation(() => undefined);
});

const connectAppsFlyer = (signal = new AbortController().signal) =>
  syncAppsFlyerProfile({ deviceId: 'device', userId: 7, signal });

test('ties the AppsFlyer installation to device and player', async () => {
  answer({ connectAppsflyer: { success: true } });
  await expect(connectAppsFlyer()).resolves.toBe(true);
  expect(mutate.mock.calls[0]?.[0].variables).toEqual({
    input: {
      deviceId: 'device',
      appsflyerId: 'installation',
      os: 'ANDROID',
      appId: 'com.orvane.mobile.dev-Android',
    },
  });
});

test('a refusal ends the run with one report', async () => {
  answer({ connectAppsflyer: { success: false } });
  await expect(connectAppsFlyer()).resolves.toBe(false);
  expect(reports()).toEqual(['AppsFlyer profile connection failed']);
});

test('a service that never answers is retried and reported once, until the work is cancelled', async () => {
  jest.spyOn(attribution, 'getInstallationId').mockReturnValue(new Promise(() => undefined));
  const work = new AbortController();
  const result = connectAppsFlyer(work.signal);
  await jest.advanceTimersByTimeAsync(600_000);
  expect(reports()).toEqual(['AppsFlyer UID request timed out']);
  work.abort();
  await jest.advanceTimersByTimeAsync(10_000);
  await expect(result).resolves.toBe(false);
  expect([reports().length, jest.getTimerCount()]).toEqual([1, 0]);
});

test('the Firebase installation is sent once for each device and player', async () => {
  const send = (playerId: number) =>
    sendFirebaseAppInstanceId('device', playerId, new AbortController().signal);
  answer({ connectFirebase: { success: true } });
  await expect(send(7)).resolves.toBe(true);
  await expect(send(7)).resolves.toBe(true);
  expect(mutate).toHaveBeenCalledTimes(1);
  answer({ connectFirebase: { success: true } });
  await send(8);
  expect(storage.getAllKeys()).toEqual([
    'firebaseAppInstanceIdSent:device:7',
    'firebaseAppInstanceIdSent:device:8',
  ]);
});

test('an answer that comes after the cancellation is not stored', async () => {
  const work = new AbortController();
  mutate.mockImplementationOnce(async () => {
    work.abort();
    return { data: { connectFirebase: { success: true } } } as never;
  });
  await expect(sendFirebaseAppInstanceId('device', 7, work.signal)).resolves.toBe(false);
  expect(storage.getAllKeys()).toEqual([]);
});
