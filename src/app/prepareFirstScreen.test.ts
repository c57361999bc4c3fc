import { serveFromSandbox } from '@test/sandbox';
import { seam } from '@test/seam';
import { waitFor } from '@testing-library/react-native';
import { noteFirstScreen, prepareFirstScreen } from './prepareFirstScreen';

serveFromSandbox();

test('a start by a link keeps the home that it loaded for the next start', async () => {
  prepareFirstScreen();
  noteFirstScreen(false);
  const isStored = (key: string) => seam.state.stored.has(key);
  await waitFor(() => expect(['cms.page.v2./', 'cms.section./#0'].every(isStored)).toBe(true));
});
