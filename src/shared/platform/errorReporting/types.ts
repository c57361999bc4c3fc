import type { ComponentType } from 'react';

export type ReportLevel = 'info' | 'warning' | 'error';

/** What a report filter reads of a report. */
export type Report = { extra?: Record<string, unknown> };
export type ReportHint = { originalException?: unknown };
export type ReportFilter = <R extends Report>(report: R, hint: ReportHint) => R | null | Promise<R | null>;

/** Measures how long screens take to appear. Pass the navigation container's reference when it is ready. */
export type NavigationTracing = { registerNavigationContainer(reference: unknown): void };

export type InitOptions = {
  /** Without one a phone sends nothing. */
  dsn: string;
  environment: string;
  beforeSend: ReportFilter;
  navigationTracing: NavigationTracing;
};

export type CaptureContext = {
  fingerprint?: string[];
  tags?: Record<string, string>;
  extra?: Record<string, unknown>;
  level?: ReportLevel;
};

export type Breadcrumb = {
  category: string;
  message?: string;
  level?: ReportLevel;
  data?: Record<string, unknown>;
};

export type Span = { fail(message: string): void; end(): void };

/** The error-reporting client. Before `init` nothing is sent. */
export type ErrorReporting = {
  createNavigationTracing(): NavigationTracing;
  init(options: InitOptions): void;
  captureException(error: unknown, context?: CaptureContext): void;
  addBreadcrumb(breadcrumb: Breadcrumb): void;
  wrapRoot<P extends Record<string, unknown>>(root: ComponentType<P>): ComponentType<P>;
  /** A measured operation that may overlap with others: it never becomes the current span. */
  startSpan(span: { name: string; op: string; attributes?: Record<string, string> }): Span;
};
