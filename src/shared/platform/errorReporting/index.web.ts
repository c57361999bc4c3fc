import type { ErrorReporting, ReportFilter } from './types';

let filter: ReportFilter = (report) => report;

/** In development reports go to the console, through the same filter as on a phone. */
export const errorReporting: ErrorReporting = {
  createNavigationTracing: () => ({ registerNavigationContainer() {} }),
  init({ beforeSend }) {
    filter = beforeSend;
  },
  async captureException(error, context) {
    const report = await filter({ extra: context?.extra }, { originalException: error });
    if (report) console.warn('[report]', error, context ?? '');
  },
  addBreadcrumb: ({ category, message, data }) => console.info(`[${category}]`, message ?? '', data ?? ''),
  wrapRoot: (root) => root,
  startSpan({ name, op }) {
    const start = performance.now();
    return {
      fail() {},
      end() {
        // Shown in the browser's performance panel.
        performance.measure(`${op}: ${name}`, { start });
      },
    };
  },
};

export type { NavigationTracing } from './types';
