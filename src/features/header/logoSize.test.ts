import { getContainedLogoSize, getSvgAspectRatio } from './logoSize';

test.each([
  ['<svg viewBox="0 0 200 50" width="10" height="10">', 4],
  ["<SVG VIEWBOX=' 0 0 12.5 25 '>", 0.5],
  ['<svg viewBox="0,0,200,50" width="90px" height="30px">', 3],
  ['<svg viewBox="0 0 0 50" stroke-width="2" width="60" height="30">', 2],
  ['<svg width="100%" height="30"><rect width="10" height="10"/></svg>', 100 / 30],
  ['<svg height="30"><rect width="10" height="10"/></svg>', undefined],
  ['not found', undefined],
])('%s', (markup, ratio) => expect(getSvgAspectRatio(markup)).toBe(ratio));

test.each([
  [4, { width: 100, height: 25 }],
  [3, { width: 96, height: 32 }],
  [0.5, { width: 16, height: 32 }],
  [undefined, { width: undefined, height: 32 }],
])('a logo of ratio %s', (ratio, size) => expect(getContainedLogoSize(ratio, 100, 32)).toEqual(size));
