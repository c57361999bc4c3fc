import { serveFromSandbox } from '@test/sandbox';
import { useProfile } from '@/entities/profile';
import { useAuth } from '@/entities/session';
import { storage } from '@/shared/platform/storage';

const sandbox = serveFromSandbox();

const findMoney = () => storage.getString('followedDeposits');
async function signIn(player: string) {
  await sandbox.signIn(player);
  await useProfile.getState().loadProfile();
  return findMoney();
}

test('a player who comes back finds his own money on its way, and nobody else does', async () => {
  expect(await signIn('player@demo.test')).toBeUndefined();
  storage.set('followedDeposits', 'his');
  await useAuth.getState().logout();
  expect(findMoney()).toBeUndefined();

  expect(await signIn('new@demo.test')).toBeUndefined();
  storage.set('followedDeposits', 'of the next one');
  expect(await signIn('player@demo.test')).toBe('his');
  expect(await signIn('new@demo.test')).toBe('of the next one');
});

test('a player whose session ends at the next start, before his profile has loaded, finds it too', async () => {
  await signIn('player@demo.test');
  storage.set('followedDeposits', 'his');
  useProfile.setState({ profile: null });
  await useAuth.getState().expireSession();
  expect(await signIn('new@demo.test')).toBeUndefined();
  expect(await signIn('player@demo.test')).toBe('his');
});
