import * as Sentry from '@sentry/react-native';
import type { ErrorReporting, NavigationTracing } from './types';

/** Measuring one start in ten is enough, and costs the other players nothing. */
const TRACED_SHARE = 0.1;
const SPAN_FAILED = 2;

/**
 * Reports name touched elements by their test ids: "profile.balance.row". Everything else that the library would use
 * as a name may contain the player's data, such as his name or his balance.
 */
const TOUCHES = {
  labelName: 'testID',
  extractTextFromChildren: false,
  ignoreNames: [/^(?![a-z]\w*([.-]\w+)+$)/],
};

type NavigationIntegration = ReturnType<typeof Sentry.reactNavigationIntegration>;
const integrations = new WeakMap<NavigationTracing, NavigationIntegration>();

export const errorReporting: ErrorReporting = {
  createNavigationTracing() {
    const integration = Sentry.reactNavigationIntegration({ enableTimeToInitialDisplay: true });
    const tracing: NavigationTracing = {
      registerNavigationContainer: (reference) => integration.registerNavigationContainer(reference),
    };
    integrations.set(tracing, integration);
    return tracing;
  },
  init({ dsn, environment, beforeSend, navigationTracing }) {
    if (!dsn) return;
    const navigation = integrations.get(navigationTracing);
    Sentry.init({
      dsn,
      environment,
      beforeSend,
      enableTombstone: true,
      sendDefaultPii: false,
      tracesSampleRate: TRACED_SHARE,
      integrations: [
        // The request chain measures its own requests.
        Sentry.reactNativeTracingIntegration({ traceFetch: false, traceXHR: false }),
        ...(navigation ? [navigation] : []),
      ],
    });
  },
  captureException(error, context) {
    if (__DEV__) console.warn('[report]', error);
    Sentry.captureException(error, context);
  },
  addBreadcrumb: (breadcrumb) => Sentry.addBreadcrumb(breadcrumb),
  wrapRoot: (root) => Sentry.wrap(root, { touchEventBoundaryProps: TOUCHES }),
  startSpan(options) {
    const span = Sentry.startInactiveSpan(options);
    return {
      fail: (message) => void span.setStatus({ code: SPAN_FAILED, message }),
      end: () => span.end(),
    };
  },
};

export type { NavigationTracing } from './types';
