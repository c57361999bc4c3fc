import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@test/screens';
import { seam } from '@test/seam';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { BackHandler } from 'react-native';
import { MainStackRoutes, rootNavigationRef } from '@/navigation/routes';
import { useDeeplinkOpener, WebPageScreen } from '.';
import { parseCustomPageDeeplinkRoute } from './useDeeplinkOpener';

test.each([
  ['orvane://page/promo-terms?from=menu', '/promo-terms'],
  ['orvane://page//faq/#top', '/faq'],
  ['orvane://page/?x=1', undefined],
  ['Orvane://page/x', undefined],
  ['tamsic://page/x', undefined],
  ['https://orvane.test/page/x', undefined],
])('%s leads to the page %s', (link, route) => expect(parseCustomPageDeeplinkRoute(link)).toBe(route));

const Stack = createStackNavigator();
const routes = () =>
  (rootNavigationRef.getRootState()?.routes ?? []).map(({ name, params }) => ({ name, params }));

let openFromPage: (link: string) => void;
function CustomPage() {
  openFromPage = useDeeplinkOpener('/own');
  return null;
}

const show = (first: string, params: object) =>
  render(
    <NavigationContainer ref={rootNavigationRef}>
      <Stack.Navigator initialRouteName={first}>
        <Stack.Screen name={MainStackRoutes.WebPage} component={WebPageScreen} initialParams={params} />
        <Stack.Screen
          name={MainStackRoutes.CustomPage}
          component={CustomPage}
          initialParams={params}
          getId={(route) => (route.params as { route: string } | undefined)?.route}
        />
      </Stack.Navigator>
    </NavigationContainer>,
  );

test('a page of the CMS opens other pages above itself, and ignores links to itself', () => {
  show(MainStackRoutes.CustomPage, { route: '/own' });
  act(() => openFromPage('orvane://page/own'));
  expect(routes()).toHaveLength(1);
  act(() => openFromPage('orvane://page/other'));
  expect(routes()[1]).toEqual({ name: MainStackRoutes.CustomPage, params: { route: '/other' } });
});

test('a web page loads web addresses only; other links open where they belong', async () => {
  show(MainStackRoutes.WebPage, { url: 'https://partner.example/' });
  const page = () => screen.getByTestId('webPage');
  const asks = ['https://partner.example/a', 'data:text/plain,a', 'tel:+1', 'orvane://deposit'];
  const loads: boolean[] = [];
  for (const url of asks) await act(async () => void loads.push(page().props.shouldLoad(url, true)));
  expect(loads).toEqual([true, true, false, false]);
  expect(seam.state.openedUrls).toEqual(['tel:+1', 'orvane://deposit']);

  fireEvent(page(), 'openWindow', 'mailto:a@b.example');
  fireEvent(page(), 'openWindow', 'https://other.example/');
  expect(routes()).toHaveLength(2);
  expect(routes()[1]?.params).toEqual({ url: 'https://other.example/' });
});

test('going back goes through the page’s history first', () => {
  const listeners: Parameters<typeof BackHandler.addEventListener>[1][] = [];
  jest.spyOn(BackHandler, 'addEventListener').mockImplementation((_, listener) => {
    listeners.unshift(listener);
    return { remove: () => void listeners.splice(listeners.indexOf(listener), 1) };
  });
  const goBack = () => listeners.some((listener) => listener({ type: 'hardwareBackPress', timeStamp: 0 }));
  show(MainStackRoutes.WebPage, { url: 'https://partner.example/' });
  expect(goBack()).toBe(false);
  const moved = (canGoBack: boolean) =>
    fireEvent(screen.getByTestId('webPage'), 'navigate', { url: 'https://partner.example/2', canGoBack });
  moved(true);
  expect(goBack()).toBe(true);
  expect(seam.state.webPageCalls).toEqual(['goBack']);
  moved(false);
  expect(goBack()).toBe(false);
});
