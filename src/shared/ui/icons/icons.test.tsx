import { Children, type ReactElement } from 'react';
import type { PathProps, SvgProps } from 'react-native-svg';
import { COLORS } from '../theme';
import type { IconProps } from './draw';
import * as icons from './index';

type Icon = (props: IconProps) => ReactElement<SvgProps>;

const drawing = (icon: Icon, props: IconProps = {}) => {
  const root = icon(props).props;
  const parts = Children.toArray(root.children) as ReactElement<PathProps>[];
  return { root, parts: parts.map((part) => part.props) };
};

test('the caller’s props override the defaults of the root', () => {
  const style = { transform: [{ rotate: '90deg' }] };
  const { root } = drawing(icons.ArrowRightIcon, { width: 20, style, testID: 'back' });
  expect(root).toMatchObject({
    width: 20,
    height: 12,
    viewBox: '0 0 12 12',
    fill: 'none',
    style,
    testID: 'back',
  });
});

test.each<[string, Icon, IconProps, PathProps]>([
  ['no colour', icons.CrossIcon, {}, { stroke: COLORS.Icons.Tertiary }],
  ['an empty text', icons.CrossIcon, { color: '' }, { stroke: '' }],
  ['a colour', icons.CrossIcon, { color: 'red' }, { stroke: 'red' }],
  ['a colour where the fill is asked for', icons.ProfileIcon, { color: 'red' }, { fill: COLORS.Gray[30] }],
  ['a fill', icons.ProfileIcon, { fill: 'red' }, { fill: 'red' }],
  ['a fill where the colour is asked for', icons.SupportIcon, { fill: 'red' }, { fill: COLORS.Icons.Brand }],
])('given %s, the first part draws in it or in the default', (_, icon, props, expected) => {
  expect(drawing(icon, props).parts[0]).toMatchObject(expected);
});

test.each<[string, Icon]>([
  ['CopyIcon', icons.CopyIcon],
  ['WalletStrokeIcon', icons.WalletStrokeIcon],
  ['PromoMenuIcon', icons.PromoMenuIcon],
  ['LiveCasinoMenuIcon', icons.LiveCasinoMenuIcon],
  ['SearchTabIcon', icons.SearchTabIcon],
  ['FavoriteLabelIcon', icons.FavoriteLabelIcon],
])('%s never has a fill on its root', (_, icon) => {
  expect(drawing(icon, { fill: 'red' }).root.fill).toBe('none');
});

test('the favourite button is filled through its root', () => {
  const { root, parts } = drawing(icons.FavoriteIcon, { fill: 'red' });
  expect(root.fill).toBe('red');
  expect(parts.map((part) => part.fill)).toEqual([undefined, undefined]);
});
