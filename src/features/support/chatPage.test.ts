/** @jest-environment jsdom */
import { OPEN_WIDGET } from './chatPage';

describe('the page', () => {
  let page: Window & typeof globalThis;
  let sent: string[];

  /** Starts the script in a page that has loaded, with the widget that the support desk's own HTML has left there. */
  const start = (globals: object) => Object.assign(page, globals) && page.eval(OPEN_WIDGET);
  const wait = (ms: number) => jest.advanceTimersByTime(ms);

  beforeEach(() => {
    jest.useFakeTimers();
    const frame = document.createElement('iframe');
    document.body.append(frame);
    page = frame.contentWindow as typeof page;
    sent = [];
    Object.assign(page, {
      Date,
      setTimeout,
      ReactNativeWebView: { postMessage: (text: string) => sent.push(text) },
    });
  });

  test('reports once that the messenger is open, and each time that it closes', () => {
    const listeners: Record<string, () => void> = {};
    const open = jest.fn();
    start({ fcWidget: { open, on: (event: string, listener: () => void) => (listeners[event] = listener) } });
    wait(1_000);
    expect([open.mock.calls.length, sent]).toEqual([1, []]);
    listeners['widget:opened']?.();
    listeners['widget:opened']?.();
    listeners['widget:closed']?.();
    listeners['widget:closed']?.();
    wait(20_000);
    expect(sent).toEqual(['chat:ready', 'chat:closed', 'chat:closed']);
  });

  test('starts the help widget itself when its page has loaded already, and waits for its frame', () => {
    const widget = { open: jest.fn(), isInitialized: () => false };
    start({ fdWidget: widget, initiateCall: () => (widget.isInitialized = () => true) });
    const frame = Object.assign(page.document.createElement('div'), { id: 'fd_frame' });
    page.document.body.append(frame);
    wait(1_000);
    expect([widget.open.mock.calls.length, sent]).toEqual([1, []]);
    frame.className = 'fd-open';
    wait(200);
    expect(sent).toEqual(['chat:ready']);
  });

  test('times out when the widget does not open', () => {
    start({});
    wait(10_000);
    expect(sent).toEqual([]);
    wait(20_000);
    expect(sent).toEqual(['chat:error']);
  });
});
