import { readServerDate, serverNow, setServerTime } from './serverClock';

const NOW = Date.UTC(2030, 0, 1);
const answered = (time: number) =>
  ({ headers: new Headers({ date: new Date(time).toUTCString() }) }) as Response;

test.each([
  ['two hours slow', answered(NOW + 7_200_000), 7_200_000],
  ['two hours fast', answered(NOW - 7_200_000), -7_200_000],
  ['right, and the answer took a while', answered(NOW - 3_000), 0],
  ['unknown: the browser hides the date', { headers: new Headers() } as Response, 0],
  ['unknown: there was no answer', undefined, 0],
])("the phone's clock is %s", (_, answer, offset) => {
  jest.useFakeTimers({ now: NOW });
  setServerTime(NOW);
  readServerDate(answer);
  expect(serverNow() - NOW).toBe(offset);
});
