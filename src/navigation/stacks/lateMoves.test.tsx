import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native';
import { goTo, renderScreen } from '@test/screens';
import { act, screen } from '@testing-library/react-native';
import { Text, View } from 'react-native';
import { MainStackRoutes, rememberPlace, rootNavigationRef } from '@/navigation/routes';
import { CustomModal } from '@/shared/ui';

type Navigation = NavigationProp<ParamListBase> & { popTo(name: string): void };

let form: Navigation;
function Form() {
  form = useNavigation<Navigation>();
  return (
    <CustomModal isVisible label="Question">
      <Text>Question</Text>
    </CustomModal>
  );
}

const SCREENS = {
  [MainStackRoutes.TabBar]: () => <View testID="tabs" />,
  Form,
  Game: () => <View testID="game" />,
  Other: () => null,
};

const openRoutes = () => rootNavigationRef.getRootState()?.routes.map(({ name }) => name);

test.each<[string, (navigation: Navigation) => void]>([
  ['goes back', ({ goBack }) => goBack()],
  ['opens another screen', ({ navigate }) => navigate('Other')],
  ['returns to an earlier one', ({ popTo }) => popTo(MainStackRoutes.TabBar)],
  ['replaces everything', ({ reset }) => reset({ index: 0, routes: [{ name: 'Other' }] })],
])('a form that %s after its player has opened a game leaves him there', async (_, move) => {
  await renderScreen(SCREENS);
  await goTo('Form');
  expect(screen.getByText('Question')).toBeTruthy();
  await goTo('Game');
  expect(screen.queryByText('Question')).toBeNull();
  await act(async () => move(form));
  expect(openRoutes()).toEqual([MainStackRoutes.TabBar, 'Form', 'Game']);
  await act(async () => rootNavigationRef.goBack());
  expect(screen.getByText('Question')).toBeTruthy();
});

test('two fast presses on the back arrow go back once', async () => {
  await renderScreen(SCREENS);
  await goTo('Game');
  await goTo('Form');
  await act(async () => {
    form.goBack();
    form.goBack();
  });
  expect(openRoutes()).toEqual([MainStackRoutes.TabBar, 'Game']);
});

test('what comes after a wait opens over the tabs, not over what the player has opened since', async () => {
  await renderScreen(SCREENS);
  const mayMove = rememberPlace();
  expect(mayMove()).toBe(true);
  await goTo('Game');
  expect([mayMove(), rememberPlace()()]).toEqual([false, true]);
  await goTo(MainStackRoutes.TabBar);
  expect(mayMove()).toBe(true);
});
