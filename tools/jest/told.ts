import { inspect } from 'node:util';
import { seam } from './seam';

/** Records everything that is written to the log, the error reports and the analytics; returns it as one text. */
export function listenToAll(): () => string {
  const logs = (['error', 'warn', 'info', 'log'] as const).map((level) =>
    jest.spyOn(console, level).mockImplementation(),
  );
  return () => {
    const { reports, breadcrumbs, spans, events } = seam.state;
    return inspect([reports, breadcrumbs, spans, events, logs.map(({ mock }) => mock.calls)], {
      depth: Infinity,
      showHidden: true,
      maxStringLength: null,
      maxArrayLength: null,
    });
  };
}
