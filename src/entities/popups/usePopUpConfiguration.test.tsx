import { ApolloProvider } from '@apollo/client/react';
import { serveFromSandbox } from '@test/sandbox';
import { renderHook, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { apolloClient } from '@/shared/api';
import { usePopUpConfiguration } from '.';

const sandbox = serveFromSandbox();

const wrapper = ({ children }: { children: ReactNode }) => (
  <ApolloProvider client={apolloClient}>{children}</ApolloProvider>
);

test('a header that opens while the server fails keeps what is known', async () => {
  const first = renderHook(usePopUpConfiguration, { wrapper });
  await waitFor(() => expect(first.result.current.popUpConfiguration).toBeTruthy());
  sandbox.setSituation('fails:GetPopUpConfiguration');
  const renders: unknown[] = [];
  renderHook(() => renders.push(usePopUpConfiguration().popUpConfiguration), { wrapper });
  // The cached answer, then the failure.
  await waitFor(() => expect(renders.length).toBeGreaterThan(1));
  expect(renders).not.toContain(null);
});
