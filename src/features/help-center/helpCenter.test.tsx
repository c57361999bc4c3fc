import { ApolloClient, ApolloLink, InMemoryCache } from '@apollo/client';
import { ApolloProvider } from '@apollo/client/react';
import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@test/screens';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { of } from 'rxjs';
import { type MenuStackParamList, MenuStackRoutes } from '@/navigation/routes';
import { SkeletonProvider } from '@/shared/ui';
import { HelpCenterScreen, HelpCenterSubsectionScreen } from '.';

const Stack = createStackNavigator<MenuStackParamList>();

const section = (id: string, route: string | null, subsections: unknown) => ({
  __typename: 'HelpCenterSection',
  ...{ id, route, subsections, sectionTitle: `Title ${id}`, sort: 0, icon: null, enabled: false },
});
const question = {
  __typename: 'HelpCenterSubsection',
  ...{ id: 'q', title: 'When?', content: '&lt;p&gt;At once.&lt;/p&gt;<br>', sort: 0, enabled: false },
};
const sections = [null, section('faq', '/faq', [null, question]), section('none', null, null)];

function open(route?: string) {
  const link = new ApolloLink(() =>
    of({
      data: {
        helpCenter: {
          __typename: 'HelpCenterResponse',
          helpCenter: { __typename: 'HelpCenter', id: 'h', pageTitle: null, sections },
        },
      },
    }),
  );
  render(
    <ApolloProvider client={new ApolloClient({ cache: new InMemoryCache(), link })}>
      <SkeletonProvider>
        <NavigationContainer>
          <Stack.Navigator
            initialRouteName={
              route === undefined ? MenuStackRoutes.HelpCenter : MenuStackRoutes.HelpCenterSubsections
            }
          >
            <Stack.Screen name={MenuStackRoutes.HelpCenter} component={HelpCenterScreen} />
            <Stack.Screen
              name={MenuStackRoutes.HelpCenterSubsections}
              component={HelpCenterSubsectionScreen}
              initialParams={{ route }}
            />
          </Stack.Navigator>
        </NavigationContainer>
      </SkeletonProvider>
    </ApolloProvider>,
  );
}

test('a subject leads to its questions, a question unfolds its answer; holes in the lists do not matter', async () => {
  open();
  fireEvent.press(await screen.findByText('Title faq'));
  fireEvent.press(await screen.findByText('When?'));
  expect(screen.getByText('At once.')).toBeTruthy();
});

test.each([
  ['faq', 'When?'],
  ['FAQ', 'Content coming soon'],
  ['', 'Content coming soon'],
])('a link to "%s" shows "%s"', async (route, text) => {
  open(route);
  expect(await screen.findByText(text)).toBeTruthy();
});
