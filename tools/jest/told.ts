import { inspect } from 'node:util';
import { seam } from './seam';

/** Listens to the log from now on; gives everything that it, the reports and the analytics were told, as one text. */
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
