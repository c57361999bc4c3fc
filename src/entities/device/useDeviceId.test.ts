import { seam } from '@test/seam';

/** Starts the application (again): the store reads what is stored while it loads. */
function start() {
  jest.resetModules();
  const { apolloClient } = require('@/shared/api') as typeof import('@/shared/api');
  const { useDeviceId } = require('.') as typeof import('.');
  const mutate = jest.spyOn(apolloClient, 'mutate');
  const answer = (deviceId: string | null) =>
    mutate.mockResolvedValueOnce({ data: { registerDevice: { deviceId } } } as never);
  return { device: useDeviceId.getState, mutate, answer };
}

const stored = () => Object.fromEntries(seam.state.stored);

test('the first start makes an id, which the registration replaces for good', async () => {
  const first = start();
  const { deviceId } = first.device();
  expect(deviceId).toMatch(/^[0-9a-f]{8}-[0-9a-f]{4}-4[0-9a-f]{3}-[89ab][0-9a-f]{3}-[0-9a-f]{12}$/);
  expect(first.device()).toMatchObject({ isFirstSession: true, isRegistered: false });
  expect(stored()).toEqual({ deviceId, deviceRegistered: false });

  first.answer('server-id');
  const { ensureDeviceRegistered } = first.device();
  const ids = await Promise.all([
    ensureDeviceRegistered(),
    ensureDeviceRegistered(),
    first.device().registerDevice(),
  ]);
  expect(ids).toEqual(['server-id', 'server-id', undefined]);
  expect(first.mutate).toHaveBeenCalledTimes(1);
  expect(first.mutate.mock.calls[0]?.[0].variables).toEqual({
    input: {
      deviceId,
      os: 'android',
      runtime: 'hermes',
      appName: 'Orvane',
      appVersion: '1.2.3.45',
      environment: 'en-US',
    },
  });
  expect(first.device()).toMatchObject({ deviceId: 'server-id', isFirstSession: true, isRegistered: true });
  expect(stored()).toEqual({ deviceId: 'server-id', deviceRegistered: true });

  const second = start();
  expect(second.device()).toMatchObject({ deviceId: 'server-id', isFirstSession: false, isRegistered: true });
  await expect(second.device().ensureDeviceRegistered()).resolves.toBe('server-id');
  expect(second.mutate).not.toHaveBeenCalled();
});

test('a failed registration is retried by the next caller', async () => {
  const { device, answer } = start();
  const { deviceId } = device();
  answer(null);
  await expect(device().ensureDeviceRegistered()).rejects.toThrow('RegisterDevice returned no deviceId');
  answer(null);
  await device().registerDevice();
  expect(seam.state.reports).toHaveLength(1);
  expect(stored()).toEqual({ deviceId, deviceRegistered: false });
  answer('server-id');
  await expect(device().ensureDeviceRegistered()).resolves.toBe('server-id');
});

test('an id from before the flag counts as registered', () => {
  seam.state.stored.set('deviceId', 'old-id');
  expect(start().device()).toMatchObject({ deviceId: 'old-id', isRegistered: true });
  expect(stored()).toEqual({ deviceId: 'old-id', deviceRegistered: true });
});

test('only the first sign-in on this device is the first', () => {
  const { device } = start();
  expect([device().markAuthenticated(), device().markAuthenticated()]).toEqual([true, false]);
  expect(start().device().markAuthenticated()).toBe(false);
});
