import { serverWrapper } from '@test/server';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { useOtpDeliveryMethod } from './otpDelivery';
import { usePhoneMaskConfig } from './phone';
import { useAppConfig, useIsExchangeEnabled, useIsIndiaInstance } from './useAppConfig';

/** Runs a reader with a server that returns this configuration, and waits for the answer. */
async function read<T>(reader: () => T, data: object, success = true) {
  const wrapper = serverWrapper('federated', { getAppConfig: { success, data } });
  const view = renderHook(() => ({ value: reader(), loading: useAppConfig().loading }), { wrapper });
  await waitFor(() => expect(view.result.current.loading).toBe(false));
  return view;
}

test.each([
  [{ ziveExchange: true, country: { iso: 'IN' } }, true, [true, true]],
  [{ ziveExchange: true, country: { iso: 'IN' } }, false, [false, false]],
  [{ country: { iso: 'RS' } }, true, [false, false]],
])('a market %j with success %s', async (data, success, expected) => {
  const view = await read(() => [useIsIndiaInstance(), useIsExchangeEnabled()], data, success);
  expect(view.result.current.value).toEqual(expected);
});

test.each([{ country: null }, { country: { iso: null, code: null, mask: null } }])(
  'phone fields take the numbers of the build’s country when the server answers %j',
  async (data) => {
    const view = await read(usePhoneMaskConfig, data);
    expect(view.result.current.value).toMatchObject({ code: '+91', maskUserDigitsLength: 10 });
  },
);

describe('the channel of one-time codes', () => {
  const messenger = { otpConfiguration: { phone: { messengerFlow: true } } };

  test('a change of the channel counts once a code was sent by it, until it is reset', async () => {
    const send = jest.fn(async (_method?: string) => false);
    const view = await read(() => useOtpDeliveryMethod('phone', send), messenger);
    const now = () => view.result.current.value;
    expect(now().delivery?.deliveryMethod).toBe('MESSENGER');

    await act(async () => now().delivery?.onSwitch('SMS'));
    expect(now().delivery?.deliveryMethod).toBe('MESSENGER');
    send.mockResolvedValue(true);
    await act(async () => now().delivery?.onSwitch('SMS'));
    expect(now().delivery?.deliveryMethod).toBe('SMS');
    await now().resend();
    expect(send).toHaveBeenLastCalledWith('SMS');
    act(() => now().reset());
    expect(now().delivery?.deliveryMethod).toBe('MESSENGER');
  });

  test.each([
    ['email', messenger],
    ['phone', {}],
  ] as const)('there is no choice for an %s under %j', async (contactType, data) => {
    const send = jest.fn(async () => true);
    const view = await read(() => useOtpDeliveryMethod(contactType, send), data);
    expect(view.result.current.value.delivery).toBeUndefined();
    await view.result.current.value.resend();
    expect(send).toHaveBeenCalledWith(undefined);
  });
});
